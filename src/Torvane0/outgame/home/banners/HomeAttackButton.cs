/*
 * Shows the attack tile while can_attack is unlocked, checked at each poll; a tap leads to attack
 * mode's home, and two badges lie on the tile.
 */
namespace Torvane0.Outgame;

/// <summary>The way into attack mode, while that is open.</summary>
public sealed class HomeAttackButton : HomePoller
{
    protected override Node Layout() => TileButton("Icons/Mode/Attack", "進撃")
        .Holding(
            Node.Create<IconBadgeHomeAttackButton>(),
            Node.Create<HomeAttackBadge>().At(Anchor.Top, 0, 24))
        .With(new OutgameTransitionButton(OutgameScreenType.AttackHome));

    protected override void Poll() => SetActive(MasterDatas.IsUnlock("can_attack"));
}
