/*
 * Adds pages for the treasure tower and the weekday tower. The first unlocked treasure tower
 * counts as today's; edits and the schedule both start from it and do nothing when there is none.
 * The weekday tower has one player row per day of the week, and EditWeekday sends its changes
 * through a local Apply that saves and notifies. Both schedules name their floors through
 * FloorName.
 */
namespace Torvane0.Debugging;

// The two towers that change every day.
partial class Torvane0BaseDebugController
{
    private static TreasureTowerEntity? TodaysTreasureTower => MasterDatas.List<TreasureTowerEntity>().Find(MasterDatas.IsUnlock);

    protected static void SetCategoryTreasureTower(MWDebugMenuList menu)
    {
        menu.AddItem("[今日]全クリア", () => ChangeToday(row => row.CleardAt0 = row.CleardAt1 = row.CleardAt2 = (long)MWUtil.Time.GetNow()));
        menu.AddItem("[今日]全消し", () =>
            ChangeToday(row => row.CleardAt0 = row.CleardAt1 = row.CleardAt2 = row.ReceivedAt0 = row.ReceivedAt1 = row.ReceivedAt2 = 0));
        menu.AddCategoryItem("スケジュール", ListTreasureTowers);
    }

    protected void SetCategoryDailyTower(MWDebugMenuList menu)
    {
        menu.AddItemWithBack("全削除", Wipe<PlayerTowerDailyEntity>);
        foreach (var day in Enum.GetValues<DayOfWeek>())
        {
            // The page lambda keeps this row, so EditWeekday changes the same object that the
            // title was built from.
            var row = TowerService.GetPlayerTowerDaily(TowerService.GetTowerDailyId(day));
            var today = day == MWUtil.Time.GetNowDateTime().DayOfWeek ? "(本日)" : "";
            menu.AddCategoryItem($"{day.Jp()}{today} チケ:{row.DummyTicket} カケラ:{row.Piece}", page => EditWeekday(page, row));
        }
        menu.AddCategoryItem("スケジュール", ListDailyFloors);
    }

    private static void ChangeToday(Action<PlayerTreasureTowerEntity> change)
    {
        if (TodaysTreasureTower is not { } tower)
            return;
        // GetOrAdd creates the row if the player has none for today's tower, so it can be marked
        // cleared without having been played.
        change(PlayerDatas.GetOrAdd<PlayerTreasureTowerEntity>(tower.id));
        Save<PlayerTreasureTowerEntity>();
    }

    private static void ListTreasureTowers(MWDebugMenuList menu)
    {
        if (TodaysTreasureTower is not { } today
            || MasterDatas.List<TreasureTowerGroupEntity>().Find(group => Holds(group, today)) is not { } current)
            return;
        foreach (var tower in MasterDatas.List<TreasureTowerEntity>().Where(tower => Holds(current, tower)).OrderBy(tower => tower.id))
        {
            var period = MWUtil.Time.ConvertDateToString(tower.StartDate, tower.EndDate, TimeFormatType.YearMonthDayHourMinute);
            menu.AddCategoryItem($"{tower.id} {period}", page =>
            {
                foreach (var id in tower.detail_ids.IntArray())
                    page.AddItem(FloorName(MasterDatas.List<TreasureTowerDetailEntity>().Get(id).detail_id));
            });
        }

        static bool Holds(TreasureTowerGroupEntity group, TreasureTowerEntity tower) =>
            group.tower_start_id <= tower.id && tower.id <= group.tower_end_id;
    }

    private static void ListDailyFloors(MWDebugMenuList menu)
    {
        // Ids here are days counted from FirstDailyDay, so id 0 is that day and id 31 falls 31
        // days later. Comparing ids therefore drops past days and keeps today.
        var today = TowerService.GetCurrentTowerDailyDetailId();
        foreach (var day in MasterDatas.List<TowerDailyDetailEntity>().Where(day => day.id >= today))
            menu.AddItem($"{TowerService.FirstDailyDay.AddDays(day.id):yyyy MM/dd}: {FloorName(day.tower_detail_id)}");
    }

    private static string FloorName(int towerDetailId)
    {
        var floor = MasterDatas.List<TowerDetailEntity>().Get(towerDetailId);
        return $"{TowerService.GetTower(floor.TowerId).Name} {floor.Floor}F";
    }

    private void EditWeekday(MWDebugMenuList menu, PlayerTowerDailyEntity row)
    {
        menu.AddInputItem("チケット", row.DummyTicket, tickets => Apply(() => row.SetTicket(tickets)));
        menu.AddInputItem("ピース", row.Piece, pieces => Apply(() => row.Piece = pieces));
        // This one is a toggle: a set time becomes 0, and 0 becomes the current time. The two
        // resets below only go to 0.
        AddReset("最終クリア:", row.LastCleardAt, () => row.LastCleardAt = row.LastCleardAt > 0 ? 0 : (long)MWUtil.Time.GetNow());
        AddReset("最終報酬受取:", row.LastReceivedAt, () => row.LastReceivedAt = 0);
        AddReset("最終チケットリセット:", row.LastResetedTicketAt, () => row.LastResetedTicketAt = 0);

        void AddReset(string title, double seconds, Action reset) =>
            menu.AddItem($"{title}{MWUtil.Time.GetDateTime(seconds).ToDateString()} リセット", () => Apply(reset));

        void Apply(Action change)
        {
            change();
            Save<PlayerTowerDailyEntity>();
            Notify("反映しました");
        }
    }
}
