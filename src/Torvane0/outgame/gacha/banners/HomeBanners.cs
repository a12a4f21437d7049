/*
 * Runs a carousel from a single index. Once master data is ready, Build loads the banners and
 * subscribes Refresh to _currentIndex. The arrows and the timer do no drawing; they move the
 * index, and Refresh wraps it or redraws. A tap opens the page of the banner at the index.
 */
namespace Torvane0.Outgame;

/// <summary>A strip that shows the running gachas in turn, and opens the page of the one that is tapped. With none it hides.</summary>
public sealed class HomeBanners(HomeBannersType type, float width = 360) : Component
{
    /// <summary>
    /// Can briefly hold -1 or Datas.Count after a step, until Refresh wraps it.
    /// </summary>
    private readonly ReactiveProperty<int> _currentIndex = new();
    private Button _button = null!;
    private GachaBanner _image = null!;
    private Image _imageNotification = null!;
    private Button _buttonBack = null!;
    private Button _buttonNext = null!;
    private PageControl _pageControl = null!;

    public List<HomeBannerData> Datas { get; private set; } = [];

    /// <summary>Runs after a tap has opened the gacha.</summary>
    public Action? OnTap { get; set; }

    public static GlobalBadgeType GetBadgeType(HomeBannerData data) => !data.CanShowBadge
        ? GlobalBadgeType.None
        : data.GachaTerm.RuleType() switch
        {
            GachaRuleType.RendaLimited or GachaRuleType.RendaAlways => GlobalBadgeType.Renda,
            GachaRuleType.HighLow => GlobalBadgeType.HighLow,
            GachaRuleType.Infinite => GlobalBadgeType.Infinite,
            _ => GlobalBadgeType.Default,
        };

    /// <summary>
    /// Wrapping sets the index again, which re-enters this method through the subscription, and
    /// that inner call draws. With three banners, a step from 2 gives 3, is set to 0 and draws
    /// banner 0; a step back from 0 gives -1 and then 2.
    /// </summary>
    public void Refresh(int currentIndex)
    {
        if (currentIndex >= Datas.Count)
            _currentIndex.Value = 0;
        else if (currentIndex < 0)
            _currentIndex.Value = Datas.Count - 1;
        else
            RefreshList();
    }

    /// <summary>
    /// Needs a filled list and an index within it, since both are read unchecked.
    /// </summary>
    public void RefreshList()
    {
        var (index, item) = (_currentIndex.Value, Datas[_currentIndex.Value]);
        _image.Show(item.TexturePath, item.GachaTerm.PageTitle());
        _buttonBack.SetActive(Datas.Count > 1);
        _buttonNext.SetActive(Datas.Count > 1);
        _imageNotification.SetActive(item.CanShowBadge);
        // One dot per banner, in list order, with the current one marked by comparing positions.
        _pageControl.Data.OnNext(new(index, [.. Datas.Select((data, i) => new PageControlCellData(i == index, (int)GetBadgeType(data)))]));
    }

    protected override Node Layout() => Column(
        Layers(
            _button = Tappable(_image = Node.Create(new GachaBanner(width))).Named("Banner").Holding(_imageNotification = Badge().Hidden()),
            _buttonBack = Arrow("Left").At(Anchor.Left, -Theme.Margin),
            _buttonNext = Arrow("Right").At(Anchor.Right, Theme.Margin)).Snug(),
        Pill(_pageControl = Node.Create<PageControl>()).Padded(12, 0).Tall(26)).Gap(2).Snug();

    protected override void OnCreate()
    {
        _buttonBack.OnClick.RefreshListenerWithSE(() => _currentIndex.Value--);
        _buttonNext.OnClick.RefreshListenerWithSE(() => _currentIndex.Value++);
        _button.OnClick.RefreshListenerWithSE(OpenGacha);
    }

    protected override void OnStart() => MasterDatas.OnMasterInited(this, Build);

    private static Button Arrow(string icon) =>
        Tappable(Box(48, Theme.TouchSize, Icon(icon, 32).At(Anchor.Center))).Named(icon).Hidden();

    private void Build()
    {
        Datas = [.. type.GetHomeBannerDatas().OrderByDescending(data => data.SortOrder)];
        // Leaving before the subscriptions means that no timer runs over an empty list.
        if (Datas.Count == 0)
        {
            SetActive(false);
            return;
        }

        // Subscribing calls Refresh at once with the current index, which makes the first drawing,
        // so Datas must be filled and sorted before this.
        _currentIndex.Subscribe(Refresh).AddTo(this);
        // The timer keeps its own beat: an arrow tap does not restart it, so the next turn may
        // follow soon after.
        Observable.Interval(TimeSpan.FromSeconds(MasterDatas.GetParam("banner_auto_scroll_time", 3)))
            .Subscribe(_ => _currentIndex.Value++).AddTo(this);
    }

    private void OpenGacha()
    {
        // The button is live before Build has filled the list, so an early tap must be ignored.
        if (Datas.Count == 0)
            return;

        var page = Datas[_currentIndex.Value].GachaTerm.PageIndex();
        GlobalEventDispatcher.Invoke(DispatchEventType.TransitionTo, OutgameScreenType.Gacha, page);
        OnTap?.Invoke();
    }
}
