/*
 * Classifies a map, chiefly by looking for whole tags in its comma list. The tag checks go through
 * the HasMapType overloads, which end in Tags. The split lists stay in a static dictionary keyed
 * by the tag text, so maps with equal text share one array.
 */
namespace Torvane0.Database;

/// <summary>Tells from a map's tags which kind of map it is.</summary>
public static class MapEntityExtension
{
    private static readonly Dictionary<string, string[]> TagsByText = [];

    /// <summary>
    /// The match is exact and case-sensitive: "Snow,Rain" matches "Rain" but not "rain" or "Ra".
    /// </summary>
    public static bool HasMapType(this MapEntity map, string tag) => Tags(map).Contains(tag);

    public static bool HasMapType(this MapEntity map, params IEnumerable<string> tags) => tags.Any(map.HasMapType);

    /// <summary>
    /// The enum member's name is the tag, so renaming a member breaks the match with the stored
    /// rows.
    /// </summary>
    public static bool HasMapType(this MapEntity map, VorgelGameMode mode) => map.HasMapType(mode.ToString());

    public static bool HasMapType(this MapEntity map, params IEnumerable<VorgelGameMode> modes) => modes.Any(map.HasMapType);

    public static bool IsNormal(this MapEntity map) => string.IsNullOrEmpty(map.MapType);
    public static bool IsQuellin(this MapEntity map) => map.HasMapType("Quellin");
    public static bool IsTobrik(this MapEntity map) => map.HasMapType("Tobrik");
    public static bool IsDot(this MapEntity map) => map.HasMapType("Dot");
    public static bool IsSnow(this MapEntity map) => map.HasMapType("Snow");
    public static bool IsRain(this MapEntity map) => map.HasMapType("Rain");
    public static bool IsWeekday(this MapEntity map) => map.HasMapType(VorgelGameMode.Weekday);
    public static bool IsDravikFive(this MapEntity map) => map.HasMapType(VorgelGameMode.DravikFive);
    public static bool IsGati(this MapEntity map) => map.HasMapType(VorgelGameMode.Gati);
    public static bool IsWolf(this MapEntity map) => map.HasMapType(VorgelGameMode.Wolf);
    /// <summary>
    /// Reads its own column, not the tags, so a map can be both normal and a tower boss.
    /// </summary>
    public static bool IsTowerBossNormal(this MapEntity map) => map.TowerBossType == 1;
    public static bool IsTowerBossEx(this MapEntity map) => map.TowerBossType == 2;

    public static bool IsRace(this MapEntity map) =>
        map.HasMapType(VorgelGameMode.Race) || map.HasMapType(VorgelGameMode.RaceGP) || map.HasMapType(VorgelGameMode.RaceGPYosen);

    /// <summary>
    /// IsExEx is tested first, so such a map gives "Boss" even when tagged Quellin.
    /// </summary>
    public static string BossResourceSuffix(this MapEntity map) => map.IsExEx ? "Boss" : map.IsQuellin() ? "Quellin" : "";

    // A match asks every frame, so each tag text is split only once.
    private static string[] Tags(MapEntity map)
    {
        // Spaces go before the split, so "Snow, Rain" gives "Snow" and "Rain"; an empty text gives
        // one empty tag, which no named check matches.
        if (!TagsByText.TryGetValue(map.MapType, out var tags))
            TagsByText[map.MapType] = tags = map.MapType.Replace(" ", "").Split(',');

        return tags;
    }
}
