/*
 * Builds the texture path of a floor's cell from its tower's thumb type and floor number.
 */
namespace Torvane0.Database;

/// <summary>The art of a tower floor's cell.</summary>
public static class TowerDetailEntityExt
{
    public static string TowerCellBgPath(this TowerDetailEntity floor)
    {
        if (floor.TowerId < 1)
            return "";

        var visual = MasterDatas.List<TowerEntity>().Get(floor.TowerId).ThumbVisualType;
        // Floor 3 with an empty thumb type ends in "Tower03"; floors below 1 use 01.
        return $"Textures/Tower/Floor/{(visual.Length > 0 ? visual : "Tower")}{Math.Max(floor.Floor, 1):00}";
    }
}
