namespace Torvane0.Outgame;

/// <summary>Makes its button open the attack mode's pass.</summary>
public sealed class AttackBattlePass : Component
{
    protected override void OnStart() => GetComponent<Button>()!.OnClick.RefreshListenerWithSE(() =>
    {
        BattlePassService.CurrentType = BattlePassType.Attack;
        BasePopup.Open<PopupAttackBattlePass>();
    });
}
