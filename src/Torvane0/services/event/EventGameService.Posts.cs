namespace Torvane0.Database.Service;

partial class EventGameService
{
    private const double MaxPlausibleScore = 10_000_000;
    private const float ScoreTolerance = 0.01f;
    private const string UnansweredKey = "UnansweredRankings";

    /// <summary>The rankings that may lack a score, since a post had no answer.</summary>
    private static int[] UnansweredIds => Array.FindAll(Preferences.GetString(UnansweredKey).IntArray(), id => id > 0);

    public static bool IsSameScore(double score, double other) => Math.Abs(score - other) < ScoreTolerance;

    /// <summary>The entry point of every score post: it sends only what the ranking should get.</summary>
    public static async Task<RankAPIResult> PostScoreAsync(
        int eventId, double score, double oldScore, bool isIngame, CancellationToken ct = default)
    {
        if (eventId < 1)
            return RankAPIResult.InvalidEventID;
        if (score < 1)
            return RankAPIResult.InvalidParamZeroScore;
        if (eventId != WembricData.TotalRankingId && IsSameScore(score, oldScore))
            return RankAPIResult.InvalidParamSameScore;

        await WembricClient.DebugWaitAsync(ct);
        var mode = IngameService.CurrentGameMode;
        if (isIngame && score < oldScore && mode != VorgelGameMode.RaceGP)
            return RankAPIResult.InvalidParamScoreSmallerThanOldOne;
        if (isIngame && mode.IsSkipSendRanking())
            return RankAPIResult.Success;
        return await PostRankingScoreAsync(eventId, score, ct);
    }

    /// <summary>Posts without any check. A stored token may be stale, so a failure with one is tried once more.</summary>
    public static async Task<RankAPIResult> PostRankingScoreAsync(int eventId, double score, CancellationToken ct = default)
    {
        // The game may be closed before the answer comes.
        NoteAnswer(eventId, hasCome: false);
        var hasStoredToken = IsValidWemrbicToken(RowOf(eventId).WembricTokenUUIDv4);
        var result = await RegisterAndSendAsync(eventId, score, canUseCache: true, ct);
        if (!result.IsSuccess() && hasStoredToken)
            result = await RegisterAndSendAsync(eventId, score, canUseCache: false, ct);
        if (result == RankAPIResult.NetworkClientException)
            Preferences.Save();
        else
            NoteAnswer(eventId, hasCome: true);
        return result;
    }

    /// <summary>Sends the scores again whose posts had no answer.</summary>
    public static async Task PostMissedScoresAsync(CancellationToken ct = default)
    {
        foreach (var eventId in UnansweredIds)
            NoteAnswer(eventId, await SyncRankingAsync(eventId, ct));
    }

    /// <summary>Recomputes the sum of all seasons after a match, and posts it.</summary>
    public static async Task<RankAPIResult> PostScoreTotalRankingIfEnableAsync(CancellationToken ct = default)
    {
        await MainThread.Switch(ct);
        if (!IngameService.CurrentGameMode.IsInTotal())
            return RankAPIResult.Success;

        var total = CalcTotalSeasonScore();
        var row = KeptRowOf(WembricData.TotalRankingId);
        row.SetScore(total);
        row.SetBattleCountIfEnable(PlayerDatas.PlayerEntity.BattleJoinCount);
        row.SetBattleCountIfEnable(PlayerDatas.AnalyticsEntity.TotalMatchCount());
        return await PostScoreAsync(WembricData.TotalRankingId, total, total, isIngame: true, ct);
    }

    /// <summary>Medal events, grand prix races and dungeons score on scales of their own and are left out.</summary>
    public static double CalcTotalSeasonScore()
    {
        HashSet<int> excluded =
        [
            .. MasterDatas.List<GatherEntity>().Select(gather => gather.ranking_id),
            .. MasterDatas.List<RaceDetailEntity>().Select(race => race.gp_event_id),
            .. MasterDatas.List<AttackDungeonEntity>().Select(dungeon => dungeon.ranking_id),
        ];
        return PlayerDatas.List<PlayerEventEntity>()
            .Where(row => row.EventId is > 0 and <= WembricData.LastSeasonId)
            .Where(row => !IsTotalRanking(row.EventId) && !excluded.Contains(row.EventId))
            .Where(row => row.GetScore() is >= 0 and <= MaxPlausibleScore)
            .GroupBy(row => row.EventId)
            .Sum(rows => rows.Max(row => row.GetScore()));
    }

    private static void NoteAnswer(int eventId, bool hasCome) => Preferences.SetString(
        UnansweredKey, string.Join(',', hasCome ? UnansweredIds.Except([eventId]) : UnansweredIds.Union([eventId])));

    private static async Task<RankAPIResult> RegisterAndSendAsync(int eventId, double score, bool canUseCache, CancellationToken ct)
    {
        var registration = await RegisterRankingIfNeedAsync(eventId, canUseCache, ct);
        ct.ThrowIfCancellationRequested();
        if (!registration.IsSuccess())
            return registration;

        var (result, token) = await WembricClient.PostScoreAsync(eventId, PlayerId, RowOf(eventId).WembricTokenUUIDv4, score, ct);
        if (result.IsSuccess())
            StoreToken(eventId, token);
        ct.ThrowIfCancellationRequested();
        return result;
    }
}
