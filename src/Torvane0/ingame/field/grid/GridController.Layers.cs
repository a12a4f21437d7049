/*
 * Finds the map's tile layers by name, measures the map and cuts the standing layers into one
 * renderer per row. InitTilemaps runs this once: the bounds must be known before the cutting,
 * because CalcSortOrder derives a slice's order from them. Ground and wall layers stay for
 * queries, while ceiling and decoration layers live on only as slices. UpdateTilemapsActive then
 * refreshes which slices are active as the camera moves, in two groups that take turns.
 */
namespace Torvane0.Ingame;

// The tile layers. Those that stand up are cut into a slice per row, so that characters sort among them.
partial class GridController
{
    /// <summary>
    /// The gap between two rows leaves room for other things to sort between their slices.
    /// </summary>
    public const int OrderPerRow = 10;

    private const string EmptyLayerPath = "Prefabs/Common/Map/Tilemap_empty";
    private const int SyncFrames = 60;
    private const int RoofFrames = 15;
    private const int DEFAULT_REFRESH_INTERVAL = 4;
    private const int CeilingRowOffset = 1;
    private const int RoofRowOffset = 2;

    private Vector2Int _mapOrigin;
    private Vector2Int _mapSize;
    private Tilemap _tilemapGround = null!;
    private Tilemap _tilemapWall = null!;
    /// <summary>
    /// A map need not have these layers; each stays null when its node is missing.
    /// </summary>
    private Tilemap? _tilemapFragileWall, _tilemapHole, _tilemapSpider, _tilemapIce, _tilemapGoal, _tilemapLastSpurt;
    private Tilemap? _tilemapDeath, _tilemapTPS, _tilemapFPS, _tilemapVenom;
    private List<TilemapBelt> _tilemapBelts = [];
    private TilemapBossCapture? _tilemapBossCapture;
    private TilemapCapture? _tilemapCapture;
    private TilemapDeathInterval? _tilemapDeathInterval;
    private TilemapRenderer[] _wallTilemapRenderers = [], _fragileWallTilemapRenderers = [], _decoTilemapRenderers = [];
    private TilemapRenderer[] _ceilTilemapRenderers = [], _ceilDecoTilemapRenderers = [];
    private int _refreshTileInterval = DEFAULT_REFRESH_INTERVAL;
    /// <summary>
    /// Tells whose turn it is: walls when true, the other slices when false.
    /// </summary>
    private bool _refreshTileFlag;
    private int _cameraRow;

    /// <summary>The tint of ceilings and roofs.</summary>
    public Color BlackColor { get; init; } = Color.Black;

    /// <summary>An empty layer for debug drawing, in editor builds only.</summary>
    public Tilemap? TilemapDebug { get; private set; }

    public BoundsInt MapBounds => new(_mapOrigin, _mapSize);

    public Tilemap? GetTilemap(string key) => this.IfAlive()?.Node.Find("Grid/Tilemap_" + key)?.GetComponent<Tilemap>();

    /// <summary>Lower rows draw in front; characters and wall slices share this scale.</summary>
    public int CalcSortOrder(int targetGridY) => (_mapOrigin.Y + _mapSize.Y - targetGridY) * OrderPerRow;

    /// <summary>
    /// Undoes CalcSortOrder. With origin 0 and 20 rows, row 5 gets (20 - 5) * 10 = 150, and 150
    /// gives 20 - 15 = 5 again. The division drops the remainder, so 157 is still row 5.
    /// </summary>
    public int RowOfSortOrder(int order) => _mapOrigin.Y + _mapSize.Y - order / OrderPerRow;

    [Template(EmptyLayerPath, BuiltIn = true)]
    private static Node EmptyLayer() => new Node().AddComponent<TilemapRenderer>().Tilemap;

    private IEnumerable<GridCell> MapCells() =>
        from y in Enumerable.Range(_mapOrigin.Y, _mapSize.Y) from x in Enumerable.Range(_mapOrigin.X, _mapSize.X) select new GridCell(x, y);

    private void InitTilemaps()
    {
        ReadLayers();
        if (IsLonely)
            ReadLonelyLayers();
        if (ApplicationExtension.IsEditor)
            TilemapDebug = NewLayerBeside(_tilemapGround, "Tilemap_Debug", SortOrderAboveMap).Tilemap;

        // Has to come before SliceLayers, which needs the bounds and destroys the ceiling layer
        // that is measured here.
        Tilemap[] bounding = [_tilemapGround, _tilemapWall, RequiredTilemap("Ceiling")];
        (_mapOrigin, _mapSize) = (TilemapExtension.Origin(bounding), TilemapExtension.Size(bounding));
        InitWalls();
        SliceLayers();
        InitRoofs();

        WarpGrids = [.. GetComponentsInChildren<WarpGrid>()];
        CheckedObjects.AddRange(GetComponentsInChildren<CheckedObject>());
        EveryFrames(SyncFrames, RefreshSearchSpots);
        EveryFrames(RoofFrames, RefreshRoof);
        HideRuinKeys();
        InitRaceMode();
    }

    private int SortOrderAboveMap => CalcSortOrder(_mapOrigin.Y - RoofRowOffset - 1);

    /// <summary>
    /// For layers the map cannot do without: it throws and names the missing one, where GetTilemap
    /// gives null.
    /// </summary>
    private Tilemap RequiredTilemap(string key) => GetTilemap(key) ?? throw new InvalidOperationException($"{Name} has no {key} layer.");

