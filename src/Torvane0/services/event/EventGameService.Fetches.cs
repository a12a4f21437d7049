/*
 * Reads rankings from the server and merges the standing it returns into the locally kept event
 * row. FetchStandingAsync does that merge for FetchRankingAsync, and through it for the score sync
 * and the page round the player. The list methods take the number of players from that same row,
 * so their lines carry the count of the last standing stored.
 */
namespace Torvane0.Database.Service;

partial class EventGameService
{
    private const int PageSize = WembricData.ListMaxCount;

    /// <summary>Reads a standing into the player's row. The server never lowers the local score.</summary>
    public static async Task<(RankAPIResult Result, int Rank)> FetchRankingAsync(
        int eventId, string? playerId = "", CancellationToken ct = default)
    {
        var (result, rank, _) = await FetchStandingAsync(eventId, playerId, ct);
        return (result, rank);
    }

    /// <summary>
    /// Reads the player's place, once the server has his whole score: a post may have been lost. False without an answer.
    /// </summary>
    public static async Task<bool> SyncRankingAsync(int eventId, CancellationToken ct = default)
    {
        var (result, _, sentScore) = await FetchStandingAsync(eventId, "", ct);
        // The fetch has already raised the local score to at least the server's, so a lead of one
        // point or more means that a post is missing. With 1500 here and 1200 there the score is
        // posted; with 1200.5 here it is not. After a post the standing is read again, because the
        // rank may have moved.
        var score = RowOf(eventId).GetScore();
        if (!result.IsSuccess() || score < sentScore + 1)
            return result.IsSuccess();

        // A server that refuses so late a score has answered too.
        return await PostRankingScoreAsync(eventId, score, ct) != RankAPIResult.NetworkClientException
            && (await FetchRankingAsync(eventId, "", ct)).Result.IsSuccess();
    }

    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchRankingListTopAsync(
        int eventId, int limit, bool canGetPn, CancellationToken ct = default)
    {
        await MainThread.Switch(ct);
        if (eventId < 1)
            return (RankAPIResult.InvalidEventID, []);

        // Ranks count from 1, and a limit below 1 asks for a full page.
        var (result, lines) = await WembricClient.FetchRankingListAsync(
            eventId, 1, limit < 1 ? PageSize : limit, RankingMode.Top, ImageId, ct);
        return (result, canGetPn ? WithPlayerCount(lines, eventId) : lines);
    }

    /// <summary>The page round the player's own rank.</summary>
    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchRankingListSelfAsync(
        int eventId, CancellationToken ct = default)
    {
        var standing = await FetchRankingAsync(eventId, "", ct);
        ct.ThrowIfCancellationRequested();
        if (!standing.Result.IsSuccess())
            return (standing.Result, []);

        // Puts the player near the middle of the page, but never starts above rank 1. If PageSize
        // were 50, rank 60 would give ranks 35 to 84, and rank 10 would give 1 to 50.
        var first = Math.Max(1, standing.Rank - PageSize / 2);
        var (result, lines) = await WembricClient.FetchRankingListAsync(eventId, first, first + PageSize - 1, RankingMode.Self, ImageId);
        return (result, WithPlayerCount(lines, eventId));
    }

    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchTeamRankingListAsync(int eventId)
    {
        var (result, lines) = await WembricClient.FetchTeamRankingListAsync(eventId, PlayerId, RowOf(eventId).TeamId, 1, PageSize, -1);
        return (result, WithPlayerCount(lines, eventId));
    }

    /// <summary>
    /// An empty or null playerId means the player himself. A failed request leaves the row as it
    /// was.
    /// </summary>
    private static async Task<(RankAPIResult Result, int Rank, long Score)> FetchStandingAsync(
        int eventId, string? playerId, CancellationToken ct)
    {
        await MainThread.Switch(ct);
        if (eventId < 1)
            return (RankAPIResult.InvalidEventID, 0, 0);

        var row = KeptRowOf(eventId);
        var standing = await WembricClient.FetchRankingAsync(eventId, string.IsNullOrEmpty(playerId) ? PlayerId : playerId, ct);
        if (standing.Result.IsSuccess())
        {
            // The higher score wins, so a local score that has not reached the server survives the
            // fetch. Rank and player count are the server's to decide and are overwritten.
            row.SetScore(Math.Max(row.GetScore(), standing.Score));
            (row.Rank, row.Pn) = (standing.Rank, standing.Pn);
            // Comes last because StoreToken also saves the event rows, and with them the score,
            // rank and count set above.
            StoreToken(eventId, standing.Token);
        }
        return (standing.Result, standing.Rank, standing.Score);
    }

    /// <summary>
    /// Each line is copied with the same count, taken from the player's row and not from the list's
    /// answer.
    /// </summary>
    private static List<RankingDto> WithPlayerCount(List<RankingDto> lines, int eventId)
    {
        var count = RowOf(eventId).Pn;
        return lines.ConvertAll(line => line with { Pn = count });
    }
}
