/*
 * Fills the winning streak page: four editable streaks, for Survival and Gati in a permanent and a
 * limited form, and two entries that mark the streak rewards as unreceived or received. Both of
 * those ask for confirmation, as they go through the whole reward table.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    /// <summary>
    /// Also limits the time attack streak on the DravikFive page, so a change here reaches both.
    /// </summary>
    private const int LongestStreak = 999;

    private void SetCategoryConsecutiveWins(MWDebugMenuList menu)
    {
        AddStreak(menu, "サバイバル: 通常連勝回数", ConsecutiveWinGameMode.Survival, isPermanent: true);
        AddStreak(menu, "サバイバル: 期間限定連勝回数", ConsecutiveWinGameMode.Survival, isPermanent: false);
        AddStreak(menu, "ガチ: 通常連勝回数", ConsecutiveWinGameMode.Gati, isPermanent: true);
        AddStreak(menu, "ガチ: 期間限定連勝回数", ConsecutiveWinGameMode.Gati, isPermanent: false);
        menu.AddItem("受け取り済み連勝報酬履歴ALLリセット", () => Confirm("受け取り済み連勝報酬履歴をリセットしますか", () =>
            ChangeAll<PlayerConsecutiveWinsRewardEntity>(row => row.LastReceivedWinCount = 0)));
        menu.AddItem("連勝報酬全て受け取り済みに更新", () => Confirm("連勝報酬全て受け取り済みに更新しますか", () =>
            ChangeAll<PlayerConsecutiveWinsRewardEntity>(MarkStreakRewardsReceived)));
    }

    private static void AddStreak(MWDebugMenuList menu, string title, ConsecutiveWinGameMode mode, bool isPermanent)
    {
        // The id is settled when the page is built, so the value shown and the edits belong to the
        // same reward.
        var id = IngameResultService.GetCurrentConsecutiveWinsRewardId(mode, isPermanent);
        menu.AddEditableItem(title, IngameResultService.GetConsecutiveWinCount(id), 1, 0, LongestStreak,
            wins => IngameResultService.SetConsecutiveWinCount(id, wins));
    }

    private static void MarkStreakRewardsReceived(PlayerConsecutiveWinsRewardEntity row)
    {
        // The last match in list order is taken, not the highest count, and repeating rewards are
        // skipped: with 5, 10 and a repeating 20 the row gets 10.
        var last = MasterDatas.List<ConsecutiveWinsRewardDetailEntity>()
            .FindLast(detail => detail.ConsecutiveWinsRewardId == row.ConsecutiveWinsRewardId && !detail.IsRepeat);
        // Without a matching reward the row keeps its count.
        row.LastReceivedWinCount = last?.WinCount ?? row.LastReceivedWinCount;
    }
}
