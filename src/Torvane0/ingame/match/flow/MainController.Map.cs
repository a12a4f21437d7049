/*
 * Settles which map is played and builds it. ChooseMapIdAsync tries the editor's debug setting,
 * then the id already set, then the generator. GenerateMapIfEnable loads that prefab, waits until
 * the field is live and queues the monsters; it returns false when no prefab was loaded, and
 * InitAsync then leaves the match.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const string PracticeMapName = "Map_Tutorial";
    private const int NoMapId = -1;

    private int GetMapIdFromEditorInfo() => ApplicationExtension.IsEditor && _debugParams.MapId > 0 ? _debugParams.MapId : NoMapId;

    private async Task<int> ChooseMapIdAsync(CancellationToken ct)
    {
        if (GetMapIdFromEditorInfo() is not NoMapId and var forced)
            return forced;

        if (IngameService.CurMapId >= 1)
            return IngameService.CurMapId;

        var mapId = IngameService.GenerateMapIdIfMasterClient();
        // A master, or anyone in an online-only mode, gets the result as it is, even 0 or less.
        // The rest go on to the offline fallback.
        if (mapId > 0 || Multiplayer.IsMasterClient || Mode.IsOnlineOnly())
            return mapId;

        // The room never named its map, so this guest plays one of his own.
        await GoOfflineAsync(ct);
        return IngameService.GenerateMapId();
    }

    /// <summary>
    /// The practice map ignores the id, so it loads before any download has finished.
    /// </summary>
    private Template? LoadMapPrefab(int mapId) => _debugParams.IsRDL_Map || !MWResourceCommon.DownloadCompleted
        ? MWResourceLoad.Load<Template>(AssetBundleResources.MapDirectoryPath() + PracticeMapName, AssetLoadType.Builtin)
        : MWResourceLoad.Load<Template>(AssetBundleResources.MapResourcePath(mapId));

    private async Task<bool> GenerateMapIfEnable(int mapId, CancellationToken ct)
    {
        if (LoadMapPrefab(mapId) is not { } template)
            return false;

        // Before the boxes are made, which take their looks from it.
        var map = IngameService.CurMapEntity;
        IngameService.IsDotMode = MasterDatas.IsUnlockDotMode() && map.IsDot() && !MapType.IsExBoss() && !MapType.IsTower();
        var field = template.Instantiate<GridController>();
        field.IsGenerated = true;
        await Wait.Until(static () => Field is not null, ct);

        IngameService.IsPamperModeNow = MasterDatas.GetParam("lv_pamper", 3) > MasterDatas.GetLevelUpEntity().id && !_isInfectionGame;
        InitIronBalls(field);
        if (MapType.IsExBoss())
            field.AddBluesInExStageIfNeeded(JoinPlayer);

        // Indexes are given before the skip. With times 10, 20 and 30, an infection game queues
        // monster 1 at 20 and monster 2 at 30.
        field.BlueAppearInfos = new Queue<BlueAppearInfo>(PlanMonsters(map));
        return true;
    }

    /// <summary>In an infection game the host takes the first monster's turn.</summary>
    private IEnumerable<BlueAppearInfo> PlanMonsters(MapEntity map) => IngameService.GetBlueAppearTimes()
        .Index()
        .Skip(_isInfectionGame ? 1 : 0)
        .Select(turn => new BlueAppearInfo(map.CalcNextBlueEntity(turn.Index), turn.Item));
}
