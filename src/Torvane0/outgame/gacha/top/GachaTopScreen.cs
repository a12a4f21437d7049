/*
 * Shows the current gacha terms as pages and replaces itself when they go out of date. Once the
 * master data is ready, BuildPages lists the terms, adds an empty slot for each, sets up the
 * scroll view and has the slots filled one per frame. The scroll view reports the page to
 * OnPageSelected, which updates title, dots, header, footer and music. A blank term with id 0
 * stands for the blue-ball page and has to stay last, where PageIndex expects it. A timer event
 * runs FollowTerms, which starts the transition to a new screen.
 */
namespace Torvane0.UI;

/// <summary>The gacha machines, a page each, with the blue-ball gacha last.</summary>
[Prefab(PrefabsType.GachaTop)]
public sealed partial class GachaTopScreen : OutgameBaseScreen, IGachaContentDelegate
{
    private const int DebugBallCount = 60;

    private static readonly SceneRef<GachaTopScreen> Latest = new();

    private List<GachaTermEntity> _pages = [];
    /// <summary>
    /// Stays -1 until a page is selected, so the first call of OnPageSelected passes its check even
    /// for page 0.
    /// </summary>
    private int _selectedPage = -1;
    private DateTime _dayEnd;

    public static GachaTopScreen? Instance => Latest.Value.IfAlive();

    /// <summary>None on the blue-ball page.</summary>
    public static GachaTermEntity? GetShowingTerm() => Instance is { _selectedPage: >= 0 } screen
        ? screen._pages.ElementAtOrDefault(screen.ScrollSnapRect.CurrentPage) is { id: > 0 } term ? term : null
        : GachaService.GetCurrentGachaTerms().FirstOrDefault();

    public static TutorialType CurrentTutorialType() => GetShowingTerm()?.RuleType() switch
    {
        null => TutorialType.AodamaGacha,
        GachaRuleType.Medal => TutorialType.MedalGacha,
        GachaRuleType.RendaLimited or GachaRuleType.RendaAlways => TutorialType.GachaRenda,
        GachaRuleType.Infinite => TutorialType.GachaInfinite,
        GachaRuleType.HighLow => TutorialType.HighLow,
        GachaRuleType.CoinFes => TutorialType.End,
        _ => TutorialType.Tutorial,
    };

    /// <summary>
    /// LerpToPage would wrap an index past either end, so it is clamped first: with 3 pages, 5 goes
    /// to 2 and -1 to 0. The inner Max keeps the range valid when there are no pages.
    /// </summary>
    public void TurnTo(int page) => ScrollSnapRect.LerpToPage(Math.Clamp(page, 0, Math.Max(_pages.Count - 1, 0)));

    public async Task ExecuteGacha(
        int gachaPriceId, int gachaTermId, bool isFreeCoin, SeededRandom? random, CancellationToken cancellationToken)
    {
        var price = MasterDatas.List<GachaPriceEntity>().Get(gachaPriceId);
        if (price.ConsumeType() == GachaConsumeType.GatherToken && !await PopupGatherGachaConfirm.Show(price))
            return;

        await PopupGachaStampAnimator.ExecuteGachaWithStampAndLoadingAsync(
            gachaPriceId, gachaTermId, isFreeCoin, random, cancellationToken);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Latest.Value = this;
        _onTimerFrameEvent = FollowTerms;
        AddOnEnableIfInitedDBCB(() => CommonLoading.I!.WhileAsync(() => MasterDatas.CheckUpdateAsync(Lifetime)).Forget());
    }

    // Not before now, when the screen stands in its canvas.
    protected override void OnStart()
    {
        base.OnStart();
        MasterDatas.OnMasterInited(this, BuildPages);
    }

    /// <summary>
    /// Purchase-only terms are matched first, so an infinite term that is purchase-only gets the
    /// purchase-only page.
    /// </summary>
    private static PrefabsType PageTemplate(GachaTermEntity term) => term.RuleType() switch
    {
        GachaRuleType.PurchaseOnlyPink when term.IsPurchaseOnly() => PrefabsType.GachaContentPurchaseOnlyPink,
        _ when term.IsPurchaseOnly() => PrefabsType.GachaContentPurchaseOnly,
        GachaRuleType.Infinite => PrefabsType.GachaContentInfinite,
        GachaRuleType.Medal => PrefabsType.GachaContentMedal,
        GachaRuleType.RendaLimited or GachaRuleType.RendaAlways => PrefabsType.GachaContentRendaGachaHeader,
        GachaRuleType.HighLow => PrefabsType.GachaContentHighLow,
        GachaRuleType.CoinFes => PrefabsType.GachaContentCoinFes,
        _ => AttackFlagService.I.Data.Value.IsNow ? PrefabsType.GachaContentAttack : PrefabsType.GachaContent,
    };

