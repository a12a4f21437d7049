/*
 * Settles ended rankings and opens the popup for those with something to tell. The season flow
 * walks the due rows in list order and stops after a team battle or the first popup, while the
 * medal flow looks at a single event. Both ask IsFinalAsync before paying, and a row without a
 * final answer is left unpaid for a later call. Init or InitDravikFive fills the popup, and Settle
 * marks the row as rewarded.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupSeasonRankResult
{
    /// <summary>Settles the ended seasons and five-player periods, up to the first that has something to announce.</summary>
    public static async Task ShowSeasonIfEnable(CancellationToken cancellationToken)
    {
        foreach (var row in PlayerDatas.List<PlayerEventEntity>().FindAll(IsDue))
        {
            if (!await IsFinalAsync(row, cancellationToken))
                continue;

            row.IsBlockedNormalAura = false;
            // A team battle is settled without rewards or a popup, and it still ends this pass.
            if (MasterDatas.GetEventOrNowEvent(row.EventId).IsTeamBattle)
            {
                Settle(row);
                return;
            }

            if (SettleAndAnnounce(row) is { } popup)
            {
                await popup.WaitForCloseAsync(cancellationToken);
                return;
            }
        }
    }

    public static async Task ShowGatherIfEnable(CancellationToken cancellationToken = default)
    {
        // Only the last ended event with a ranking is looked at, and only while its row exists and
        // is unpaid.
        if (MasterDatas.List<GatherEntity>().FindLast(row => row.ranking_id > 0 && IsOver(row.EndDate)) is not { } gather
            || PlayerDatas.List<PlayerEventEntity>().Get(gather.ranking_id) is not { HasRewarded: false } row)
            return;

        // The last medals may not have been sent.
        row.SetScore(Math.Max(row.GetScore(), gather.PlayerRow().Progress));
        // The higher number has been kept, so a score of 120 with a progress of 150 is now 150.
        // Leaving here matters because IsFinalAsync calls a score below 1 final without asking.
        if (row.GetScore() < 1)
            return;

        PlayerDatas.AddIfEnable(row);
        // The checks run from left to right: the popup opens only for a final place of at least 1,
        // and nothing is paid unless it has opened.
        if (!await IsFinalAsync(row, cancellationToken) || row.Rank < 1 || Open<PopupSeasonRankResult>() is not { } popup)
            return;

        popup.Init(gather, row.Rank, Settle(row, GatherService.GetRankingRewards(gather, row.Rank)));
        await popup.WaitForAnswerAsync("ShowSeasonRankRewardPopIfEnable");
    }

    /// <summary>
    /// Grand prix and medal rankings keep their rows in the same table, so they are excluded here
    /// and left to their own flows. The lower id bound is exclusive, the upper one inclusive.
    /// </summary>
    private static bool IsDue(PlayerEventEntity row) =>
        row is { HasRewarded: false, Score: > 0, EventId: > WembricData.OldTotalRankingId and <= WembricData.LastSeasonId }
        && row.EventId != WembricData.TotalRankingId
        && IsOver(EndOf(row.EventId))
        && !MasterDatas.List<RaceDetailEntity>().Exists(race => race.gp_event_id == row.EventId)
        && !MasterDatas.List<GatherEntity>().Exists(gather => gather.ranking_id == row.EventId);

    /// <summary>
    /// Five-player periods carry their own end date. Among the other events, a team battle ends
    /// with its CollectEndDate and the rest with their EndDate.
    /// </summary>
    private static string EndOf(int eventId) => EventGameService.GetRankingType(eventId) == RankingType.DravikFive
        ? DravikFiveService.GetDravikFiveRanking(eventId).EndDate
        : MasterDatas.GetEventOrNowEvent(eventId) is var season && season.IsTeamBattle ? season.CollectEndDate : season.EndDate;

    /// <summary>
    /// A ranked five-player row gets a popup but no rewards to pay. A ranked row whose title has a
    /// first reward is paid both rewards and announced. Any other row is settled silently, and the
    /// null result lets the season flow go on to the next row.
    /// </summary>
    private static PopupSeasonRankResult? SettleAndAnnounce(PlayerEventEntity row)
    {
        var isRanked = row is { Rank: > 0, Score: >= 1 };
        PopupSeasonRankResult? popup = null;
        if (isRanked && EventGameService.GetRankingType(row.EventId) == RankingType.DravikFive)
        {
            popup = Open<PopupSeasonRankResult>();
            popup?.InitDravikFive(DravikFiveService.GetDravikFiveRanking(row.EventId));
        }
        else if (isRanked && EventGameService.GetEventReward(row.EventId, row.GetRankTitle()) is { Type1: not RewardType.None } reward)
        {
            popup = Open<PopupSeasonRankResult>();
            popup?.Init(reward);
            Settle(row, (reward.Type1, [reward.Param1]), (reward.Type2, [reward.Param2]));
            return popup;
        }

        Settle(row);
        return popup;
    }
}