    private void ReadLayers()
    {
        (_tilemapGround, _tilemapWall) = (RequiredTilemap("Ground"), RequiredTilemap("Wall"));
        _tilemapFragileWall = GetTilemap("FragileWall");
        _tilemapHole = GetTilemap("Hole");
        _tilemapSpider = GetTilemap("Spider");
        _tilemapIce = GetTilemap("Ice");
        _tilemapGoal = GetTilemap("Goal");
        _tilemapLastSpurt = GetTilemap("LastSpurt");
        _tilemapDeath = GetTilemap("Death");
        _tilemapTPS = GetTilemap("TPS");
        _tilemapFPS = GetTilemap("FPS");
        _tilemapVenom = GetTilemap("Venom");
    }

    // These keep state that is never sent, so they work only for a player who is alone.
    private void ReadLonelyLayers()
    {
        _tilemapDeathInterval = GetComponentInChildren<TilemapDeathInterval>();
        _tilemapCapture = GetComponentInChildren<TilemapCapture>();
        _tilemapBossCapture = GetComponentInChildren<TilemapBossCapture>();
        _tilemapBelts = GetComponentsInChildren<TilemapBelt>(includeInactive: true);
    }

    private void SliceLayers()
    {
        _wallTilemapRenderers = SliceTilemap(_tilemapWall, "wall");
        _fragileWallTilemapRenderers = SliceTilemap(_tilemapFragileWall, "fragile_wall");
        // The offset sorts a ceiling as if it lay one row lower, and so in front of the wall in
        // its own row. With 20 rows from 0, row 5 gets 160 and its wall 150.
        _ceilTilemapRenderers = SliceAndRemove("Ceiling", "ceiling", CeilingRowOffset);
        _ceilDecoTilemapRenderers = SliceAndRemove("CeilDeco", "ceilDeco", CeilingRowOffset);
        _decoTilemapRenderers = SliceAndRemove("Deco", "deco", z: DecoDepth);
        if (!IsExBossMap)
            Tint(_ceilTilemapRenderers, BlackColor);
    }

    private TilemapRenderer[] SliceAndRemove(string key, string name, int layerCountOffset = 0, float z = 0)
    {
        var layer = GetTilemap(key);
        // The node is only marked here, and its tiles can still be read in the same frame. The
        // slicing must therefore follow at once, without a wait between.
        layer?.Node.Destroy();
        return SliceTilemap(layer, name, layerCountOffset, z);
    }

    /// <summary>The slices take over the drawing, bottom row first; the layer itself still answers queries.</summary>
    private TilemapRenderer[] SliceTilemap(Tilemap? targetTilemap, string name, int layerCountOffset = 0, float z = 0)
    {
        // A missing layer yields no slices, so callers can loop over the result without a check.
        if (targetTilemap is null)
            return [];

        targetTilemap.GetComponent<TilemapRenderer>()?.Enabled = false;
        // Only rows that hold a tile get a slice, so an index in the array is not a row number.
        return [.. targetTilemap.GetTileDatas().GroupBy(tile => tile.Position.Y).Select(Slice)];

        TilemapRenderer Slice(IGrouping<int, TileBaseData> row)
        {
            // The name is the order without its last digit: order 150 makes "wall_15".
            var order = CalcSortOrder(row.Key - layerCountOffset);
            var slice = NewLayerBeside(targetTilemap, $"{name}_{order / OrderPerRow}", order);
            slice.Node.Position = new Vector3(0, 0, z);
            foreach (var (position, tile) in row)
                slice.Tilemap.SetTile(position, tile);
            return slice;
        }
    }

    private static TilemapRenderer NewLayerBeside(Tilemap sibling, string name, int order)
    {
        // The new layer shares its sibling's parent, so a tile copied to the same position lands
        // in the same place.
        var layer = MWResourceLoad.Load<Template>(EmptyLayerPath, AssetLoadType.Builtin)!.Instantiate<TilemapRenderer>(sibling.Node.Parent);
        (layer.Node.Name, layer.SortingOrder) = (name, order);
        return layer;
    }

    private static void Tint(TilemapRenderer[] slices, Color color)
    {
        foreach (var slice in slices)
            slice.Tilemap.Color = color;
    }

    private void UpdateTilemapsActive()
    {
        if (IsExBossMap)
            return;

        // After a warp the camera covers more than the margin between two turns, and the walls must be there when it arrives.
        var cameraRow = Maths.FloorToInt(Camera.Main?.Node.Position.Y ?? 0);
        var hasMoved = cameraRow != _cameraRow;
        // Compares first and counts down after. From 4, the calls see 4, 3, 2 and 1 and are not
        // due; the fifth sees 0 and is. Each of the two groups thus comes up every tenth call
        // while the camera keeps to its row.
        var isDue = _refreshTileInterval-- < 1;
        _cameraRow = cameraRow;
        if (isDue)
            (_refreshTileInterval, _refreshTileFlag) = (DEFAULT_REFRESH_INTERVAL, !_refreshTileFlag);

        // A change of row refreshes both groups at once, whoever's turn it is.
        if (hasMoved || isDue && _refreshTileFlag)
            _wallTilemapRenderers.SetTilemapsActive();
        if (hasMoved || isDue && !_refreshTileFlag)
        {
            _fragileWallTilemapRenderers.SetTilemapsActive();
            _decoTilemapRenderers.SetTilemapsActive();
            _ceilDecoTilemapRenderers.SetTilemapsActive(CeilingRowOffset);
            _ceilTilemapRenderers.SetTilemapsActive(CeilingRowOffset);
        }
    }
}
