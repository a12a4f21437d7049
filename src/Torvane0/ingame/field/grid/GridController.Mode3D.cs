/*
 * Builds the raised version of a generated map and switches between it and the flat one. Init3D
 * makes the blocks and the standing decoration once, after the layers have been sliced, and then
 * applies the current mode. SwitchMode3D shows either the raised node or the flat slices, and
 * moves roofs and ceilings, which are drawn in both.
 */
namespace Torvane0.Ingame;

// In the third- and first-person views the walls rise as blocks, and the scenery stands up.
partial class GridController : ICameraManagerDelegate
{
    private const float DecoDepth = -0.02f;
    /// <summary>
    /// The three raised depths differ slightly, so that layers over the same cell do not fight for
    /// the same depth.
    /// </summary>
    private const float RaisedRoofDepth = -1.0011f;
    private const float RaisedCeilingDepth = -1.0012f;
    private const float RaisedCeilDecoDepth = -1.0013f;

    private static readonly string[] UpperStoreys = ["Wall_1", "Wall_2"];

    /// <summary>
    /// Holds the ground-storey blocks only; upper storeys are not entered.
    /// </summary>
    private readonly Dictionary<Vector2Int, WallBlock> _wallBlockDic = [];
    private Node? _raised;
    private TilemapRenderer? _scenery;

    /// <summary>Gives the blocks their pictures.</summary>
    public TileTheme? Theme { get; init; }

    public async Task Init3D(CancellationToken cancellationToken)
    {
        if (IsGenerated && _raised is null && Theme is not null)
            await GenerateWallBlocksAsync(Theme, cancellationToken);

        Scene.Find<CameraManager>(includeInactive: true)?.Delegate = this;
        OnSwitchMode3D = SwitchMode3D;
        // Comes after the building, so that the new node and scenery get the current mode too.
        SwitchMode3D(Mode3DService.Instance.Mode);
    }

    /// <summary>
    /// Sets everything from the mode given and not from the last one, so it may be called again
    /// with the same mode.
    /// </summary>
    public void SwitchMode3D(Mode3DType mode3DType)
    {
        var isOn = mode3DType != Mode3DType.None;
        _raised?.SetActive(isOn);
        foreach (var slice in _wallTilemapRenderers.Concat(_fragileWallTilemapRenderers).Concat(_decoTilemapRenderers))
            slice.Enabled = !isOn;
        _scenery?.Enabled = !isOn;

        SetDepth(_roofs.SelectMany(roof => roof.Slices), isOn ? RaisedRoofDepth : 0);
        SetDepth(_ceilTilemapRenderers, isOn ? RaisedCeilingDepth : 0);
        SetDepth(_ceilDecoTilemapRenderers, isOn ? RaisedCeilDecoDepth : 0);
        RefreshObjectsFor3D(isOn);
    }

    public void OnChangeMapCameraParameters() => RefreshObjectsFor3D(Mode3DService.Instance.IsNow);

    private static void SetDepth(IEnumerable<TilemapRenderer> slices, float z)
    {
        foreach (var slice in slices)
            slice.Node.Position = slice.Node.Position with { Z = z };
    }

    private void RefreshObjectsFor3D(bool isOn)
    {
        foreach (var item in GetComponentsInChildren<LongTapObject>(includeInactive: true))
            item.RefreshFor3D(isOn);
        foreach (var spot in CheckedObjects)
            spot.RefreshFor3D(isOn);
    }

    private async Task GenerateWallBlocksAsync(TileTheme theme, CancellationToken cancellationToken)
    {
        // Assigned before the first wait, so an Init3D that comes in meanwhile finds it set and
        // does not build a second stage.
        var raised = _raised = Manager3D.I.AddStage(this);
        Node.Create(new NightSky(theme.Sky), raised);
        var storeys = Array.ConvertAll(UpperStoreys, GetTilemap);
        foreach (var row in MapCells().GroupBy(cell => cell.Y))
        {
            foreach (var cell in row)
                RaiseWalls(cell, theme, storeys, raised);
            // One row is built per frame, so a map of 40 rows is spread over 40 frames instead of
            // halting the game.
            await Wait.NextFrame(cancellationToken);
        }

        _scenery = GetTilemap("Scenery")?.GetComponent<TilemapRenderer>();
        // Must follow the loop over all rows, because each piece looks up the wall raised in its
        // cell.
        foreach (var layer in _scenery is null ? _decoTilemapRenderers : [.. _decoTilemapRenderers, _scenery])
        {
            foreach (var (cell, tile) in layer.Tilemap.GetTileDatas())
            {
                // What stands in the grounds just outside has no room where a wall is raised.
                var wall = _wallBlockDic.GetValueOrDefault(cell);
                // Decoration in a wall's cell is kept and given that wall; scenery there is left
                // out.
                if (tile?.Sprite is { } sprite && (wall is null || layer != _scenery))
                    StandingDecor.Place(raised, cell, sprite, layer.Tilemap.Color, wall).SortingOrder = layer.SortingOrder;
            }
        }
    }

    // A wall cell with no picture lies under a lamp or a prop, which stands up by itself.
    private void RaiseWalls(GridCell cell, TileTheme theme, Tilemap?[] storeys, Node raised)
    {
        WallBlock Block(Sprite side, int storey = 0) => Manager3D.AddWall(raised, cell.Position, storey, side, theme.CubeTop);

        if (_tilemapFragileWall.HasTile(cell))
            _wallBlockDic[cell.Position] = Block(theme.FragileCubeSide);
        else if (_tilemapWall.GetTile(cell)?.Sprite is not null || !_tilemapGround.HasTile(cell))
            _wallBlockDic[cell.Position] = Block(theme.CubeSide);

        for (var i = 0; i < storeys.Length; i++)
        {
            // The index starts at 0 but the storeys at 1, so Wall_1 gives storey 1. A missing
            // layer raises nothing.
            if (storeys[i].HasTile(cell))
                Block(theme.CubeSide, i + 1);
        }
    }
}
