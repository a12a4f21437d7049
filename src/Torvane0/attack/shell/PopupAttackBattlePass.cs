/*
 * Clears CanPlayGame in the shared attack flags on start and sets it again when the popup's
 * lifetime ends. It also keeps the footer banner blocked while it lives.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The attack mode's pass. The battle and the footer's advert wait while it is open.</summary>
public sealed class PopupAttackBattlePass : BasePopup, IPopupAttack
{
    private Button _button = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("進撃パス"),
        body: Column(
            Node.Create<BattlePassView>().Tall(680).Stretched()
                .Holding(_button = IconButton("Help", size: Theme.TouchSize).At(Anchor.TopRight, -12, -12)),
            Node.Create<CurrentChallengeContent>()),
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        FooterBannerSwitcher.I.BlockWhileAlive(this);
        _button.OnClick.RefreshListenerWithSE(() => TutorialType.AttackPass.ShowPopupAsync(isAlwaysShowButton: true).Forget());
        var flags = AttackFlagService.I.Data;
        flags.Value = flags.Value with { CanPlayGame = false };
        // Reads the flags when the popup ends, not when it opens, so changes made to the other
        // flags in between are kept.
        Lifetime.Register(() => flags.Value = flags.Value with { CanPlayGame = true });
    }
}
