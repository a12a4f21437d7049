namespace Torvane0.Ingame;

/// <summary>The field of a match: it sits on the root of the map, and knows every cell, character and gimmick on it.</summary>
public sealed partial class GridController : Component
{
    private readonly List<SwitchConsole> _switchConsoles = [];
    private readonly List<PlayerChara> _ironBalls = [];
    private List<BlueKeyTreasureBox> _blueKeyTreasures = [];
    private List<RailTile> _railEnds = [];

    /// <summary>The field of the current match. It briefly outlasts its scene, so outside a match test it with <c>IsAlive</c>.</summary>
    public static GridController Instance { get; private set; } = null!;

    /// <summary>Lets the last match's field, and all that stood on it, leave memory.</summary>
    public static void ForgetFinished() => Instance = Instance.IfAlive()!;

    /// <summary>Set once the map has been made for play; markers and 3D walls do nothing without it.</summary>
    public bool IsGenerated { get; set; }

    public PlayerChara? MyChara { get; set; }
    public List<PlayerChara> Humans { get; } = [];
    public List<PlayerChara> Enemies { get; } = [];

    /// <summary>The humans still in the game, in random order.</summary>
    public List<PlayerChara> Survivors { get; } = [];

    /// <summary>The monsters that are not iron balls.</summary>
    public List<PlayerChara> Blues { get; } = [];

    public List<PlayerChara> GatiPlayers { get; } = [];
    public bool IsExistsBlue => Blues.Count > 0;
    public bool IsExistsIronBall => _ironBalls.Count > 0;
    public int MaxHumanCountOnMatch { get; set; }
    public int TotalFoundBlueKey { get; set; }

    /// <summary>The skin that the player has from the ancient box; 0 for none.</summary>
    public int BlueKeySkinId { get; set; }

    // Kept here, since whoever did it may have left.
    public bool IsBlueKeyBoxOpen { get; set; }
    public HashSet<int> SearchedSpots { get; } = [];

    public Queue<BlueAppearInfo> BlueAppearInfos { get; set; } = new();

    /// <summary>The box or locker on a cell; the first to be registered keeps it.</summary>
    public Dictionary<Vector2Int, LongTapObject> ObjectsDic { get; } = [];

    // Destroying an object does not take it out of these lists.
    public List<GoalDoor> GoalDoors { get; } = [];
    public List<TreasureBox> Treasures { get; } = [];
    public List<BigFlag> BigFlags { get; } = [];
    public List<PushableObject> Pushables { get; } = [];
    public List<TNT> TNTs { get; } = [];
    public List<HideBox> HideBoxes { get; } = [];
    public List<PrisonDoor> PrisonDoors { get; } = [];
    public List<Valve> Valves { get; } = [];
    public List<GatePanel> GatePanels { get; } = [];
    public List<GoalGate> GoalGates { get; } = [];
    public List<CheckedObject> CheckedObjects { get; } = [];
    public List<BossHand> BossHands { get; } = [];
    public List<FloorSwitch> FloorSwitches { get; } = [];
    public List<FragileStatue> FragileStatues { get; } = [];
    public List<RendaStatue> RendaStatues { get; } = [];
    public List<CrackFloor> CrackFloors { get; } = [];
    public List<SpinStatue> SpinStatues { get; } = [];
    public List<LaserStatue> LaserStatues { get; } = [];
    public List<VirusBox> VirusBoxes { get; } = [];
    public WarpGrid[] WarpGrids { get; private set; } = [];

    public BarrierTileController? Barrier { get; private set; }
    public VenomType VenomType { get; set; }
    public List<MapEffectInfo> VenomInfoList { get; } = [];
    public List<int> CheckIdsContainsRuinKey { get; private set; } = [];

    /// <summary>The cells that a racer can reach, with the steps from the goal of the marked line beside them.</summary>
    public Dictionary<Vector2Int, int> RaceCheckPointDictionary { get; } = [];

    /// <summary>The progress bar's: it is offered each object that a long tap could work.</summary>
    public Action<LongTapObject>? OnPlayLongTap { get; set; }

    public Action<Mode3DType>? OnSwitchMode3D { get; set; }
    public RefreshPlayerListType CurrentRefreshPlayerListType { private get; set; }

    public Action<TreasureBox>? OnTreasureAdded { set => InitTreasures(value); }
    public Action<Trolley>? OnTrolleyAdded { set => InitRails(value); }

    private static bool IsLonely => Multiplayer.CurrentRoom.IsLonely();
    private static bool IsExBossMap => IngameService.CurOfflineMapType.IsExBoss();

    protected override void OnCreate()
    {
        Instance = this;
        Barrier = GetComponentInChildren<BarrierTileController>(includeInactive: true);
        foreach (var view in GetComponentsInChildren<NetworkView>(includeInactive: true))
            view.Remove();

        InitTilemaps();
        InitStartGrids();
        InitGimmicks();
        InitBarrier(Lifetime).Forget();
        InitRaceCheckPoints();
        InitVenom();
        InitLaserStatue();
    }

    protected override void OnStart() => StartAsync(Lifetime).Forget();

    private async Task StartAsync(CancellationToken cancellationToken)
    {
        if (MWResourceCommon.ShouldDownloadOnTop())
            return;

        await Wait.Until(() => IngameService.CurMapId >= 1 && MasterDatas.IsInited, cancellationToken);
        if (MWResourceCommon.DownloadCompleted)
            InitWeather(IngameService.CurMapEntity);
        await InitBlueKeyTreasureBoxAsync(cancellationToken);
    }

    private void EveryFrames(int frames, Action action) => Observable.TimerFrame(0, frames).Subscribe(_ => action()).AddTo(this);
}
