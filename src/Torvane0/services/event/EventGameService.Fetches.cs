namespace Torvane0.Database.Service;

partial class EventGameService
{
    private const int PageSize = WembricData.ListMaxCount;

    /// <summary>Reads a standing into the player's row. The server never lowers the local score.</summary>
    public static async Task<(RankAPIResult Result, int Rank)> FetchRankingAsync(
        int eventId, string? playerId = "", CancellationToken ct = default)
    {
        await MainThread.Switch(ct);
        if (eventId < 1)
            return (RankAPIResult.InvalidEventID, 0);

        var row = KeptRowOf(eventId);
        var standing = await WembricClient.FetchRankingAsync(eventId, string.IsNullOrEmpty(playerId) ? PlayerId : playerId, ct);
        if (standing.Result.IsSuccess())
        {
            row.SetScore(Math.Max(row.GetScore(), standing.Score));
            (row.Rank, row.Pn) = (standing.Rank, standing.Pn);
            StoreToken(eventId, standing.Token);
        }
        return (standing.Result, standing.Rank);
    }

    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchRankingListTopAsync(
        int eventId, int limit, bool canGetPn, CancellationToken ct = default)
    {
        await MainThread.Switch(ct);
        if (eventId < 1)
            return (RankAPIResult.InvalidEventID, []);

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

        var first = Math.Max(1, standing.Rank - PageSize / 2);
        var (result, lines) = await WembricClient.FetchRankingListAsync(eventId, first, first + PageSize - 1, RankingMode.Self, ImageId);
        return (result, WithPlayerCount(lines, eventId));
    }

    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchTeamRankingListAsync(int eventId)
    {
        var (result, lines) = await WembricClient.FetchTeamRankingListAsync(eventId, PlayerId, RowOf(eventId).TeamId, 1, PageSize, -1);
        return (result, WithPlayerCount(lines, eventId));
    }

    private static List<RankingDto> WithPlayerCount(List<RankingDto> lines, int eventId)
    {
        var count = RowOf(eventId).Pn;
        return lines.ConvertAll(line => line with { Pn = count });
    }
}
