namespace Torvane0.Database;

/// <summary>Which score earns a reward of the jumping game.</summary>
public enum JumpRewardRuleType
{
    Best = 0,
    Total = 1,
}
