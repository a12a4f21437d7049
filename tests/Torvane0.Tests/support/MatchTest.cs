namespace Torvane0.Tests;

/// <summary>An offline match on a small map, with the shipped rows. Monsters and mist come only if its map row asks.</summary>
public abstract class MatchTest : UiGameTest
{
    protected const int TestMapId = 9000;

    protected const string OpenRoom = """
        [map]
        ###############
        #H...........M#
        #.............#
        #.............#
        #.............#
        #.............#
        ###############
        """;

    protected MatchTest()
    {
        UseNewBackend();
        UseShippedMasters();

        // Whatever the calendar holds on the day of the tests would change the rules.
        MasterDatas.List<SpecialEventEntity>().Clear();
        MasterDatas.List<GatherEntity>().Clear();
        PlayerDatas.AnalyticsEntity.TotalRandomMatchCount = 1;
        SetParam("is_enable_online_only_error", 0);
    }

    protected static MainController Driver => MainController.Instance!;

    protected static GridController Field => GridController.Instance;

    protected static PlayerChara Me => Field.MyChara!;

    protected static List<PlayerChara> Npcs => Field.Humans.FindAll(human => human.IsNPC);

    // What the match still sends may fail too, so its answers are awaited.
    public override void Dispose()
    {
        GameLoop.StepUntil(() => !Background.IsBusy);
        base.Dispose();
    }

    /// <summary>Plays up to the end of the count-down. A player without computer humans does not win just for being alone.</summary>
    protected static void StartMatch(
        string map = OpenRoom,
        VorgelGameMode mode = VorgelGameMode.Vs100,
        OfflineMapType type = OfflineMapType.None,
        int npcs = 0,
        MapEntity? row = null)
    {
        LoadMatch(map, mode, type, npcs, row);
        Until(() => IngameService.HasCompletedCountDown || Scene.Find<PopupCommon>() is not null);
        Scene.Find<PopupCommon>()?.OkEvent?.Invoke();
        Until(() => IngameService.HasCompletedCountDown);

        // One in eight would otherwise drop out when the first monster comes.
        Npcs.ForEach(npc => npc.PastTimeWillLogout = -1);
        GameLoop.Step();
    }

    protected static void LoadMatch(string map, VorgelGameMode mode, OfflineMapType type, int npcs, MapEntity? row)
    {
        MasterDatas.List<MapEntity>().RemoveAll(other => other.MapId == TestMapId);
        row ??= new MapEntity(TestMapId) { BlueAppearTimes = [], BarrierTime = 0, TimeLimit = 300 };
        AddMaster(row).LastVersionAndroid = App.Version;
        Templates.Register(new Template(AssetBundleResources.MapResourcePath(TestMapId), () => MapLoader.Build(map)));
        DebugService.Ingame.TotalPlayerCount = npcs + 1;
        DebugService.IsSkipGameOverWhenNoOtherSurvivors = npcs == 0;
        IngameService.SetGameMode(mode);
        IngameService.CurOfflineMapType = type;
        IngameService.SetMapId(TestMapId);

        SceneType.Ingame.Load();
        GameLoop.Step(2);
    }

    protected static void Seconds(double seconds) => GameLoop.Step((int)(seconds * Time.StepsPerSecond));

    protected static void Until(Func<bool> condition, float seconds = 30) =>
        Assert.True(GameLoop.StepUntil(condition, seconds), $"It had not happened after {seconds} seconds.");

    /// <summary>Holds a key through the real input path: an arrow steers and Space acts.</summary>
    protected static void HoldKey(Key key, double seconds)
    {
        Input.Queue.KeyDown(key);
        Seconds(seconds);
        Input.Queue.KeyUp(key);
        GameLoop.Step();
    }

    protected static void Put(PlayerChara chara, int x, int y)
    {
        chara.Warp(new GridCell(x, y));
        GameLoop.Step();
    }

    /// <summary>A monster, as the timetable would bring it.</summary>
    protected static PlayerChara AddMonster(int blueId = 1) =>
        Field.AddBlueWithAnnounceIgnoringMapBlueCount(MasterDatas.GetBlue(blueId), Driver.JoinPlayer)!;
}
