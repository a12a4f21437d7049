/*
 * Checks map files against the ways the master data uses them. Run finds the rows that name a map,
 * UsesOf turns them into MapUse values, and MapRules judges the parsed map once per distinct use.
 * The mistakes then go back to the source at their line and column.
 */
using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>Reads every map as the game will, for each use that the rows make of it. A legend names the game's own components.</summary>
internal sealed class MapCheck : ContentCheck
{
    /// <summary>
    /// These stand in for a blank time and a blank blue_appear_time, so a row with both blank has
    /// monsters, as 10 is less than 100.
    /// </summary>
    private const double DefaultTime = 100;
    private const string DefaultAppearTimes = "10";

    public override void Run(CheckContext context)
    {
        foreach (var source in context.Sources.Where(source => source.Is("maps", ".map")))
        {
            // Map ids are padded to three digits: id 7 matches the source Map_007.
            var rows = context.Master.Rows("map").Where(row => source.Name == $"Map_{row.Number("map_id"):000}").ToList();
            // Rows that amount to the same use are checked once, and a map without a row is
            // checked as a practice map.
            var uses = rows.SelectMany(row => UsesOf(row, context.Master)).Distinct().DefaultIfEmpty(new MapUse(MapKind.Practice));
            foreach (var mistake in MistakesIn(source.Text, uses).DistinctBy(mistake => mistake.Message))
                source.Error(mistake.Line, mistake.Column, mistake.Problem);
        }
    }

    private static IEnumerable<MapException> MistakesIn(string text, IEnumerable<MapUse> uses)
    {
        try
        {
            var map = MapFile.Parse(text);
            return uses.SelectMany(use => new MapRules(map, use).Mistakes());
        }
        catch (MapException mistake)
        {
            return [mistake];
        }
    }

    private static IEnumerable<MapUse> UsesOf(MasterRow row, MasterEdition master)
    {
        var appearTimes = row["blue_appear_time"] is { Length: > 0 } times ? times : DefaultAppearTimes;
        // Monsters count only if the earliest appearance falls before the time runs out: "200,40"
        // with time 100 gives true, "200" alone gives false. A blank barrier_time means mist,
        // while 0 means none.
        var use = new MapUse(KindOf(row))
        {
            HasMonsters = appearTimes.Split(',').Min(double.Parse) < (row["time"] == "" ? DefaultTime : row.Number("time")),
            HasMist = row["barrier_time"] == "" || row.Number("barrier_time") > 0,
            HasCamera = row.Number("camera_param_id") > 0,
            HasTowerBoss = row.Number("tower_boss") > 0,
        };
        // A map listed on tower floors is judged only as those floors, keeping the row's other
        // flags. Splitting the list compares whole ids, so "1,12" does not match map 2.
        var floors =
            from floor in master.Rows("tower_detail")
            where floor["map_id"].Split(',').Contains(row["map_id"])
            join tower in master.Rows("tower") on floor["tower_id"] equals tower["id"]
            select use with
            {
                Kind = MapKind.Tower,
                Task = Enum.TryParse<TowerGameModeType>(tower["mode_type"], out var task) ? task : default,
                Keys = (int)floor.Number("key_amount"),
            };
        return floors.DefaultIfEmpty(use);
    }

    /// <summary>
    /// The first match wins: a boss flag overrides the map type, and lot matters only when no map
    /// type matched.
    /// </summary>
    private static MapKind KindOf(MasterRow row)
    {
        // A throwaway entity lets the game's own predicates interpret map_type.
        var map = new MapEntity { MapType = row["map_type"] };
        return row.Number("is_boss") > 0 || row.Number("is_ex_boss") > 0 ? MapKind.BossStage
            : map.IsRace() ? MapKind.Race
            : map.IsDravikFive() ? MapKind.Escape
            : map.IsGati() ? MapKind.Party
            : map.IsWolf() ? MapKind.Wolf
            : map.IsWeekday() ? MapKind.Weekday
            : row.Number("lot") > 0 ? MapKind.Survival
            : MapKind.Practice;
    }
}
