/*
 * Turns the terrain of a parsed map into tile layers under one Grid node, each named "Tilemap_"
 * plus its own name. Build runs the steps in order, and AddOutside must come before AddWalls,
 * which leaves the walls in _outside undrawn because the Surround layer already covers them.
 * Ground, walls and decoration are laid on every map, while AddOptional makes a layer only if its
 * terrain occurs. Add creates each layer, and tile choosers that return null leave a cell empty.
 */
namespace Torvane0.Ingame;

/// <summary>Lays a map's terrain as the tile layers that the field reads by name.</summary>
internal sealed class MapLayers(MapFile map, TileTheme theme)
{
    // The floor's layers lie below 0. Belts, mist and the like come next, and the rows of walls and characters start at 10.
    private const int OutsideOrder = -70;
    private const int SceneryOrder = -60;
    private const int GroundOrder = -50;
    private const int GroundDecoOrder = -40;
    /// <summary>
    /// Shared by the layers of AddOptional, so patches of different terrain have no set order
    /// between them.
    /// </summary>
    private const int PatchOrder = -30;
    private const int VenomOrder = -20;

    /// <summary>How far the grounds run on beyond the map, for a camera at its edge.</summary>
    private const int SurroundCells = 24;

    private static readonly Color NightTint = new(0.5f, 0.48f, 0.72f);

    private static readonly Vector2Int[] Sides = [Vector2Int.Up, Vector2Int.Down, Vector2Int.Left, Vector2Int.Right];
    /// <summary>
    /// All nine cells of a 3 by 3 block, the middle one included.
    /// </summary>
    private static readonly Vector2Int[] Around = [.. from x in (int[])[-1, 0, 1] from y in (int[])[-1, 0, 1] select new Vector2Int(x, y)];

    private readonly Node _grid = new("Grid");
    private readonly GroundTiles _patches = new();

    // With a ring of wall, so that a floor may reach the edge of the grid.
    private readonly Vector2Int[] _cells = [.. map.Cells(margin: 1)];

    // Every wall that is not beside open ground and can be reached from beyond the map.
    private readonly HashSet<Vector2Int> _outside = [];

    public Node Build()
    {
        AddOutside();
        AddGround();
        AddWalls();
        AddPatches();
        AddRoofs();
        // These get only the marker tile: they are laid for the field to look up.
        foreach (var unseen in (Terrain[])[Terrain.TPS, Terrain.FPS, Terrain.Wall_1, Terrain.Wall_2])
            AddOptional(unseen, _ => TileTheme.Marker);
        return _grid;
    }

    private bool IsWall(Vector2Int cell) => map.Has(cell, Terrain.Wall);

    private bool IsOutside(Vector2Int cell) => _outside.Contains(cell);

    /// <summary>
    /// Ceilings join up with walls here, so wall outlines and the outside are worked out over both
    /// together.
    /// </summary>
    private bool LooksLikeWall(Vector2Int cell) => map.Has(cell, Terrain.Wall | Terrain.Ceiling);

    private void AddGround()
    {
        // Cells where a component or an obstacle stands. Their symbol in the map takes the place
        // of the floor's, so what lies beneath has to be inferred.
        var occupied = map.Placements.Where(at => at.Thing.Component is not null || map.Has(at.Cell, Terrain.Obstacle))
            .Select(at => at.Cell).ToHashSet();
        // A path runs on beneath an object if at least two of its four sides are paved. An object
        // in the middle of a straight path has paving left and right, so it is paved; one just
        // past the end has a single paved side and is not.
        bool IsPaved(Vector2Int cell) => map.Has(cell, Terrain.Paving)
            || occupied.Contains(cell) && Sides.Count(side => map.Has(cell + side, Terrain.Paving)) >= 2;
        // Only plain floor gets scattered decoration; a cell with any other terrain does not
        // compare equal.
        Tile? Scatter(Vector2Int cell) => map[cell] == Terrain.Floor && !occupied.Contains(cell) ? theme.Scatter(cell) : null;

        // The floor runs under the walls beside it, whose outlines let it show.
        Add("Ground", _cells.Where(cell => !IsWall(cell) || Sides.Any(side => !IsWall(cell + side))), theme.Floor, GroundOrder);
        Add("GroundDeco", _cells, cell => IsPaved(cell) ? theme.Paving.At(cell, IsPaved) : Scatter(cell), GroundDecoOrder);
        // Laid without tiles, yet present on every map, unlike the optional patches.
        Add("Venom", [], _ => null, VenomOrder);
    }

