namespace Torvane0.Database;

/// <summary>The kinds of pet egg.</summary>
public enum EggType
{
    Normal = 0,
    GoldFragment = 1,
    GoldRealMoney = 2,
    LimitedGold = 3,
    Rainbow = 4,
    None = 5,
}
