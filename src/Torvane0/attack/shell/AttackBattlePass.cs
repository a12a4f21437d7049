namespace Torvane0.Outgame;

/// <summary>Makes its button open the attack mode's pass.</summary>
public sealed class AttackBattlePass : Component
{
    // TODO(attack): open PopupAttackBattlePass
    protected override void OnStart() =>
        GetComponent<Button>()!.OnClick.RefreshListenerWithSE(() => BattlePassService.CurrentType = BattlePassType.Attack);
}
