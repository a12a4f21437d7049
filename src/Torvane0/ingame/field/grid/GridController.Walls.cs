/*
 * Answers whether a cell is blocked, from two arrays with one entry per map cell, both addressed
 * through IndexOf. InitWalls fills the tile array and sizes the object array, so it must run
 * before a cell on the map is asked about. UpdateWallObjects then rewrites the object array on
 * every third call, which means that a moved object can block its old cell for a few frames.
 * IsExistsWall joins both arrays with checks made on the spot: fragile walls and, on offline maps,
 * the rules of the stage.
 */
namespace Torvane0.Ingame;

// What blocks a cell. Every step and every road search asks, so both tiles and objects are answered from flat arrays.
partial class GridController
{
    private const int DEFAULT_WALL_REFRESH_INTERVAL = 2;

    private bool[] _wallTileArray = [];
    private WallObjectType[] _wallObjects = [];
    private int _refreshWallInterval = DEFAULT_WALL_REFRESH_INTERVAL;

    /// <summary>
    /// The ignored types apply to objects alone; a wall tile, a fragile wall or a closed stage cell
    /// blocks whatever is passed.
    /// </summary>
    public bool IsExistsWall(GridCell g, params ReadOnlySpan<WallObjectType> ignoreTypes) =>
        IsExistsWallTile(g)
        || _tilemapFragileWall.HasTile(g)
        || IsExistsWallObject(g.Position, ignoreTypes)
        || IngameService.CurOfflineMapType != OfflineMapType.None && IsClosedByStage(g);

    /// <summary>A wall, a hole, no ground, or anywhere off the map.</summary>
    public bool IsExistsWallTile(GridCell g) => IndexOf(g.Position) is var index && (index < 0 || _wallTileArray[index]);

    /// <summary>
    /// Off the map WallObjectAt gives None, so no object is reported there, whereas
    /// IsExistsWallTile counts the same cell as a wall.
    /// </summary>
    public bool IsExistsWallObject(Vector2Int position, params ReadOnlySpan<WallObjectType> ignoreTypes) =>
        WallObjectAt(position) is not WallObjectType.None and var type && !ignoreTypes.Contains(type);

    public WallObjectType WallObjectAt(Vector2Int position) => IndexOf(position) is >= 0 and var index ? _wallObjects[index] : default;

    /// <summary>
    /// Two separate rules, as &amp;&amp; binds tighter than ||: on an ex-boss map, cells leading
    /// out of the picture close once the result shows; in the tower, goal tiles stay closed until
    /// the gate keys are collected.
    /// </summary>
    private bool IsClosedByStage(GridCell g) =>
        IsExBossMap && IngameService.IsResultShown && LeadsOutOfPicture(g)
        || ThisMatch.IsTower && IsInGoalTile(g) && !IngameCharaService.HasCompletedCollectingGateKey(0);

    /// <summary>Below, the video's button takes two rows. Whoever had run ahead of the picture can come back.</summary>
    private bool LeadsOutOfPicture(GridCell g) =>
        (g.Direction != Direction.Up && IsOverScreenBottom(g.Position - new Vector2Int(0, 2), 0))
        || (g.Direction != Direction.Down && IsOverScreenTop(g.Position + new Vector2Int(0, 2), 1));

    private int IndexOf(Vector2Int position)
    {
        var (x, y) = position - _mapOrigin;
        // The cast turns a negative number into a huge one, so one comparison checks both ends. On
        // a map 10 wide, an offset of (3, 4) gives 4 * 10 + 3 = 43. Without the test on x, an
        // offset of (10, 4) would give 50, the first cell of the next row.
        return (uint)x < (uint)_mapSize.X && (uint)y < (uint)_mapSize.Y ? y * _mapSize.X + x : -1;
    }

