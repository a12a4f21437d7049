namespace Torvane0.Common.Enum;

/// <summary>The tabs of the mission screens.</summary>
public enum TabTypeChallenge
{
    Daily,
    Special,
    Total,
    AttackDaily,
    AttackBeginner,
}
