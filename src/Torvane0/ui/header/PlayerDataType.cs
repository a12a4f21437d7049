namespace Torvane0.UI;

/// <summary>The currencies that the header can count.</summary>
public enum PlayerDataType
{
    Coin,
    Gem,
    Ball,
    TowerTicket,
    EvolveBook,
    TowerDailyTicket,
    TowerDailyPiece,
    EggCrack,
    GachaPiece,
    GatherToken,
    SkinExchangeTicket,
}
