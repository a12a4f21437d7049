/*
 * Maps each symbol to the list of things it stands for. The constructor feeds the standard lines
 * through Define, the same method that reads a map's own entries, so both follow one syntax.
 * MapFile later walks Entries, whose order becomes the order of the placements.
 */
namespace Torvane0.Ingame;

/// <summary>What each symbol of a map stands for: the standard ones, and the map's own over them.</summary>
internal sealed class MapLegend
{
    private const string Standard = """
        # = Wall
        . = Floor
        : = Paving
        % = FragileWall
        ! = Lamp
        o = Prop
        1 = Landmark 0
        2 = Landmark 1
        O = Hole
        ~ = Ice
        w = Spider
        x = Death
        G = Goal
        S = LastSpurt
        - = Race
        R = Roof
        H = Human
        M = Monster StartIndex=0++
        * = BarrierCenterGrid
        T = TreasureTile
        L = HideBoxTile
        D = DoorTile
        P = PushableTile
        B = TNTTile
        V = ValveTile Id=1++
        F = BigFlagTile BigFlagId=1++
        K = BlueKeyTreasureBox Id=0++
        ? = CheckedObject CheckId=1++ + Block
        = = RailTile
        ^ = TilemapBelt Up
        v = TilemapBelt Down
        < = TilemapBelt Left
        > = TilemapBelt Right
        """;

    private readonly OrderedDictionary<char, List<MapThing>> _things = [];
    /// <summary>
    /// Symbols that the map itself has defined; a second definition of one is an error.
    /// </summary>
    private readonly HashSet<char> _own = [];

    public MapLegend()
    {
        foreach (var line in Standard.Split('\n'))
            Define(new MapWord(line, 0, 1));
        // A space has to be set by hand, since Define splits its line at white space. Clearing
        // _own then lets a map redefine each standard symbol once.
        _things[' '] = _things['#'];
        _own.Clear();
    }

    /// <summary>In the order in which they were defined.</summary>
    public IEnumerable<KeyValuePair<char, List<MapThing>>> Entries => _things;

    public bool Knows(char symbol) => _things.ContainsKey(symbol);

    /// <param name="line">"X = Thing Setting=value + Thing".</param>
    public void Define(MapWord line)
    {
        if (line.Split() is not [{ Text: [var symbol] } first, { Text: "=" }, .. var words])
            throw line.Error("expected a symbol, \" = \" and what it stands for");
        if (!_own.Add(symbol))
            throw first.Error($"'{symbol}' is defined twice");

        // Each "+" opens a new group, so "CheckedObject CheckId=1++ + Block" gives two. A group
        // left empty is reported as a missing name.
        List<List<MapWord>> groups = [[]];
        foreach (var word in words)
        {
            if (word.Text == "+")
                groups.Add([]);
            else
                groups[^1].Add(word);
        }

        // Assigning to an existing key would keep its old place; removing it first moves a
        // redefined symbol to the end.
        _things.Remove(symbol);
        _things[symbol] = groups.ConvertAll(group => group.Count > 0 ? MapThing.Parse(group) : throw first.Error("a name is missing"));
    }
}
