namespace Torvane0.Database;

/// <summary>The classes of a rarity roll, in roll order. The digit is the star count.</summary>
public enum GachaRarityType
{
    Normal1 = 0,
    Normal2 = 1,
    Pickup2 = 2,
    Normal3 = 3,
    Pickup3 = 4,
    Normal4 = 5,
    Pickup4 = 6,
}
