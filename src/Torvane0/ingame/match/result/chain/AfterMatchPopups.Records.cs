/*
 * Holds the steps about records and winning streaks: the grand prix record, the streak count with
 * its rewards, and the best weekday score. The streak step first shows the counts and then walks
 * through entity.StreakRewards, opening one coin popup at a time. Each of those popups may offer a
 * video that multiplies the reward.
 */
namespace Torvane0.Ingame.Result;

partial class AfterMatchPopups
{
    private async Task ShowPopNewRecord()
    {
        if (entity.IsWin && VorgelGameMode.RaceGP.IsNow() && RaceService.IsNewRecord())
            await Briefly(WaitUntilType.ShowPopNewRecord, done => Open<PopupGPRaceNewRecord>(done, popup => popup.AfterEvent += done));
    }

    private async Task ShowPopIfGotContinuousReward()
    {
        // Streaks are told only for online survival and Gati matches with a running streak.
        if (entity.ContinuousWinCount == 0 || ThisMatch.IsOfflineOnly || !(ThisMatch.IsSurvival || ThisMatch.IsGati))
            return;

        var permanent = IngameResultService.GetConsecutiveWinCount(IngameResultService.CurrentPermanentConsecutiveWinRewardId);
        var limited = IngameResultService.GetConsecutiveWinCount(IngameResultService.CurrentLimitedConsecutiveWinRewardId);
        // A streak of one is not worth a count popup, but the rewards below are still shown.
        if (permanent > 1 || limited > 1)
        {
            await UntilAnswered(done => Open<PopupConsecutiveWinsCount>(done, popup =>
            {
                popup.Init(permanent, limited);
                popup.NoEvent += done;
            }));
        }

        var rate = IngameResultService.GetConsecutiveWinsRewardRate();
        // Awaiting each popup keeps the rewards from stacking on top of each other.
        foreach (var step in entity.StreakRewards)
            await UntilAnswered(done => ShowPopIfGotContinuousReward(step, rate, done));
    }

    private static void ShowPopIfGotContinuousReward(ConsecutiveWinsStep step, int rate, Action onAfterCb)
    {
        var id = step.Detail.ConsecutiveWinsRewardId;
        var isPermanent = id == IngameResultService.CurrentPermanentConsecutiveWinRewardId;
        Open<PopupCoin>(onAfterCb, popup =>
        {
            var title = $"{(isPermanent ? "通常" : "期間限定")}{step.WinCount}連勝報酬獲得！";
            popup.Init(step.Detail.RewardType, step.Detail.RewardValue, false);
            popup.Title.Text = title;
            popup.OkEvent += onAfterCb;
            // At a rate of 1 a video would add nothing, so no button is offered.
            if (rate > 1)
                OfferToMultiply(popup, step.Detail, IngameResultService.GetConsecutiveWinCount(id), rate);
        });
    }

    private static void OfferToMultiply(PopupCoin popup, ConsecutiveWinsRewardDetailEntity reward, int winCount, int rate)
    {
        popup.ActivateAdBonusButtonMultiply(reward.RewardType, rate);
        popup.OnClickedAdBonusButton = () => AnaLogType.EVW_Battle_ConsecutiveWins.ShowRewardVideoAd(
            () =>
            {
                // Passes on rate - 1 while the popup shows the full product: a value of 100 at
                // rate 3 passes 2 and displays 300.
                IngameResultService.ApplyConsecutiveWinsReward(reward, winCount, rate - 1);
                // The popup may have closed during the video; the reward is applied before this
                // and does not depend on it.
                popup.IfAlive()?.Init(reward.RewardType, reward.RewardValue * rate, false);
                popup.IfAlive()?.DisableAdBonusButton();
            },
            null);
    }

    private async Task ShowPopUpdateWeekdayBestScore()
    {
        // A null count means that no best was beaten; otherwise it is the old best, shown before
        // the new one.
        if (entity.BeatenTreasureCount is { } best)
        {
            await Briefly(WaitUntilType.ShowPopUpdateWeekdayBestScore, done =>
                PopupCommon.Show("ベストスコア更新！".Yellow(), $"{best}個 → {entity.TreasureCount} 個", "", GlobalWord.OK, done));
        }
    }
}