    /// <summary>
    /// Builds the screen anew when a machine has closed or a new day gives its free draws, unless the player is busy with it or has draws
    /// to take on the page.
    /// </summary>
    private void FollowTerms()
    {
        // The machine that follows opens up to a second after the end of the one before.
        var justNow = MWUtil.Time.GetNowDateTime().AddSeconds(-1);
        // A new day shows as a GetNext15H that differs from the one BuildPages stored. The
        // blue-ball page, with id 0, is left out of the closing check.
        var isOutdated = _dayEnd != MWUtil.Time.GetNext15H() || _pages.Exists(term => term.id > 0 && !MasterDatas.IsUnlock(term, justNow));
        // Nothing is remembered when a condition blocks the rebuild; the next timer event checks
        // again. The blue-ball page gives no term here, so it never holds the rebuild back.
        if (_pages.Count > 0 && isOutdated && !PM.I.HasPopup && !CommonLoading.I.IsShown && GetShowingTerm()?.OwesFreeDraw() != true)
            OutgameScreenType.Gacha.TransitionWithParams([(GetShowingTerm() ?? new()).PageIndex(), 1]);
    }

    private void BuildPages()
    {
        if (DebugService.Ball.IsInfinite)
            BlueBallService.GrantBall(DebugBallCount);

        _dayEnd = MWUtil.Time.GetNext15H();
        _pages = GachaService.GetCurrentGachaTerms();
        if (!AttackFlagService.I.Data.Value.IsNow && BlueBallService.GetCurrentTerm() is not null)
            _pages.Add(new());
        // The empty slots must exist before InitScroll, which works out one page position per
        // child of the content.
        _pages.ForEach(_ => ScrollSnapRect.Content.Add(new Node("Slot")));

        // With 4 pages an index of 9 becomes 3; -1, or an empty list, gives 0.
        var startPage = Math.Max(Math.Min(GachaService.StartGachaPageIndex, _pages.Count - 1), 0);
        GachaService.StartGachaPageIndex = 0;
        InitScroll(startPage);
        FillPagesAsync(startPage).Forget();
    }

    // A page a frame while the screen fades in, the one in sight first.
    private async Task FillPagesAsync(int startPage)
    {
        // The sort is stable, so with 4 pages and start page 2 the order is 2, 1, 3, 0.
        foreach (var (index, term) in _pages.Index().OrderBy(page => Math.Abs(page.Index - startPage)))
        {
            await Wait.NextFrame(Lifetime);
            ScrollSnapRect.Content.Children[index].Add(CreatePage(term).Filling());
        }
    }

    private Node CreatePage(GachaTermEntity term)
    {
        if (term.id == 0)
            return Node.Create<GachaContentAodama>();

        var page = PageTemplate(term).InstantiateThis<GachaContent>()!;
        (page.GachaTerm.Value, page.BaseDelegate) = (term, this);
        return page;
    }

    private void InitScroll(int startPage)
    {
        // Set ahead of Init, which calls OnPageSelected at once, and that copies the current dots
        // data with a new index.
        _pageControl.Data.OnNext(PageControlDataUtil.GenerateDataWithBadge(_pages, startPage));
        ScrollSnapRect.Init(_pages.Count, startPage, OnPageSelected);
        ScrollSnapRect.Interactable = _pages.Count > 1;
        BtnLeftArrow.SetActive(_pages.Count > 1);
        BtnRightArrow.SetActive(_pages.Count > 1);
    }

    private void OnPageSelected(int page)
    {
        // During a snap the scroll view reports the nearest page on each frame; without this check
        // the music and both bars would be refreshed every time.
        if (page == _selectedPage)
            return;

        _selectedPage = page;
        var term = _pages.ElementAtOrDefault(page);
        _pageControl.Data.OnNext(_pageControl.Data.Value with { CurrentIndex = page });
        TextGachaTitle.Text = term.PageTitle();
        // The handlers capture this page's term, so they have to be replaced on each page change.
        OutgameCommonFooterOptionUIGacha.OnTapHistory = () => ShowHistory(term);
        OutgameCommonFooterOptionUIGacha.OnTapRate = () => ShowRates(term);
        OutgameCommonHeader.Instance?.ForceRefresh(OutgameScreenType.Gacha, false);
        OutgameCommonFooter.Instance?.Refresh();
        var (music, style) = term?.RuleType() == GachaRuleType.HighLow
            ? ("bgm_normal", BgmType.HighLow)
            : ("bgm_home", OutgameScreenType.Gacha.ToBgmType());
        GAM.I?.PlayBGMAsync(music, style).Forget();
    }
}
