namespace Torvane0.Database.Service;

/// <summary>The gacha whose level rises with the blue balls collected.</summary>
public static partial class BlueBallService
{
    // TODO(services): the level that the player's balls reach
    public static bool IsLvMax => false;

    public static void InitGachaTermIfNeed()
    {
        // TODO(services): record the end of the current term in a new profile
    }
}
