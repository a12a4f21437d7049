namespace Torvane0.Outgame;

/// <summary>Shows its node while the attack pass has a reward waiting.</summary>
public sealed class AttackBattlePassBadge : Component
{
    protected override void OnStart() => AttackFlagService.I.Data.Subscribe(flags => SetActive(flags.CanReceivePass)).AddTo(this);
}
