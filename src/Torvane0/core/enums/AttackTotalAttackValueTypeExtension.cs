namespace Torvane0.Common.Enum;

/// <summary>Display names of the attack mode's power totals.</summary>
public static class AttackTotalAttackValueTypeExtension
{
    public static string Name(this AttackTotalAttackValueType type) => type switch
    {
        AttackTotalAttackValueType.Party => "パーティ戦闘力",
        AttackTotalAttackValueType.All => "総戦闘力",
        _ => "",
    };
}
