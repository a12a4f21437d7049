/*
 * Fills the race pages, covering the special event race, the GP race and plain lists of race
 * records and rewards. The two races take their ids from different services but keep their points
 * in the same PlayerRaceEntity table.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryRace(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("GPレース", SetCategoryGpRace);
        // Current() runs once for the number shown and again on each edit, so the edit goes to the
        // row found at that time.
        menu.AddInputItem("現在レースpt", Current().Score, score =>
        {
            Current().Score = score;
            Save<PlayerRaceEntity>();
            Notify(Done);
        });
        menu.AddCategoryItem("開始時間にする", page => ListStartTimes(page, RaceService.GetRaceEventEntities()));
        // A row with RaceId 3 and Score 120 reads "3: 120pt".
        menu.AddCategoryItem("レーススコア一覧", page => ListRecords<PlayerRaceEntity>(page, row => $"{row.RaceId}: {row.Score}pt"));
        menu.AddCategoryItem("リワードデータ一覧", page =>
            ListRecords<PlayerRaceRewardEntity>(page, row => $"{row.RaceId}-{row.RewardId}: 受取{row.IsReceived}"));

        static PlayerRaceEntity Current() => RaceService.GetPlayerData(RaceService.SpecialEventId(SpecialEventType.Race));
    }

    private static void SetCategoryGpRace(MWDebugMenuList menu)
    {
        // Both fields share this one row and write it back through Store, so points and tickets
        // are stored together.
        var record = RowOf<PlayerRaceEntity>(RaceGPService.SpecialEventId());
        menu.AddField("レースpt", () => record.Score, () => Store(record));
        menu.AddField("チケット", () => record.Ticket, () => Store(record));
    }

    /// <summary>
    /// Works for any player table: the caller supplies the text for a row, and the deletion entry
    /// covers the whole table, not a single row.
    /// </summary>
    private static void ListRecords<T>(MWDebugMenuList menu, Func<T, string> describe) where T : CommonPlayerEntity
    {
        menu.AddItemWithBack("全削除", Wipe<T>);
        PlayerDatas.List<T>().ForEach(row => menu.AddItem(describe(row)));
    }
}
