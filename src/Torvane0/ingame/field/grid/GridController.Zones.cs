/*
 * Answers questions about a cell's floor (holes, ice, venom, mist, belts, goal and death zones)
 * and about where a point falls in the camera's view. Floor questions mostly read the tile layers
 * directly, so a changed tile counts at once; belts also ask IsExistsWall, whose objects are
 * refreshed only every few frames. Screen questions turn a world point into viewport coordinates,
 * where 0 to 1 spans the picture. CaptureMyCharaIfEnable is the one method here that acts on what
 * it finds.
 */
namespace Torvane0.Ingame;

// What lies under a cell, and where a point is on the screen.
partial class GridController
{
    /// <summary>
    /// Both are fractions of the view: how far outside its left, right and lower edges still counts
    /// as safe, and how high the safe part reaches.
    /// </summary>
    private const float SafeMargin = 0.1f;
    private const float SafeTop = 0.65f;

    public bool IsExistsHoleTile(GridCell g) => _tilemapHole.HasTile(g);

    public bool IsExistsSpiderNet(GridCell target) =>
        IngameService.CurrentGameMode != VorgelGameMode.Vs100 && _tilemapSpider.HasTile(target);

    /// <summary>
    /// Venom of the ice type makes its patches slippery as well; other venom does not count.
    /// </summary>
    public bool IsExistsIce(GridCell target) => _tilemapIce.HasTile(target) || VenomType == VenomType.Ice && IsStandingOnVenomTile(target);

    public bool IsStandingOnVenomTile(GridCell target)
    {
        foreach (var patch in VenomInfoList)
        {
            if (patch.Covers(target))
                return true;
        }

        return false;
    }

    /// <summary>On a map with mist, everything off the map counts as covered.</summary>
    public bool IsBarrierTileExists(GridCell g) => Barrier.IsAlive && (IndexOf(g.Position) < 0 || Barrier.BarrierTilemap.HasTile(g));

    public bool IsStandingOnBarrierTile(MoveObject o) => o.Team == HumanOrBlue.Human && IsBarrierTileExists(o.CurGrid);

    /// <summary>A belt that runs into a wall carries nobody.</summary>
    public Direction GetBeltDirection(GridCell curGrid)
    {
        foreach (var belt in _tilemapBelts)
        {
            // A belt that is blocked does not end the search, so another belt layer over the same
            // cell can still carry.
            if (belt.IsAlive && belt.GetBeltDirection(curGrid) is not Direction.None and var way && !IsExistsWall(curGrid.GetNextGrid(way)))
                return way;
        }

        return Direction.None;
    }

    /// <summary>
    /// Gives -1 for a cell that has no entry, since 0 can be a real count of steps.
    /// </summary>
    public int GetRaceCheckPointIndex(GridCell grid) => RaceCheckPointDictionary.GetValueOrDefault(grid.Position, -1);

    public bool IsInGoalTile(GridCell grid) => _tilemapGoal.HasTile(grid);

    public bool IsInBossLastSpurt() => MyChara.IsAlive && _tilemapLastSpurt.HasTile(MyChara.CurGrid);

    public bool IsInDeath(GridCell grid) => IsInActive(_tilemapDeath, grid);

    public bool IsInTPS(GridCell grid) => IsInActive(_tilemapTPS, grid);

    public bool IsInFPS(GridCell grid) => IsInActive(_tilemapFPS, grid);

    public bool IsInDeathInterval(GridCell curGrid) => _tilemapDeathInterval is { Node.Active: true } spikes && spikes.IsIn(curGrid);

    public bool IsInDravikFiveGoalGate(GridCell g)
    {
        foreach (var gate in GoalGates)
        {
            if (gate.IsInGoal(g))
                return true;
        }

        return false;
    }

    public bool IsInSafeArea(GridCell target) => IsInSafeArea(target.Position.ToVector2());

    /// <summary>On a boss stage: in the lower part of the view, and not under a hand.</summary>
    public bool IsInSafeArea(Vector2 target)
    {
        // Without a camera everywhere is safe, while the IsOverScreen methods below then report
        // the point as over every edge.
        if (Camera.Main is not { } camera)
            return true;

        foreach (var hand in BossHands)
        {
            // The fraction is dropped to find the cell: (3.7, 5.2) is compared as (3, 5).
            if (hand.IsAlive && CellUnder(hand) == new Vector2Int((int)target.X, (int)target.Y))
                return false;
        }

        // A viewport point of (1.05, 0.6) is safe, as X may reach 1.1; (0.5, 0.7) is not, as Y
        // ends at 0.65.
        return camera.WorldToViewport(target.WithZ(0)) is { X: >= -SafeMargin and <= 1 + SafeMargin, Y: >= -SafeMargin and <= SafeTop };
    }

    /// <summary>
    /// The gap is a viewport coordinate and not a distance: 1 is the right or top edge, 0 the left
    /// or bottom one. A point exactly on it is not over.
    /// </summary>
    public bool IsOverScreenRight(Vector2 target, float gap) => InViewport(target) is not { } point || point.X > gap;

    public bool IsOverScreenLeft(Vector2 target, float gap) => InViewport(target) is not { } point || point.X < gap;

    public bool IsOverScreenTop(Vector2 target, float gap) => InViewport(target) is not { } point || point.Y > gap;

    public bool IsOverScreenBottom(Vector2 target, float gap) => InViewport(target) is not { } point || point.Y < gap;

    /// <summary>
    /// MyChara is captured whatever cell is passed, so the target has to be the cell of that
    /// character. Only the ordinary snares then run their own capture, which is tied to the field's
    /// lifetime.
    /// </summary>
    public void CaptureMyCharaIfEnable(GridCell target)
    {
        if (_tilemapCapture is { Node.Active: true } snares && snares.IsIn(target))
        {
            MyChara?.Captured();
            snares.CaptureAsync(target, Lifetime).Forget();
        }

        if (_tilemapBossCapture is { Node.Active: true } bossSnares && bossSnares.IsIn(target))
            MyChara?.Captured();
    }

    /// <summary>
    /// Turning a layer's node off disables its zone without erasing the tiles, and a map that lacks
    /// the layer has no such zone.
    /// </summary>
    private static bool IsInActive(Tilemap? layer, GridCell grid) => layer is { Node.Active: true } && layer.HasTile(grid);

    private static Vector3? InViewport(Vector2 point) => Camera.Main?.WorldToViewport(point.WithZ(0));

    private Vector2Int CellUnder(BossHand hand) => _tilemapGround.WorldToCell(hand.Node.AnchoredPosition.WithZ(0));
}
