namespace Torvane0.Database;

/// <summary>How a gacha machine is played.</summary>
public enum GachaRuleType
{
    Normal = 0,
    Infinite = 1,
    Medal = 2,
    RendaLimited = 3,
    RendaAlways = 4,
    AttackNormal = 5,
    HighLow = 6,
    CoinFes = 7,
    PurchaseOnlyPink = 8,
}
