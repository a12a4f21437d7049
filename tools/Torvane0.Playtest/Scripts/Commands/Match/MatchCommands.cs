/*
 * Starts offline matches by setting the game's static state and loading the match scene directly.
 * The commands are layered: Floor fills in the tower's state and calls Match, Match calls Enter
 * and then waits out the count-down, and Enter sets mode, map type and map id before it loads the
 * scene.
 */
namespace Torvane0.Playtest;

/// <summary>Matches without the menus.</summary>
internal static class MatchCommands
{
    [ScriptCommand("match", "starts an offline match and waits out the count-down: match Vs100 2, match Vs100 50 TowerNormal")]
    private static void Match(ScriptRun run, VorgelGameMode mode, int map = 0, OfflineMapType type = OfflineMapType.None)
    {
        Enter(run, mode, map, type);
        // A popup can hold up the count-down, so either one ends this wait. If it was the popup,
        // OK is tapped and the wait below covers the rest.
        run.Until(() => IngameService.HasCompletedCountDown || Scene.Find<PopupCommon>() is not null, "the match did not start", 60);
        if (!IngameService.HasCompletedCountDown)
            run.Do("tap \"OK\"");
        run.Until(() => IngameService.HasCompletedCountDown, "the count-down did not end", 60);
    }

    [ScriptCommand("floor", "the same for a floor of a tower, on one of its maps: floor 1 5 104")]
    private static void Floor(ScriptRun run, int tower, int floor, int map)
    {
        run.Do("check MasterDatas.IsInited == true");
        (TowerService.SelectedTower, TowerService.CurrentFloor, TowerService.CachedMapId) = (TowerService.GetTower(tower), floor, map);
        // Bosses of the hidden kind need the TowerEx type. The answer comes from the master data,
        // hence the check above that it is loaded.
        var isHidden = MasterDatas.List<MapEntity>().Exists(row => row.MapId == map && row.IsTowerBossEx());
        Match(run, VorgelGameMode.Vs100, map, isHidden ? OfflineMapType.TowerEx : OfflineMapType.TowerNormal);
    }

    [ScriptCommand("enter-match", "the same, but only waits for the scene")]
    private static void Enter(ScriptRun run, VorgelGameMode mode, int map = 0, OfflineMapType type = OfflineMapType.None)
    {
        run.Do("check MasterDatas.IsInited == true");
        if (!MWResourceCommon.DownloadCompleted)
            SkipDownload();

        IngameService.SetGameMode(mode);
        IngameService.CurOfflineMapType = type;
        // A map above 0 is used as given, and Vs100 passes even 0 on. Another mode with 0 gets its
        // own map, or 0 if it has none.
        IngameService.SetMapId(map > 0 || mode == VorgelGameMode.Vs100 ? map : mode.GetMap()?.MapId ?? 0);

        // When a match is entered from within another, the old controller still exists and would
        // end the wait at once, so only a different one counts.
        var previous = MainController.Instance;
        SceneType.Ingame.Load();
        run.Until(() => MainController.Instance is { } driver && driver != previous, "the match scene did not load");
    }

    /// <summary>Reads the bundles where the backend keeps them.</summary>
    public static void SkipDownload()
    {
        Assets.MountServed(Path.Combine(DataFolder.Content, "served"));
        (AssetBundleResources.UseAssetBundle, AddressableAssetsExtension.HasInited) = (false, true);
    }
}
