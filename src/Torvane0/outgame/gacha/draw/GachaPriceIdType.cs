namespace Torvane0.Outgame;

/// <summary>The column of a term's price table that a draw button takes its price from. The medal kinds have none.</summary>
public enum GachaPriceIdType
{
    None = 0,
    Purchase1 = 1,
    Purchase10 = 2,
    Limited5 = 3,
    Limited10 = 4,
    GatherToken1 = 5,
    GatherToken10 = 6,
    Coin1 = 7,
    Coin10 = 8,
}
