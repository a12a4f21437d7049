/*
 * Registers the player with an event's ranking and keeps the token that the server hands out in
 * the event row. RegisterRankingIfNeedAsync is the gate that score posts and renames pass first:
 * it accepts a stored token, or registers, or fetches the token of a player already known.
 * Requests then read the token back from the row, so registration has to finish before they are
 * sent.
 */
namespace Torvane0.Database.Service;

partial class EventGameService
{
    /// <summary>
    /// Too short to pass IsValidWemrbicToken, so a row that holds it is registered again on the
    /// next request.
    /// </summary>
    public const string EmptyToken = "0";

    private static string PlayerId => GetEventPlayerId(isNewPlayerId: true);
    private static string ImageId => PlayerDatas.PlayerEntity.FixedRankingImageId;

    public static string GetEventPlayerId(bool isNewPlayerId) =>
        isNewPlayerId ? PlayerDatas.PlayerEntity.NewPlayerId : PlayerDatas.PlayerEntity.OldPlayerId;

    /// <summary>
    /// Tests only the form, not whether the server still accepts the token: null, "0" and the
    /// client's placeholder fail, and any other text of four or more characters passes.
    /// </summary>
    public static bool IsValidWemrbicToken(string? token) => token is { Length: > 3 } and not WembricClient.PlaceholderToken;

    public static async Task<RankAPIResult> PostRegisterRankingAsync(int eventId, bool isNewPlayerId, CancellationToken ct = default)
    {
        if (eventId < 1)
            return RankAPIResult.InvalidEventID;

        var deviceId = await AdService.FetchDeviceAdId(ct);
        ct.ThrowIfCancellationRequested();
        var (result, token) = await WembricClient.PostRegisterRanking(
            eventId, GetEventPlayerId(isNewPlayerId), ImageId, PlayerDatas.PlayerEntity.PlayerName, deviceId, ct);
        if (result.IsSuccess())
            StoreToken(eventId, token);
        return result;
    }

    /// <summary>A player whom the server already knows counts as registered, and is given the server's token.</summary>
    public static async Task<RankAPIResult> RegisterRankingIfNeedAsync(int eventId, bool canUseCache, CancellationToken ct = default)
    {
        if (eventId < 1)
            return RankAPIResult.InvalidEventID;
        // "Probably", since a stored token is taken without asking the server.
        // PostRankingScoreAsync passes canUseCache false on its second try, which skips this
        // shortcut and replaces a stale token.
        if (canUseCache && IsValidWemrbicToken(RowOf(eventId).WembricTokenUUIDv4))
            return RankAPIResult.ProbablyAlreadyRegistered;

        var result = await PostRegisterRankingAsync(eventId, isNewPlayerId: true, ct);
        ct.ThrowIfCancellationRequested();
        if (result != RankAPIResult.AlreadyRegistered)
            return result;

        // Called for its side effect: this answer from the server brings no usable registration,
        // but a successful fetch stores the player's token along with the standing.
        await FetchRankingAsync(eventId, PlayerId, ct);
        ct.ThrowIfCancellationRequested();
        return RankAPIResult.Success;
    }

    /// <summary>A failed rename clears the token, so the next request registers again.</summary>
    public static async Task<RankAPIResult> PostRenameAsync(int eventId, string name, CancellationToken ct = default)
    {
        var registration = await RegisterRankingIfNeedAsync(eventId, canUseCache: true, ct);
        ct.ThrowIfCancellationRequested();
        if (!registration.IsSuccess())
            return registration;

        var (result, token) = await WembricClient.PostRenameAsync(eventId, PlayerId, ImageId, RowOf(eventId).WembricTokenUUIDv4, name, ct);
        StoreToken(eventId, token);
        return result;
    }

    /// <summary>
    /// The save covers all event rows and is not awaited, so callers make their other changes to
    /// the row first.
    /// </summary>
    private static void StoreToken(int eventId, string token)
    {
        KeptRowOf(eventId).WembricTokenUUIDv4 = token;
        PlayerDatas.SaveAsync<PlayerEventEntity>().Forget();
    }
}
