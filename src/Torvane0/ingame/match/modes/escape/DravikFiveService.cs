namespace Torvane0.Database.Service;

/// <summary>The rewards and the ranking of the five-player escape.</summary>
public static class DravikFiveService
{
    public const int TeamSize = 5;

    /// <summary>How many make an escape full: a smaller group than five plays for all of its own. A lone player's is never full.</summary>
    public static int FullEscape =>
        VorgelGameMode.DravikFive.MaxHumanPlayers() is > 1 and < TeamSize and var group ? group : TeamSize;

    /// <summary>The result offers the video bonus.</summary>
    public static bool IsEnableVideoReward { get; set; }

    public static bool IsReceivedVideoReward { get; set; }

    public static DravikFiveLevelEntity GetDravikFiveLevel(int escaped, int rescued) => MasterDatas.List<DravikFiveLevelEntity>()
        .Find(row => row.EscapeSuccessCount == Math.Min(escaped, TeamSize) && row.RescueCount == Math.Min(rescued, TeamSize - 1))
        ?? new();

    public static DravikFiveRankingEntity GetDravikFiveRanking(int id) =>
        MasterDatas.List<DravikFiveRankingEntity>().Find(row => row.RankingId == id) ?? new();

    /// <summary>The band of a place among <paramref name="pn"/> ranked players.</summary>
    public static RankTypeDravikFive PlayerRank(int rank, int pn) => rank switch
    {
        _ when rank < 1 || rank > pn => RankTypeDravikFive.Normal,
        < 2000 => RankTypeDravikFive.Rainbow,
        < 5000 => RankTypeDravikFive.Gold,
        < 10000 => RankTypeDravikFive.Silver,
        _ => RankTypeDravikFive.Normal,
    };

    public static async Task SendScore(int seasonId, double score)
    {
        var season = PlayerDatas.GetOrAdd<PlayerEventEntity>(seasonId);
        var oldScore = season.Score;
        season.AddScore(score);
        season.BattleCount++;
        if (!(await EventGameService.PostScoreAsync(seasonId, season.Score, oldScore, isIngame: true)).IsSuccess())
            return;

        await EventGameService.FetchRankingAsync(seasonId);
        var profile = PlayerDatas.PlayerEntity;
        var totalRank = PlayerDatas.GetOrAdd<PlayerEventEntity>(WembricData.TotalRankingId).Rank;
        var leaderId = AttackPartyService.CurrentPartyAttackBlueIds.FirstOrDefault(1);
        await WembricClient.UploadParamDataAsync(
            season.Rank, totalRank, profile.FixedRankingImageId, profile.Exp, profile.SkinId, leaderId);
    }

    /// <summary>The way home from the result popups.</summary>
    public static void LeaveMatch()
    {
        if (DebugService.DravikFive.IsSkipFinalResultToHome)
            return;

        if (Multiplayer.IsConnected)
            Multiplayer.Disconnect();

        IngameCharaService.MarkInterstitialDue();
        SceneType.Outgame.Load();
    }
}
