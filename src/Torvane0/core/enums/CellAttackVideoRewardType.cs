namespace Torvane0.Database;

/// <summary>The bonuses that a video buys in the attack mode.</summary>
public enum CellAttackVideoRewardType
{
    Coin = 0,
    Attack = 1,
    Stamina = 2,
    Speed = 3,
    End = 4,
}
