namespace Torvane0.Database;

/// <summary>The badge that a gacha machine puts on the footer menu.</summary>
public enum GlobalBadgeType
{
    None = 0,
    Default = 1,
    Renda = 2,
    Infinite = 3,
    HighLow = 4,
    Event = 5,
}
