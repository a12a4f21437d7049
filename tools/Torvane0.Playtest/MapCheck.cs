/*
 * Checks map sources and reports what it finds at a line and column. Run passes the text of a
 * source to one MistakesIn, which parses it and hands the result to the other for the rules on
 * starts and lockers.
 */
using Torvane0.Content;
using Torvane0.Ingame;

namespace Torvane0.Playtest;

/// <summary>Reads every map as the game will. It lives here because a legend names the game's own components.</summary>
internal sealed class MapCheck : ContentCheck
{
    public override void Run(CheckContext context)
    {
        foreach (var source in context.Sources.Where(source => source.Is("maps", ".map")))
        {
            foreach (var mistake in MistakesIn(source.Text))
                source.Error(mistake.Line, mistake.Column, mistake.Problem);
        }
    }

    /// <summary>
    /// Text that cannot be parsed yields just the parser's own mistake, as there is no map to apply
    /// the rules to.
    /// </summary>
    private static IEnumerable<MapException> MistakesIn(string text)
    {
        try
        {
            return MistakesIn(MapFile.Parse(text));
        }
        catch (MapException mistake)
        {
            return [mistake];
        }
    }

    /// <summary>
    /// Mistakes are yielded rather than thrown, so one run can report several.
    /// </summary>
    private static IEnumerable<MapException> MistakesIn(MapFile map)
    {
        // With no start there is no cell to blame, so the map's origin stands in.
        if (!map.All(MapThing.Human).Any())
            yield return map.ErrorAt(map.Origin, "no human starts anywhere");

        foreach (var start in map.All(MapThing.Human).Concat(map.All(MapThing.Monster)).Where(start => map.Has(start.Cell, Terrain.Solid)))
            yield return map.ErrorAt(start.Cell, "this start is not on the floor");

        foreach (var locker in map.All("HideBoxTile").Where(locker => map.Has(locker.Cell + Vector2Int.Down, Terrain.Solid)))
            yield return map.ErrorAt(locker.Cell, "a locker is entered from below, and that cell is blocked");
    }
}
