/*
 * Shows one menu entry with its icon, title, lit state and at most one badge, and moves to its
 * screen when tapped. The footer sets Data, and the subscription made in OnStart repaints the cell
 * through Refresh. The badge is looked up separately by RefreshBadgeAsync, after each repaint and
 * on the timer. _badges maps a badge type to the node that Layout builds for it.
 */
namespace Torvane0.UI;

/// <summary>
/// A record struct compares by value, so setting the same screen and lit state again does not make
/// the ReactiveProperty repaint the cell.
/// </summary>
public readonly record struct OutgameCommonFooterCellData(OutgameScreenType OutgameScreenType, bool IsOn);

/// <summary>One entry of the global menu. It looks its badge up every second, as rewards and news come and go on any screen.</summary>
[Prefab(PrefabsType.OutgameCommonFooterCell)]
public sealed class OutgameCommonFooterCell : IntervalUpdateMonoBehaviour
{
    private static readonly Dictionary<OutgameScreenType, string> Titles = new()
    {
        [OutgameScreenType.Home] = "ホーム",
        [OutgameScreenType.Shop] = "ショップ",
        [OutgameScreenType.Gacha] = "ガチャ",
        [OutgameScreenType.TowerSelect] = "試練",
        [OutgameScreenType.Challenge] = "チャレンジ",
        [OutgameScreenType.Menu] = "メニュー",
        [OutgameScreenType.AttackHome] = "バトル",
        [OutgameScreenType.AttackParty] = "編成",
        [OutgameScreenType.AttackQuestList] = "クエスト",
    };

    private readonly Dictionary<GlobalBadgeType, Node> _badges = [];
    private Button _button = null!;
    private Image _imageOn = null!;
    private Image _imageOffRed = null!;
    private ImageRefresher _imageIcon = null!;
    private ImageRefresher _imageBadgeEvent = null!;
    private Label _title = null!;

    public ReactiveProperty<OutgameCommonFooterCellData> Data { get; } = new();

    protected override Node Layout() => _button = Tappable(Box(
        Screen.Width / 6f, Theme.FooterHeight,
        _imageOn = Sliced("UI/Footer/On").Filling(new Insets(0, -12, 0, -24)),
        _imageOffRed = Sliced("UI/Footer/On").Tinted(Theme.Rose).Filling(new Insets(4, 8, 4, -24)),
        _imageIcon = Node.Create<ImageRefresher>().Sized(64).At(Anchor.Center, 0, 14),
        _title = Outlined(size: Theme.TextSmall).Sized(100, 28).At(Anchor.Bottom, 0, 10),
        _badges[GlobalBadgeType.Default] = Badge().At(Anchor.TopRight, -8, -8).Hidden(),
        _badges[GlobalBadgeType.Renda] = Chip("連打", Theme.Rose).At(Anchor.Top, 0, 16).Hidden(),
        _badges[GlobalBadgeType.Infinite] = Chip("引き放題", Theme.Rose).At(Anchor.Top, 0, 16).Hidden(),
        _badges[GlobalBadgeType.HighLow] = Chip("ハイロー", Theme.Rose).At(Anchor.Top, 0, 16).Hidden(),
        _badges[GlobalBadgeType.Event] = _imageBadgeEvent = Node.Create<ImageRefresher>().At(Anchor.Top, 0, 16).Hidden()));

    protected override void OnStart()
    {
        _button.OnClick.RefreshListenerWithSE(() => Data.Value.OutgameScreenType.Transition());
        // Subscribing delivers the present value at once, so this also paints the cell for the
        // first time.
        Data.Subscribe(Refresh).AddTo(this);
        _onTimerFrameEvent = () => RefreshBadgeAsync(Lifetime).Forget();
    }

    private void Refresh(OutgameCommonFooterCellData data)
    {
        var (screen, isOn) = data;
        var isAttack = AttackFlagService.I.Data.Value.IsNow;
        _imageOn.SetActive(isOn);
        // During attack, the Home entry is backed in rose while it is not the current one.
        _imageOffRed.SetActive(!isOn && isAttack && screen == OutgameScreenType.Home);
        _imageIcon.RefreshAddressablesAsync(Node, screen.FooterIconPath(), Color.Black).Forget();
        (_title.Text, _title.Color) = (Titles.GetValueOrDefault(screen, ""), isOn ? Theme.Cream : Theme.Muted);
        Node.Name = screen.ToString();
        RefreshBadgeAsync(Lifetime).Forget();
    }

    private async Task RefreshBadgeAsync(CancellationToken cancellationToken)
    {
        var screen = Data.Value.OutgameScreenType;
        var badge = await screen.HasGlobalMenuBadge(cancellationToken);
        // The cell may be destroyed during the wait, so stop here before touching its nodes.
        cancellationToken.ThrowIfCancellationRequested();
        // The event badge is the last resort, and is not looked for during attack. LoadEventBadge
        // stands last in the condition because it loads the picture as a side effect.
        if (badge == GlobalBadgeType.None && !AttackFlagService.I.Data.Value.IsNow && LoadEventBadge(screen))
            badge = GlobalBadgeType.Event;
        // None has no node of its own, so it hides them all.
        foreach (var (type, node) in _badges)
            node.SetActive(type == badge);
    }

    private bool LoadEventBadge(OutgameScreenType screen)
    {
        // Ids count from 1; a lower one, or no unlocked row, means no event badge. Id 7 loads the
        // picture "007".
        if (MasterDatas.FirstUnlocked<GlobalMenuBadgeEntity>() is not { } row || screen.GetBadgeId(row) is not (>= 1 and var id))
            return false;
        _imageBadgeEvent.Refresh($"Textures/Outgame/GlobalMenu/Badge/{id:000}");
        _imageBadgeEvent.Image.SetNativeSize();
        return true;
    }
}
