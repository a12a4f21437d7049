namespace Torvane0.Ingame;

/// <summary>The mist, which closes in on a centre ring by ring. The master client picks the centre and sets the pace.</summary>
public sealed class BarrierTileController : Component
{
    private const float MinInterval = 2;
    private const float MaxInterval = 5;
    private const int ValidBarrierVertCount = 2;

    // Index 0 stands for "not chosen yet", which is also what a room without the property reads as.
    private readonly List<Vector2Int> _centerList = [Vector2Int.Zero];
    private IReadOnlyList<Tilemap> _targetTilemaps = [];
    private int _centerIndex;
    private int _preGuestBarrierLength;

    public Tilemap BarrierTilemap { get; private set; } = null!;

    public Vector2Int MapSizeBarrier { get; private set; }

    public Vector2Int BottomLeftPosition { get; private set; }

    /// <summary>The rings closed so far.</summary>
    public int BarrierLength { get; set; } = DebugService.MapGimmick.DefaultBarrierLength;

    public bool HasStartedExpand { get; set; }

    public Vector2Int Center => _centerList[_centerIndex];

    public bool IsFinished => Center != Vector2Int.Zero && BarrierTilemap.HasTile(Center);

    /// <summary>Another client has closed a ring that is not drawn here yet.</summary>
    private bool IsBehind => _preGuestBarrierLength != BarrierLength;

    private static bool HasMovingMist =>
        IngameService.CurrentGameMode != VorgelGameMode.DravikFive && !IngameService.CurrentGameMode.IsRace()
        && !IngameService.CurOfflineMapType.IsExBoss() && IngameService.CurMapEntity.BarrierTime >= 1;

    private BoundsInt Range => new(BottomLeftPosition, MapSizeBarrier);

    /// <summary>The mist covers only cells that one of <paramref name="targetTilemaps"/> has a tile on.</summary>
    public void Init(
        IReadOnlyList<Tilemap> targetTilemaps, IReadOnlyList<BarrierCenterGrid> centerGrids, IReadOnlyList<BarrierVertGrid> vertGrids)
    {
        if (vertGrids.Count != ValidBarrierVertCount)
            return;

        _centerList.AddRange(centerGrids.Select(marker => marker.Grid));
        SelectCenter();
        _targetTilemaps = targetTilemaps;
        BottomLeftPosition = vertGrids.First(marker => marker.VertDir == VertDir.BottomLeft).Position;
        MapSizeBarrier = vertGrids.First(marker => marker.VertDir == VertDir.TopRight).Position - BottomLeftPosition;
        foreach (var marker in centerGrids.Concat<Component>(vertGrids))
            marker.SetActive(false);
    }

    public async Task StartExpandLoop(CancellationToken ct)
    {
        if (!HasMovingMist || _targetTilemaps.Count == 0)
            return;

        await Wait.Until(() => HasStartedExpand, ct);
        while (true)
        {
            // A guest may be the master by the time that the next ring is due.
            InitCenter();
            var rings = TilemapExtension.GetLongestDistance(Range, Center);
            var pause = Wait.Seconds(Math.Clamp(IngameService.CurMapEntity.BarrierTime / rings, MinInterval, MaxInterval), ct);
            await Wait.Until(
                () => !DebugService.IsForceStopBarrier && (IsBehind || (Multiplayer.IsMasterClient && pause.IsCompleted)), ct);
            await Expand(ct);
        }
    }

    protected override void OnCreate()
    {
        BarrierTilemap = Node.GetOrAddComponent<Tilemap>();
        PhotonManager.I.SetRaiseEventFor(this, RaiseEventType.OnBarrierExpanded, length => BarrierLength = length as int? ?? BarrierLength);
    }

    protected override void OnDestroy() => TileManager.Destroy();

    private void SelectCenter()
    {
        if (!Multiplayer.IsMasterClient || _centerList.Count < 2)
            return;

        _centerIndex = Rng.Range(1, _centerList.Count);
        Multiplayer.CurrentRoom.SetBarrierCenterListIndex(_centerIndex);
    }

    private void InitCenter()
    {
        if (_centerIndex == 0 && Multiplayer.CurrentRoom.GetBarrierCenterListIndex() is >= 1 and var index && index < _centerList.Count)
            _centerIndex = index;
    }

    private async Task Expand(CancellationToken ct)
    {
        InitCenter();
        if (!IsBehind)
            PhotonManager.I.RaiseEvent(RaiseEventType.OnBarrierExpanded, ++BarrierLength, Receivers.Others);

        _preGuestBarrierLength = BarrierLength;
        foreach (var source in _targetTilemaps)
            await TilemapExtension.SetTileFromCenter(BarrierTilemap, source, Range, Center, _preGuestBarrierLength, ct);
    }
}
