/*
 * Turns a map's text into a checked MapFile, stopping at the first mistake. Parse hands each line
 * to the reader of its section: settings until the first heading, then legend entries or grid
 * rows. Rows are only collected at first, so the legend may stand before or after the grids.
 * ReadGrids then looks up their symbols and fills _placements and _terrain, and CheckReferences
 * comes last because it searches the finished placements.
 */
namespace Torvane0.Ingame;

partial class MapFile
{
    private const string Comment = "//";

    // So that an overlay can be drawn on a copy of the map.
    private const string EmptyInOverlay = " .#";

    /// <exception cref="MapException">At the first mistake.</exception>
    public static MapFile Parse(string text)
    {
        var (map, legend) = (new MapFile(), new MapLegend());
        var grids = new List<List<MapWord>>();
        Action<MapWord> read = line => map.ReadSetting(line.Before(Comment));

        foreach (var (index, raw) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            var line = new MapWord(raw.TrimEnd(), index + 1, 1);
            // Blank and comment lines are dropped even within a grid, which moves the rows below
            // them up. An overlay row with nothing on it needs a '.' or '#' to hold its place.
            switch (line.Before(Comment).Text.TrimEnd())
            {
                case "":
                    break;
                case "[legend]":
                    read = entry => legend.Define(entry.Before(Comment));
                    break;
                case var head and ("[map]" or "[overlay]"):
                    if (head == "[map]" != (grids.Count == 0))
                        throw line.Error("there is one [map], and every [overlay] comes after it");
                    grids.Add([]);
                    read = grids[^1].Add;
                    break;
                default:
                    read(line);
                    break;
            }
        }

        map.ReadGrids(grids, legend);
        map.CheckReferences();
        return map;
    }

    private void ReadSetting(MapWord line)
    {
        switch (line.Split())
        {
            case [{ Text: "theme" }, { Text: "=" }, var theme]:
                Theme = theme.ToEnum<TileThemeType>();
                break;
            case [{ Text: "origin" }, { Text: "=" }, var x, var y]:
                Origin = new Vector2Int(x.ToInt(), y.ToInt());
                break;
            default:
                throw line.Error("expected \"theme = NAME\", \"origin = X Y\", [legend] or [map]");
        }
    }

    private void ReadGrids(List<List<MapWord>> grids, MapLegend legend)
    {
        if (grids is not [[var top, ..] rows, ..])
            throw new MapException(1, 1, "there is no [map] with rows");

        (Size, _topLine) = (new Vector2Int(top.Text.Length, rows.Count), top.Line);
        // ToLookup runs SymbolsOf to its end at once, so Size must be set by now. Ordinals run on
        // from the map into its overlays: after two M on the map, an overlay's first M has ordinal
        // 2.
        var cellsBySymbol = grids.SelectMany(grid => SymbolsOf(grid, legend, isOverlay: grid != rows))
            .ToLookup(at => at.Symbol, at => at.Cell);
        foreach (var (symbol, things) in legend.Entries)
        {
            foreach (var (ordinal, cell) in cellsBySymbol[symbol].Index())
                things.ForEach(thing => Put(new MapPlacement(thing, cell, symbol, ordinal)));
        }
    }

    private IEnumerable<(char Symbol, Vector2Int Cell)> SymbolsOf(List<MapWord> rows, MapLegend legend, bool isOverlay)
    {
        foreach (var (down, row) in rows.Index())
        {
            // Only an overlay may have short rows. If the map is ten cells wide, a base row of
            // eight fails at column 9, the first missing cell.
            if (down >= Size.Y || row.Text.Length > Size.X || !isOverlay && row.Text.Length < Size.X)
                throw row.From(Math.Min(row.Text.Length, Size.X)).Error($"the map is {Size.X} cells wide and {Size.Y} high");

            foreach (var (across, symbol) in row.Text.Index().Where(at => !isOverlay || !EmptyInOverlay.Contains(at.Item)))
            {
                // Text runs down but Y runs up: in a map three rows high, row 0 lies at Origin.Y +
                // 2 and row 2 at Origin.Y.
                yield return legend.Knows(symbol)
                    ? (symbol, Origin + new Vector2Int(across, Size.Y - 1 - down))
                    : throw row.From(across).Error($"'{symbol}' is not in the legend");
            }
        }
    }

    private void Put(MapPlacement placement)
    {
        _placements.Add(placement);
        // A component's Terrain is 0, yet its entry counts, because a cell without one reads as
        // Wall.
        AddTerrain(placement.Cell, placement.Thing.Terrain);
        if (placement.Thing.Terrain != Terrain.Landmark)
            return;

        // It is three cells by two, written on the middle of its lower row.
        foreach (var step in (Vector2Int[])[new(-1, 0), new(1, 0), new(-1, 1), new(0, 1), new(1, 1)])
            AddTerrain(placement.Cell + step, Terrain.Block);
    }

    /// <summary>
    /// Flags are only ever added, so a thing on an overlay leaves a wall beneath it standing.
    /// </summary>
    private void AddTerrain(Vector2Int cell, Terrain terrain) => _terrain[cell] = _terrain.GetValueOrDefault(cell) | terrain;

    private void CheckReferences()
    {
        foreach (var setting in _placements.SelectMany(placement => placement.Thing.Settings).Distinct())
        {
            // A plain setting has empty Symbols and passes.
            foreach (var symbol in setting.Symbols.Except(Targets(setting).Select(target => target.Symbol)))
                throw setting.Value.Error($"'{symbol}' is not on the map, or is no {setting.ItemType.Name}");
        }
    }
}
