/*
 * Numbers the items of a match from 0 to 22. The values are written out, so reordering the lines
 * changes nothing, but a new item needs an unused number.
 */
namespace Torvane0.Database;

/// <summary>An item picked up in a match.</summary>
public enum TreasureType
{
    None = 0,
    GasMask = 1,
    RollerSkate = 2,
    ConfusionGas = 3,
    SpeedDownGas = 4,
    Coin = 5,
    Skin = 6,
    Ball = 7,
    BlueKey = 8,
    Virus = 9,
    BlueFlag = 10,
    Tobrik = 11,
    Tobrik2 = 12,
    TowerTicket = 13,
    BigFlagRed = 14,
    BigFlagBlue = 15,
    QuellinKey = 16,
    Egg = 17,
    TreasureMap = 18,
    RaceGoalKey = 19,
    RuinGoalKey = 20,
    EvolveBook = 21,
    GatherToken = 22,
}
