/*
 * Common ground for the banners that lead from the tower list to a tower's own screen. A subclass
 * builds its Layout with Banner, which assigns the fields that Refresh and OnCreate rely on.
 */
namespace Torvane0.Outgame;

/// <summary>The list's way into a tower that has a screen of its own.</summary>
public abstract class TowerSelectBaseTowerCell : BaseRefresher
{
    protected Image _imageNoti = null!;
    protected ImageRefresher _picture = null!;

    private Node _imageMask = null!;
    private Label _textMask = null!;
    private Button _button = null!;

    public override void Refresh()
    {
        _imageMask.SetActive(!TowerService.HasReachedEntryLevel);
        // Cleared on each refresh, so a subclass must call the base first and set the badge
        // afterwards.
        _imageNoti.SetActive(false);
    }

    public virtual void OnTapButton() => Enter(OutgameScreenType.TowerDaily);

    protected static void Enter(OutgameScreenType screen)
    {
        // This check is what stops a tap below the entry level, as Refresh shows the mask but
        // leaves the button's Interactable alone.
        if (TowerService.HasReachedEntryLevel)
            screen.Transition();
    }

    protected Node Banner(string title, Label caption, Node? prize = null) => _button = Tappable(Box(
        592, 128,
        _picture = Node.Create<ImageRefresher>().Filling(),
        Column(Outlined(title, Theme.TextTitle), caption.Wide(prize is null ? 360 : 336)).Gap(0).Snug()
            .At(Anchor.Center, prize is null ? 0 : -8),
        prize?.At(Anchor.Right, -24),
        _imageMask = Cover(Icon("Lock", 40), _textMask = Outlined()).Filling(6),
        _imageNoti = Badge()));

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(OnTapButton);
        MasterDatas.OnMasterInited(this, () => _textMask.Text = TowerService.EntryLevelText);
    }
}