    private void InitWalls()
    {
        // MapCells has to yield the cells row by row, in the order that IndexOf counts them, or
        // answers land on the wrong cells. Tiles changed afterwards are not seen here.
        _wallTileArray = [.. MapCells().Select(g => !_tilemapGround.HasTile(g) || _tilemapWall.HasTile(g) || IsExistsHoleTile(g))];
        _wallObjects = new WallObjectType[_wallTileArray.Length];
    }

    private void UpdateWallObjects()
    {
        // Counts 2, 1, 0: two calls return and the third rebuilds.
        if (_refreshWallInterval-- >= 1)
            return;

        _refreshWallInterval = DEFAULT_WALL_REFRESH_INTERVAL;
        Array.Clear(_wallObjects);
        // Block keeps the first type written to a cell, so the order of these calls is a ranking:
        // a pushable on a treasure's cell is recorded as Pushable.
        AddTapsToWallObjectsDic(Pushables, WallObjectType.Pushable);
        AddTapsToWallObjectsDic(TNTs, WallObjectType.TNT);
        AddTapsToWallObjectsDic(FragileStatues, WallObjectType.FragileStatue);
        AddTapsToWallObjectsDic(RendaStatues, WallObjectType.RendaStatue);
        AddTapsToWallObjectsDic(SpinStatues, WallObjectType.SpinStatue);
        AddTapsToWallObjectsDic(PrisonDoors, WallObjectType.PrisonDoor);
        AddTapsToWallObjectsDic(GoalDoors, WallObjectType.GoalDoor);
        AddTapsToWallObjectsDic(Treasures, WallObjectType.Treasure);
        AddTapsToWallObjectsDic(BigFlags, WallObjectType.BigFlag);
        AddTapsToWallObjectsDic(HideBoxes, WallObjectType.HideBox);
        AddTapsToWallObjectsDic(_blueKeyTreasures, WallObjectType.BlueKeyTreasure);
        AddTapsToWallObjectsDic(Valves, WallObjectType.Valve);
        AddTapsToWallObjectsDic(GoalGates, WallObjectType.GoalGate);
        AddTapsToWallObjectsDic(VirusBoxes, WallObjectType.VirusBox);
        AddTapsToWallObjectsDic(_switchConsoles, WallObjectType.SwitchConsole);
        AddTilesToWallObjectsDic(CheckedObjects, CheckedObject.IsWall, WallObjectType.CheckedObject);
        AddTilesToWallObjectsDic(_railEnds, RailTile.IsWall, WallObjectType.Rail);
        BlockLasers();
    }

    private void AddTilesToWallObjectsDic<T>(List<T> markers, Func<T, bool> isWall, WallObjectType type) where T : TilePrefab
    {
        foreach (var marker in markers)
        {
            if (marker.IsAlive && isWall(marker))
                Block(marker.CurGrid, type);
        }
    }

    // A beam stops at whatever else blocks a cell, so the beams are traced last.
    private void BlockLasers()
    {
        // Every statue is refreshed before the first beam is written, so none of them finds this
        // round's beams in the array.
        foreach (var statue in LaserStatues)
            statue.RefreshWalls();
        AddTapsToWallObjectsDic(LaserStatues, WallObjectType.Laser);
        foreach (var statue in LaserStatues)
        {
            // Written directly, since Block would keep a Laser or other type already recorded on
            // the statue's own cell.
            if (IndexOf(statue.CurGrid.Position) is >= 0 and var index)
                _wallObjects[index] = WallObjectType.LaserStatue;
        }
    }

    private void AddTapsToWallObjectsDic<T>(List<T> objects, WallObjectType type) where T : BasePhotonObject
    {
        foreach (var item in objects)
        {
            if (!item.IsAlive)
                continue;
            foreach (var cell in item.CurGrids)
                Block(cell, type);
        }
    }

    /// <summary>
    /// Cells off the map are dropped, so an object may reach over the edge.
    /// </summary>
    private void Block(GridCell cell, WallObjectType type)
    {
        if (IndexOf(cell.Position) is >= 0 and var index && _wallObjects[index] == WallObjectType.None)
            _wallObjects[index] = type;
    }
}