    private void AddOutside()
    {
        // A cell qualifies if it and its eight neighbours look like wall, which keeps a border one
        // cell thick around open ground out of the fill, diagonals included.
        var left = map.Cells(SurroundCells).Where(cell => Around.All(step => LooksLikeWall(cell + step))).ToHashSet();
        // The fill takes the first cell of the set as its start, which has to lie beyond the map.
        // An empty set would throw here.
        var reached = new Queue<Vector2Int>([left.First()]);
        left.Remove(reached.Peek());
        while (reached.TryDequeue(out var cell))
        {
            _outside.Add(cell);
            // Remove succeeds once per cell, so it both filters and marks as visited, and no cell
            // is queued twice. The centre of a lone 3 by 3 block of wall in a room is in the set
            // too, but none of its sides are, so the fill cannot reach it and it keeps its
            // ordinary wall tile.
            foreach (var next in Sides.Select(side => cell + side).Where(left.Remove))
                reached.Enqueue(next);
        }

        Add("Surround", _outside, cell => theme.Outside.At(cell, IsOutside), OutsideOrder);
        Add("Scenery", _outside, cell => theme.Scenery(cell, IsOutside), SceneryOrder).Color = NightTint;
    }

    private void AddWalls()
    {
        var landmarks = map.All(nameof(Terrain.Landmark)).ToLookup(at => at.Cell, at => at.Thing.LandmarkNumber);
        // The first match wins, so a wall's own decoration goes before a landmark, a lamp or a
        // prop. Testing for a landmark first keeps First from being called on a cell without one.
        Tile? Deco(Vector2Int cell) =>
            IsWall(cell) ? theme.WallDeco(cell, LooksLikeWall)
            : map.Has(cell, Terrain.Landmark) ? theme.Landmark(landmarks[cell].First())
            : map.Has(cell, Terrain.Lamp) ? theme.Lamp
            : map.Has(cell, Terrain.Prop) ? theme.Prop(cell)
            : null;

        // Obstacles and outside walls get a marker instead of wall art: the cell still holds a
        // tile, and so still blocks, while something else supplies its look.
        Add("Wall", With(Terrain.Wall | Terrain.Obstacle), cell => IsWall(cell) && !IsOutside(cell) ? theme.Wall(cell, LooksLikeWall) : TileTheme.Marker);
        Add("Ceiling", With(Terrain.Ceiling), cell => theme.Wall(cell, LooksLikeWall)).Origin = _cells[0];
        Add("Deco", _cells, Deco);
        AddOptional(Terrain.FragileWall, _ => theme.FragileWall);
    }

    private void AddPatches()
    {
        AddJoined(Terrain.Hole, _patches.Hole);
        AddJoined(Terrain.Ice, _patches.Ice);
        AddJoined(Terrain.LastSpurt, _patches.LastSpurt);
        AddJoined(Terrain.Race, _patches.Race);
        AddJoined(Terrain.Death, _patches.Death);
        AddJoined(Terrain.Goal, _patches.Goal);
        AddOptional(Terrain.Spider, _ => _patches.Spider);
    }

    // Each connected patch is a roof of its own, which lifts when the player walks under it.
    private void AddRoofs()
    {
        var left = With(Terrain.Roof).ToHashSet();
        for (var number = 1; left.Count > 0; number++)
        {
            List<Vector2Int> roof = [left.First()];
            left.Remove(roof[0]);
            // The list grows while the loop walks it, so it serves as the queue of the search as
            // well. Roof cells at (1, 1), (2, 1) and (5, 5) give Roof_1 with two cells and Roof_2
            // with one; cells that touch only at a corner are separate roofs.
            for (var i = 0; i < roof.Count; i++)
                roof.AddRange([.. Sides.Select(side => roof[i] + side).Where(left.Remove)]);
            Add($"Roof_{number}", roof, cell => _patches.Roof.At(cell, other => map.Has(other, Terrain.Roof)));
        }
    }

    private IEnumerable<Vector2Int> With(Terrain terrain) => _cells.Where(cell => map.Has(cell, terrain));

    private void AddJoined(Terrain terrain, JoinedTiles tiles) =>
        AddOptional(terrain, cell => tiles.At(cell, other => map.Has(other, terrain)));

    /// <summary>
    /// The layer takes its name from the enum member, so renaming a member of Terrain also renames
    /// the layer that the field looks for.
    /// </summary>
    private void AddOptional(Terrain terrain, Func<Vector2Int, Tile?> tileAt)
    {
        if (With(terrain).Any())
            Add(terrain.ToString(), With(terrain), tileAt, PatchOrder);
    }

    /// <summary>
    /// Layers that pass no order, such as walls, ceilings, decoration and roofs, get 0 and so lie
    /// over everything laid with the negative orders above.
    /// </summary>
    private Tilemap Add(string name, IEnumerable<Vector2Int> cells, Func<Vector2Int, Tile?> tileAt, int order = 0)
    {
        var layer = new Node("Tilemap_" + name).AddComponent(new TilemapRenderer { SortingOrder = order }).Tilemap;
        foreach (var cell in cells)
            layer.SetTile(cell, tileAt(cell));
        _grid.Add(layer);
        return layer;
    }
}
