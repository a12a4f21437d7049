namespace Torvane0.Database;

/// <summary>The end of a value that a partial rule compares.</summary>
public enum LotteryPartialMatchDirectionType
{
    First = 1,
    Last = 2,
}
