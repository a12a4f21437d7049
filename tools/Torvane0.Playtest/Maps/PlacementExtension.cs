/*
 * Looks settings up by name in the thing behind a placement, and yields them as typed constants or
 * as target cells.
 */
namespace Torvane0.Playtest;

/// <summary>Reads a thing's settings from the legend, without making its component.</summary>
internal static class PlacementExtension
{
    public static T Setting<T>(this MapPlacement placement, string name, T unset = default!) =>
        placement.Settings<T>(name).DefaultIfEmpty(unset).First();

    /// <summary>
    /// Settings that share the name are joined in their listed order. Cast unboxes and does not
    /// convert, so an int read as a float throws.
    /// </summary>
    public static IEnumerable<T> Settings<T>(this MapPlacement placement, string name) =>
        placement.Named(name).SelectMany(setting => setting.Constants(placement.Ordinal)).Cast<T>();

    public static IEnumerable<Vector2Int> Targets(this MapPlacement placement, MapFile map, string name) =>
        placement.Named(name).SelectMany(map.Targets).Select(target => target.Cell);

    public static int Id(this MapPlacement placement, int unset = 0) => placement.Setting("Id", unset);

    private static IEnumerable<MapSetting> Named(this MapPlacement placement, string name) =>
        placement.Thing.Settings.Where(setting => setting.Name == name);
}
