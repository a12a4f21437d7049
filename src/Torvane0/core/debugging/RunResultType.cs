namespace Torvane0.Common.Enum;

/// <summary>How a run of the running game ended.</summary>
public enum RunResultType
{
    None,
    Win,
    Lose,
}
