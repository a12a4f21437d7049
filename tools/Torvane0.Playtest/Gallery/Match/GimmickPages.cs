/*
 * Shows gimmicks in a running match on a map written as text. Start registers that map, begins a
 * match on it and lets two seconds pass. Hold does the same, then walks to one kind of gimmick and
 * presses Space, and the Frames of each page decide which moment of the action is caught. The
 * timers and the challenge popup need no match and do not call Start.
 */
namespace Torvane0.Playtest;

/// <summary>Every gimmick in a running match, at rest and being worked.</summary>
internal static class GimmickPages
{
    private const int MapId = 9001;

    private const string Yard = """
        [legend]
        c = Floor
        d = PrisonDoor Console=@c Floor=@f
        f = Floor
        s = TileFloorSwitch DoorId=1
        g = GoalGateTile Id=1 IsFront=true
        p = GatePanelTile Id=1 + Block
        i = FragileStatueTile
        r = TilemapRendaStatue
        n = SpinStatueTile SpinNum=3
        l = LaserStatueTile Id=2 DefaultDirection=Right
        e = SwitchConsoleTile Id=3
        h = SwitchConsoleTile Id=4 Type=BeltHorizontal
        a = WarpGrid WarpTargets=@a Direction=Up
        k = TilemapCrack
        u = TilemapDeathInterval
        b = CheckedObject CheckId=9 Lock=Down + Block

        [map]
        #############
        #############
        #..g..p.#d#M#
        #......c..f.#
        #LL.???b..s.#
        #...........#
        #.K.T.V.n.r.#
        #...........#
        #.P.B.H.e.h.#
        #...........#
        #.i.=====.F.#
        #...........#
        #l.........o#
        #a.kk.>>.u.a#
        #############
        """;

    [Gallery("gimmicks/yard")]
    public static void AtRest(ScriptRun run) => Start(run);

    [Gallery("gimmicks/third-person", Frames = 90)]
    public static void Upright(ScriptRun run)
    {
        // Adds a legend line for the dot, so the plain floor cells of the same yard become Floor +
        // TPS.
        Start(run, Yard.Replace("[legend]", "[legend]\n. = Floor + TPS"));
        run.Do("walk 7 6");
        run.Do("key Up 0.3");
    }

    [Gallery("gimmicks/opening", Frames = 45)]
    public static void Opening(ScriptRun run) => Hold(run, nameof(TreasureBox));

    /// <summary>
    /// The same action as Opening, caught 60 frames later.
    /// </summary>
    [Gallery("gimmicks/found", Frames = 105)]
    public static void Found(ScriptRun run) => Hold(run, nameof(TreasureBox));

    [Gallery("gimmicks/locker", Frames = 45)]
    public static void Locker(ScriptRun run) => Hold(run, nameof(HideBox));

    [Gallery("gimmicks/skill-check", Frames = 240)]
    public static void Check(ScriptRun run) => Hold(run, nameof(Valve));

    [Gallery("gimmicks/roulette", Frames = 40)]
    public static void Roulette(ScriptRun run) => Hold(run, nameof(SpinStatue));

    [Gallery("gimmicks/mashing", Frames = 45)]
    public static void Mashing(ScriptRun run) => Hold(run, nameof(RendaStatue));

    [Gallery("gimmicks/barrel", Frames = 60)]
    public static void Barrel(ScriptRun run) => Hold(run, nameof(TNT));

    [Gallery("gimmicks/ride", Frames = 62)]
    public static void Ride(ScriptRun run) => Hold(run, nameof(Trolley));

    [Gallery("gimmicks/skin", Frames = 100)]
    public static void Skin(ScriptRun run)
    {
        Start(run);
        GlobalEventDispatcher.Invoke(DispatchEventType.AddEffectAppearVirusBox, GridController.Instance.BigFlags[0], new Action(() => { }));
        run.Seconds(0.1f);
        // The popup opens 60 frames into the page's 100, so it is about 40 frames old in the
        // picture.
        Observable.TimerFrame(60).Subscribe(_ => Scene.Find<PopupItemController>()!.Show(TreasureType.Skin, 63, null));
    }

    [Gallery("gimmicks/timers")]
    public static void Timers(ScriptRun run)
    {
        var (timer, teams) = (Node.Create<TowerTimer>(), Node.Create<TeamGauge>());
        var keys = Node.Create(new PopupBlueKeyNotification(3));
        var pieces = Column(timer, Node.Create<FortressTimerEarly>(), Node.Create<FortressTimerLator>(), teams, keys);
        UiPages.Show(Backdrop(), pieces.At(Anchor.Center));
        timer.Init(180, null);
        timer.RefreshCountDown(62);
        teams.RefreshSliders(7, 3);
        keys.Show("青カギが３つ揃った！", "宝箱を探せ！");
    }

    [Gallery("gimmicks/PopupExStageChallenge")]
    public static void Challenge(ScriptRun run) => BasePopup.Open<PopupExStageChallenge>()!.Init(ExStageType.Quellin);

    private static void Start(ScriptRun run, string map = Yard)
    {
        // Hold leaves Space pressed when its page ends, so each match begins by letting it go.
        Input.Queue.KeyUp(Key.Space);
        MasterDatas.List<MapEntity>().Add(
            new(MapId) { BlueAppearTimes = [], BarrierTime = 0, CameraParamId = 1, LastVersionAndroid = "99.0.0" });
        // This and the map's entity must be in place before the match command, which is given only
        // the map's id.
        Templates.Register(new Template(AssetBundleResources.MapResourcePath(MapId), () => MapLoader.Build(map)));
        // A lone player has no other survivors from the start, so the flag below is needed to keep
        // the match from ending at once.
        DebugService.Ingame.TotalPlayerCount = 1;
        DebugService.IsSkipGameOverWhenNoOtherSurvivors = true;
        run.Do($"match Vs100 {MapId}");
        GridController.Instance.ActivateBigFlagById(1);
        run.Seconds(2);
    }

    /// <summary>
    /// The kind is the name of a gimmick's type, as walk-to expects it. The key is still down on
    /// return, so the page's frames are the length of the press.
    /// </summary>
    private static void Hold(ScriptRun run, string kind)
    {
        Start(run);
        run.Do($"walk-to {kind}");
        Input.Queue.KeyDown(Key.Space);
    }
}
