namespace Torvane0.Ingame;

partial class MainController
{
    private const int BattlesPerLog = 10;

    /// <summary>The post of this match's score. A place in the ranking fetched before it has ended is out of date.</summary>
    public Task ScorePost { get; private set; } = Task.CompletedTask;

    /// <summary>Adds a score to the player's season, then sends that, the total and the profile. Failures are ignored.</summary>
    public static async Task PostRankingScoreIfEnableAsync(PlayerEventEntity season, double score, CancellationToken cancellationToken)
    {
        if (ThisMatch.IsOfflineOnly || ThisMatch.IsFive || ThisMatch.Mode.IsSkipSendRanking())
            return;

        // A grand prix sends its best time again after every race, in case it was lost.
        var before = VorgelGameMode.RaceGP.IsNow() ? -1 : season.GetScore();
        AddToSeason(season, score);
        var start = MWUtil.Time.GetUtcNow();
        if ((await EventGameService.PostScoreAsync(season.EventId, season.GetScore(), before, true, cancellationToken)).IsSuccess())
        {
            var seconds = (int)(MWUtil.Time.GetUtcNow() - start);
            season.NetworkAvgSeconds = season.NetworkAvgSeconds < 1 ? seconds : (seconds + season.NetworkAvgSeconds) / 2;
        }

        await EventGameService.PostScoreTotalRankingIfEnableAsync(cancellationToken);
        await UploadRankedProfileAsync(season, cancellationToken);
    }

    // On a fast line the result shows at once; on a slow one it waits, or the player could leave before the score has.
    private Task PostResultAsync(CopiedBattleResultEntity result, CancellationToken token)
    {
        var season = EventGameService.PlayerEventEntityInOneGame;
        if (season.NetworkAvgSeconds > MasterDatas.GetParam("network_seconds_can_skip_await_post_ranking_score", 0))
            return PostRankingScoreIfEnableAsync(season, result.CalcScore(), token);

        ScorePost = PostRankingScoreIfEnableAsync(season, result.CalcScore(), CancellationToken.None);
        ScorePost.Forget();
        return Task.CompletedTask;
    }

    private static void AddToSeason(PlayerEventEntity season, double score)
    {
        if (VorgelGameMode.RaceGP.IsNow())
        {
            RaceService.BestRapTime = season.GetScore();
            season.SetScore(Math.Max(score, season.GetScore()));
        }
        else
        {
            season.AddScore(score);
        }

        season.BattleCount++;
        PlayerDatas.AddIfEnable(season);
        if (season.BattleCount % BattlesPerLog == 0)
            AnalyticsService.LogEvent($"{AnaLogType.SeasonBattleCount}_{season.BattleCount}");
    }

    private static Task UploadRankedProfileAsync(PlayerEventEntity season, CancellationToken token)
    {
        var player = PlayerDatas.PlayerEntity;
        var total = PlayerDatas.List<PlayerEventEntity>().Get(WembricData.TotalRankingId);
        var leaderId = AttackPartyService.CurrentPartyAttackBlueIds.FirstOrDefault(1);
        return WembricClient.UploadParamDataAsync(
            season.Rank, total.Rank, player.FixedRankingImageId, player.Exp, player.SkinId, leaderId, token);
    }
}
