/*
 * Translates a video bonus of the attack mode into the general reward type that grants it.
 */
namespace Torvane0.Common.Enum;

/// <summary>What each of the attack mode's video rewards grants.</summary>
public static class CellAttackVideoRewardTypeExtension
{
    /// <summary>
    /// Coin has no arm of its own: it takes the default, which End and undefined values share.
    /// </summary>
    public static RewardType GetRewardType(this CellAttackVideoRewardType type) => type switch
    {
        CellAttackVideoRewardType.Attack => RewardType.AttackTimeBonus_Attack,
        CellAttackVideoRewardType.Stamina => RewardType.AttackTimeBonus_Stamina,
        CellAttackVideoRewardType.Speed => RewardType.AttackTimeBonus_Speed,
        _ => RewardType.AttackTimeBonus_Coin,
    };
}
