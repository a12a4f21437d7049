/*
 * Fills the run game page: coins, tickets, best scores and cleared maps of the first unlocked run,
 * plus a direct jump to a map. AddCourses splits scores and clears into normal and hard, and
 * GenerateRunMaps pairs each map with its player row. The list methods then edit those rows in
 * place and store them.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryRun(MWDebugMenuList menu)
    {
        if (MasterDatas.FirstUnlocked<RunEntity>() is { } runEntity)
            AddRunRecords(menu, runEntity);
        RunGameDebugController.AddSwitches(menu);
        menu.AddCategoryItem("RunMapファイルId直指定遷移", page =>
        {
            page.AddField("ID", () => DebugService.Run.ForcedMapId);
            page.AddItem("移動", () =>
            {
                // The run service is set up before its scene loads.
                RunGameService.Init();
                SceneType.Run.Load();
            });
        });
    }

    private static void AddRunRecords(MWDebugMenuList menu, RunEntity runEntity)
    {
        // One row serves both the coin and the ticket field, so each store writes the latest
        // values of both.
        var record = RowOf<PlayerRunEntity>(runEntity.id);
        menu.AddField("コイン", () => record.Coin, () => Store(record));
        menu.AddField("チケット", () => record.Ticket, () => Store(record));
        menu.AddCategoryItem("スコア", page =>
        {
            AddCourses(page, runEntity, ListBestScores);
            page.AddSwitch("無敵", () => DebugService.Run.IsInvincible);
        });
        menu.AddCategoryItem("クリア状況", page =>
        {
            page.AddItem("全削除", Wipe<PlayerRunMapEntity>);
            AddCourses(page, runEntity, ListClears);
        });
        menu.AddItem("ショップ履歴削除", Wipe<PlayerRunShopDetailEntity>);
    }

    /// <summary>
    /// The caller's fill decides what a course page shows. The maps are generated inside the page
    /// callbacks, not when the two entries are added.
    /// </summary>
    private static void AddCourses(MWDebugMenuList menu, RunEntity runEntity, Action<MWDebugMenuList, List<RunStage>> fill)
    {
        menu.AddCategoryItem("ノーマル", page => fill(page, GenerateRunMaps(runEntity, RunSelectMode.Normal)));
        menu.AddCategoryItem("ハード", page => fill(page, GenerateRunMaps(runEntity, RunSelectMode.Hard)));
    }

    /// <summary>
    /// Index 3 with map id 7 gives "3: RunMap_007", and a map without Data gives "3: RunMap_". The
    /// player row is found by run id, index and mode, so the same index in normal and hard has
    /// separate records.
    /// </summary>
    private static List<RunStage> GenerateRunMaps(RunEntity runEntity, RunSelectMode mode) =>
    [
        .. RunGameService.GenerateDatas(runEntity, mode).SelectMany(row => row.Datas).Select(map =>
            new RunStage($"{map.Index}: RunMap_{map.Data?.map_id:000}", RowOf<PlayerRunMapEntity>(runEntity.id, map.Index, (int)map.Mode))),
    ];

    private static void ListBestScores(MWDebugMenuList menu, List<RunStage> mapRows)
    {
        foreach (var (title, record) in mapRows)
            menu.AddField(title, () => record.BestScore, () => Store(record));
    }

    private static void ListClears(MWDebugMenuList menu, List<RunStage> mapRows)
    {
        // The toggles below take their state when they are added, so after clearing all maps the
        // list is emptied and built again to show them as on.
        menu.AddItem("全GOAL", () =>
        {
            AllClear(mapRows);
            menu.ClearScroll();
            ListClears(menu, mapRows);
        });
        foreach (var (title, record) in mapRows)
        {
            // The flag is stored as a number: anything above 0 shows as cleared, and the toggle
            // writes 1 or 0.
            menu.AddToggleItem(title, record.HasCleardInt > 0, isOn =>
            {
                record.HasCleardInt = isOn ? 1 : 0;
                Store(record);
            });
        }
    }

    private static void AllClear(List<RunStage> mapRows)
    {
        foreach (var (_, record) in mapRows)
        {
            record.HasCleardInt = 1;
            // Each row is offered to the table before the single save after the loop, which then
            // covers all of them.
            PlayerDatas.AddIfEnable(record);
        }
        Save<PlayerRunMapEntity>();
    }

    private readonly record struct RunStage(string Title, PlayerRunMapEntity Record);
}
