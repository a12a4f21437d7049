/*
 * Debug page for the blue flag event: flag count, team scores, fixed reward ranks and the app
 * clock. Flag changes are stored in the player's event row, while scores and ranks are overrides
 * in DebugService. The clock entries go from a list of battles to the dates of one battle, and
 * each date asks for confirmation before the time moves.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private const int MostListedTeamBattles = 100;

    /// <summary>
    /// Looks up the current event again at every read, so the row always belongs to the event that
    /// counts at that moment.
    /// </summary>
    private static PlayerEventEntity FlagRecord => RowOf<PlayerEventEntity>(EventGameService.GetEventConsideredCollectEndDate().id);

    private void SetCategoryEventBlueFlag(MWDebugMenuList menu)
    {
        menu.AddInputItem("青旗所持数/進行度", FlagRecord.BlueFlagCount, flags =>
        {
            // Read once into a local, so that all the changes and the store work on the same row.
            var record = FlagRecord;
            // Assigns from right to left: entering 50 sets the flag count and the progress to 50
            // and then passes 50 to SetScore.
            record.SetScore(record.FlagProgress = record.BlueFlagCount = flags);
            Store(record);
        });
        menu.AddField("インゲーム獲得青旗数ボーナス", () => DebugService.FlagBonus);
        menu.AddSwitch("マッチング時チーム参加状況チェックスキップ", () => DebugService.IsValidateSkipTeamJoinedInHomeToMatching);
        menu.AddCategoryItem("Wembric取得のチームスコアを強制書き換え", page =>
        {
            page.AddSwitch("Wembric取得のチームスコアを強制書き換え", () => DebugService.IsDebugTeamScore);
            page.AddField("マイチームスコア", () => DebugService.MyTeamScore);
            page.AddField("他チームスコア", () => DebugService.OtherTeamScore);
        });
        menu.AddCategoryItem("青旗イベント日時にアプリ内時刻を変更", page =>
        {
            // Highest ids first, cut off at MostListedTeamBattles to keep the page short.
            foreach (var battle in TeamBattles.OrderByDescending(battle => battle.id).Take(MostListedTeamBattles))
                page.AddCategoryItem($"eventId:{battle.id}　{battle.StartDate}　開催", dates => ListBattleDates(dates, battle));
        });
        menu.AddField("報酬獲得時のチーム順位を固定", () => DebugService.ForcedRewardedTeamRank);
        menu.AddField("報酬獲得時の個人順位を固定", () => DebugService.ForcedRewardedPersonalRank);
        menu.AddCategoryItem("報酬獲得時の役職を固定", page =>
        {
            foreach (var job in new[] { TeamJob.God, TeamJob.Expert, TeamJob.Stronger })
                page.AddItem(job.Name(), Saying($"{job.Name()} に設定しました", () => DebugService.ForcedRewardedTeamJob = job));
            // Normal stands for no fixed job, which is why it is not offered in the loop above.
            page.AddItem("なし", Saying("設定を解除しました", () => DebugService.ForcedRewardedTeamJob = TeamJob.Normal));
        });
    }

    /// <summary>
    /// Lists the turning points of one battle, then the general clock page for finer steps.
    /// </summary>
    private void ListBattleDates(MWDebugMenuList menu, EventEntity battle)
    {
        AddUpdateManualTimeSubMenuItem(menu, "イベント開始", battle.StartDate);
        AddUpdateManualTimeSubMenuItem(menu, "集計期間突入", battle.EndDate);
        AddUpdateManualTimeSubMenuItem(menu, "集計期間終了", battle.CollectEndDate);
        AddUpdateManualTimeSubMenuItem(menu, "青旗ガチャ終了", battle.GachaEndDate);
        menu.AddCategoryItem("アプリ時刻調整", SetCategoryAppDateTime);
    }

    /// <summary>
    /// The date stays text until the user confirms, so a missing one is still listed and shows up
    /// in the title.
    /// </summary>
    private void AddUpdateManualTimeSubMenuItem(MWDebugMenuList menu, string title, string dateTimeText) =>
        menu.AddItem($"{title}：{dateTimeText}　1分前に変更", () =>
            Confirm($"{title.Green()}\n\n{dateTimeText.Red()}\n\nの1分前にアプリ内時刻を変更しますか？", () =>
            {
                // Goes to one minute before the moment, so that the change itself can be watched:
                // 15:00 gives 14:59. A text that is no date leaves the clock alone and shows a
                // message.
                if (MWUtil.Time.TryParse(dateTimeText, out var moment))
                    MWUtil.Time.UpdateManualTime(moment.AddMinutes(-1));
                else
                    Notify("日時が設定されていません");
            }));
}
