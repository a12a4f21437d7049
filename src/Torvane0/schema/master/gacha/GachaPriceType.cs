namespace Torvane0.Database;

/// <summary>The kind of draw button that a price stands for.</summary>
public enum GachaPriceType
{
    Normal = 0,
    PurchaseOnlySingle_NoLimit = 1,
    PurchaseOnly10_NoLimit = 2,
    PurchaseOnly10_Limited1 = 3,
    _NotUsingConsecutiveTap = 4,
    GatherGacha = 5,
    Infinite = 6,
}
