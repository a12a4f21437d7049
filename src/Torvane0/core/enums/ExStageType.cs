namespace Torvane0.Common.Enum;

/// <summary>The kinds of extra stage.</summary>
public enum ExStageType
{
    None,
    Normal,
    Quellin,
    Weekday,
}
