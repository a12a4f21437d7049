namespace Torvane0.Database;

/// <summary>Which of the two special prices a machine offers in place of its coin draws.</summary>
public enum PurchaseOnlyType
{
    NotPurchaseOnly = 0,
    With10GachaOnly = 1,
    WithSingleAnd10Gacha = 2,
    WithSingleOnly = 3,
}
