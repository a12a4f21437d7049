namespace Torvane0.Core;

/// <summary>Fixed limits that several features share.</summary>
public static class Constraint
{
    /// <summary>How many days the attack mode's beginner missions last.</summary>
    public const int AttackBeginnerDays = 15;
}
