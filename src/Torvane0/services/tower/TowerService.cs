namespace Torvane0.Database.Service;

/// <summary>The tower terms and the player's floors.</summary>
public static partial class TowerService
{
    // TODO(services): the term that is unlocked now
    public static TowerTermEntity GetCurrentTerm() => new();

    // TODO(services): the highest floor cleared in a term
    public static int GetCleardTowerFloor(int termId, TowerEntity tower) => 0;

    // TODO(services): the maps that tower floors use
    public static List<int> GetTowerMapIds() => [];
}
