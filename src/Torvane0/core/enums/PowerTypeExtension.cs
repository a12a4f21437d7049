/*
 * Names the attack mode's stats for display; Hp is shown as stamina, and End or an undefined value
 * gives an empty string.
 */
namespace Torvane0.Common.Enum;

/// <summary>Display names of the attack mode's powers.</summary>
public static class PowerTypeExtension
{
    public static string Name(this MyPowerType type) => type switch
    {
        MyPowerType.Attack => "攻撃力",
        MyPowerType.Hp => "スタミナ",
        MyPowerType.CriticalAppear => "会心確率",
        MyPowerType.CriticalDamage => "会心ダメージ",
        MyPowerType.AttackSpeed => "攻撃速度",
        _ => "",
    };
}
