namespace Torvane0.Ingame.Gimmick;

/// <summary>Anything that walks the grid. It takes a direction only at rest on a cell, and then slides all the way to the next.</summary>
public partial class MoveObject : LongTapObject
{
    public const float DefaultSpeed = 4;
    public const float DashSpeedRate = 3;
    public const float DefaultSpeedUpRate = 1.1f;
    public const float DefaultSpeedDownRate = 0.75f;
    public const float WarpSpeedRate = 96;

    protected const int ShortestPlayerId = 5;
    protected const double LogoutNoticeSeconds = 5;

    private static readonly BlueEntity NoBlue = new(0);

    private Vector2 _nextTargetPos;
    protected Direction _inputtedDirection;
    private int _cachedMapId = -1;
    private float _cachedStep = DefaultSpeed;
    private float _speedUpRate, _speedDownRate, _speedSlipRate, _trolleySpeedRate;

    public CharaState CurState { get; set; }
    public SpeedState SpeedState { get; set; }

    /// <summary>The direction in which a human last set off; on ice it cannot take another.</summary>
    public Direction SlippedDirection { get; set; }

    public bool IsSpeedUp { get; set; }
    public bool IsSpeedDown { get; set; }
    public bool IsSpeedSlip { get; set; }
    public bool IsReverseMove { get; set; }
    public bool IsOnSpiderNet { get; set; }
    public bool IsSlipNow { get; set; }

    /// <summary>Shows this walker's road searches and state, for debugging.</summary>
    public bool IsLogging { get; set; }

    public BlueEntity BlueEntity { get; set; } = NoBlue;
    public string RankingImageId { get; set; } = "";

    /// <summary>A value too short to be an id is ignored.</summary>
    public string PlayerId
    {
        get;
        set => field = value is { Length: >= ShortestPlayerId } ? value : field;
    } = "";

    /// <summary>The match time at which a computer character leaves; negative while it means to stay.</summary>
    public double PastTimeWillLogout { get; set; } = -1;

    /// <summary>Told the cell that a step is about to enter.</summary>
    public Action<GridCell>? OnPreMove { get; set; }

    public Action<GridCell>? OnArrivedAtTargetGridCB { get; set; }
    public Action<Direction>? OnRefreshInputtedDirection { get; set; }

    public bool IsDashNow => SpeedState == SpeedState.Dash;
    public bool IsWarpNow => SpeedState == SpeedState.Warp;
    public bool IsWinner => SpeedState == SpeedState.Win;
    public bool IsDead => CurState == CharaState.Killed;
    public bool IsHiddenInBox => CurState == CharaState.Hidden;
    public bool IsMe => PlayerId.Length > 0 && PlayerId == PlayerDatas.CachedPlayerId && this.IsAlive;
    public bool IsImmediatelyBeforeLogout => PastTimeWillLogout - IngameService.PastTime is > 0 and < LogoutNoticeSeconds;

    /// <summary>Not so for what an earlier master made, though this client may drive it now.</summary>
    public bool IsMadeHere => MyPhotonView?.IsMadeHere ?? true;

    public bool IsAtRest => Vector2.DistanceSquared(AnchoredPosition, _nextTargetPos) < 1e-10f;

    /// <summary>The wall objects that this walker passes through.</summary>
    public virtual WallObjectType[] IgnoreWallObjectTypes => [];

    protected static bool IsMasterClient => PhotonNetworkCommonExtension.IsMasterClient;

    /// <summary>The cell that it is sliding to, or stands on.</summary>
    protected GridCell EnteredGrid => new(_nextTargetPos, LastWalkedDir);

    protected bool IsMine => MyPhotonView.IsMine();

    protected bool IsAtLocker => CurState is CharaState.ReadyToHide or CharaState.Hidden or CharaState.ReadyToLeave;

    public void RefreshInputtedDirection(Direction direction)
    {
        _inputtedDirection = direction;
        OnRefreshInputtedDirection?.Invoke(direction);
    }

    /// <summary>The direction that the walker can really take when it wants this one.</summary>
    public virtual Direction ConvertToEnableDirection(Direction direction)
    {
        if (Field is null)
            return Direction.None;
        if (IsOnRails)
            return FollowRails();
        if (IsRiding || (IsWinner && !IngameService.CurOfflineMapType.IsExBoss()))
            return Direction.None;
        if (IsSlipNow)
            return SlippedDirection;
        if (IsDead || !IngameService.HasCompletedCountDown)
            return Direction.None;

        // A copy follows cells that its owner has already reversed.
        return IsReverseMove && (IsMe || IsMine) ? direction.GetReverseDir() : direction;
    }

    public virtual bool IsExistsWall(GridCell target)
    {
        if (Field is not { } field)
            return true;
        if (BlueEntity.IsTowerBoss || BlueEntity.IsTowerEnemy)
            return false;
        if (!BlueEntity.IsTowerHover && FindCrackFloor(field, target, isBroken: true) is not null)
            return true;
        if (IsRiding || IsWarpNow || (BlueEntity.IsTowerHover && field.IsExistsHoleTile(target)))
            return false;

        return field.IsExistsWall(target, IgnoreWallObjectTypes);
    }

    /// <summary>In cells a second.</summary>
    public virtual float GetDefaultMoveStep()
    {
        if (!IsHumanTeam)
            return BlueEntity.Speed;

        if (_cachedMapId != IngameService.CurMapId)
        {
            _cachedMapId = IngameService.CurMapId;
            _cachedStep = IngameService.CurMapEntity.HumanSpeed is > 0 and var speed ? speed : DefaultSpeed;
        }

        return DebugService.HumanSpeed > 0 ? _cachedStep * DebugService.HumanSpeed : _cachedStep;
    }

    /// <summary>Stands on a cell at once, with no slide and no arrival.</summary>
    public void PlaceAt(GridCell cell)
    {
        CurGrid = cell;
        _nextTargetPos = cell.Position;
    }

    protected override void OnStart()
    {
        if (_nextTargetPos == Vector2.Zero)
            _nextTargetPos = AnchoredPosition;
        _speedUpRate = MasterDatas.GetParam("item_speedup_rate", DefaultSpeedUpRate);
        _speedDownRate = MasterDatas.GetParam("item_speeddown_rate", DefaultSpeedDownRate);
        _speedSlipRate = MasterDatas.GetParam("slip_speed_rate", 1.2f);
        _trolleySpeedRate = MasterDatas.GetParam("trolley_speed_rate", 2);
        _searchRangeNPC = Rng.Range(15, 30);
    }

    protected static int SqrDistance(GridCell a, GridCell b) => (a.X - b.X) * (a.X - b.X) + (a.Y - b.Y) * (a.Y - b.Y);

    protected Direction DirectionTo(GridCell target, bool isSecondAnswer = false) =>
        GridCellExtension.CalcDirectionSimple(target, CurGrid, isSecondAnswer);

    protected bool IsWallAhead(Direction direction) => IsExistsWall(CurGrid.GetNextGrid(direction));
}
