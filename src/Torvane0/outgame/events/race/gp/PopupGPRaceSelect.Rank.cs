/*
 * Fills the hub's rank row and opens the full ranking. ShowRankAsync draws the stored row, fetches
 * the ranking, then saves and draws again. A best time above zero is the sign that the player has
 * a record; without one, both places show dashes.
 */
namespace Torvane0.Outgame.Popup;

// The player's place among the best times.
partial class PopupGPRaceSelect
{
    /// <summary>
    /// Looked up on each use, so a read after the fetch sees what is stored by then.
    /// </summary>
    private static PlayerEventEntity RankingRow => RaceService.GetPlayerData(SpecialEventType.RaceGP);

    private static double BestTime(PlayerEventEntity row) => RaceService.ConvertScoreToRapTime(row.GetScore());

    private static void OpenRanking()
    {
        // If the event ended while the hub was open, a bare event stands in for it, so the lookups
        // below still have one to read.
        var race = Events.FirstOrDefault() ?? new(SpecialEventType.RaceGP);
        var (detail, row) = (RaceService.GetRaceDetail(race.ParamId), RankingRow);
        Open<PopupGPRaceRanking>()?.Data.Value = new()
        {
            Title = "GPランキング",
            RankingId = detail.gp_event_id,
            Rank = row.Rank,
            ScoreDetail = ("ベストタイム" + (BestTime(row) is > 0 and var time ? $" {time:f2}秒" : " - 秒")).Yellow(),
            StartDateTime = race.StartDateTime,
            EndDateTime = race.EndDateTime,
            RewardGroupId = detail.rank_reward_group_id,
            ScoreDetailTitle = "ベストタイム",
        };
    }

    /// <summary>What is stored shows at once, and stays if the server does not answer.</summary>
    private async Task ShowRankAsync(int rankingId)
    {
        RefreshRank(RankingRow);
        var (result, _) = await EventGameService.FetchRankingAsync(rankingId, ct: Lifetime);
        // The popup may have closed during the fetch, and its labels must not be touched then.
        if (!this.IsAlive || !result.IsSuccess())
            return;

        PlayerDatas.SaveAsync<PlayerEventEntity>().Forget();
        RefreshRank(RankingRow);
    }

    private void RefreshRank(PlayerEventEntity row)
    {
        // The time decides for the rank as well: at 0 the rank shows a dash and the time is blank.
        var time = BestTime(row);
        _textCurrentRank.Text = time > 0 ? RankingKit.Place(row.Rank).Spaced().Yellow().Size(22) + "位".Yellow() : " - ";
        _textBestTime.Text = time > 0 ? $"{time:f2}".Spaced().Yellow().Size(22) + "秒".Yellow() : "";
    }
}
