/*
 * Sends registrations, scores, renames and standing queries to the score server and turns each
 * reply into a result. After any checks of their input, the public methods hand over to GetAsync
 * or PostAsync, which add the shared ids and pass the pending request to ReadReplyAsync. That
 * method maps the status and lets the parsed reply through only on success; Decipher then opens
 * its enciphered members. Score and rename calls send the token that an earlier success returned.
 */
namespace Torvane0.Net;

/// <summary>
/// The client of the score server. It keeps no state and never retries; the caller keeps the token that each success returns.
/// A failed request is a result, while a reply that cannot be read is an error of the task.
/// </summary>
public static partial class WembricClient
{
    private const int TimeOutSeconds = 20;

    /// <summary>What an unset token column held in early saves.</summary>
    public const string PlaceholderToken = "player_event_entity";

    /// <summary>
    /// Skipping does not stop the requests sent from GetAsync and PostAsync; it only cuts their
    /// time limit from 20 seconds to 1.
    /// </summary>
    public static int CountingForTimeOut => IsSkipping ? 1 : TimeOutSeconds;

    private static bool IsSkipping => DebugService.Network.IsSkipConnectRanking;

    public static async Task<(RankAPIResult Result, string Token)> PostRegisterRanking(
        int eventId, string userId, string imageId, string name, string deviceId, CancellationToken cancellation = default)
    {
        await DebugWaitAsync(cancellation);
        // The hyphen is the separator between name and image id, so it must not survive in the
        // name: "A-b_c" with id "12" is sent as "Abc-12".
        var cleanName = string.Concat(name.Where(c => c is not ('-' or '_' or '\r' or '\n')));
        return await PostAsync(WembricData.ApiRankRegist, eventId, userId, new("name", $"{cleanName}-{imageId}"), new("rfid", deviceId));
    }

    public static async Task<(RankAPIResult Result, string Token)> PostScoreAsync(
        int eventId, string userId, string token, double score, CancellationToken cancellation = default)
    {
        if (ApplicationExtension.IsEditor && token == PlaceholderToken)
        {
            return (RankAPIResult.InvalidToken, "");
        }

        if (eventId < 1)
        {
            return (RankAPIResult.InvalidEventID, "");
        }

        // Token and score are enciphered as one text, which ties them together: token "abc" with
        // score 1500 gives "abc,1500" before encryption.
        var proof = ServerCipher.Encrypt($"{token},{score}");
        return await PostAsync(WembricData.ApiRankSendScore, eventId, userId, new("mwtn", token), new("mws", proof));
    }

    public static async Task<(RankAPIResult Result, string Token)> PostRenameAsync(
        int eventId, string userId, string imageId, string token, string name, CancellationToken cancellation = default)
    {
        if (eventId < 1)
        {
            return (RankAPIResult.InvalidEventID, "");
        }

        await DebugWaitAsync(cancellation);
        return await PostAsync(WembricData.ApiRankRename, eventId, userId, new("name", $"{name}-{imageId}"), new("mwtn", token));
    }

    /// <summary>The player's own standing. <c>Pn</c> is the number of ranked players.</summary>
    public static async Task<(RankAPIResult Result, int Rank, long Score, int Pn, string Token)> FetchRankingAsync(
        int eventId, string userId, CancellationToken cancellation = default)
    {
        if (eventId < 1)
        {
            return (RankAPIResult.InvalidEventID, 0, 0, 0, "");
        }

        await DebugWaitAsync(cancellation);
        var (result, reply) = await GetAsync(WembricData.ApiRankGetRankWithOptions, eventId, $"uid={Uri.EscapeDataString(userId)}");
        if (reply is null)
        {
            return (result, 0, 0, 0, "");
        }

        // The count arrives enciphered, as text; if that text is no whole number, the count is 0
        // and the call still succeeds.
        int.TryParse(Decipher(reply["pn"]), out var participants);
        return (result, (int)reply["rank"].Get<long>(), reply["score"].Get<long>(), participants, Decipher(reply["mwtn"]));
    }

    /// <summary>
    /// Saturating keeps an oversized code from wrapping round to a valid one: 4294967296 would wrap
    /// to 0, which is Success, but here becomes 2147483647 and ends as UnknownStatusCodeError.
    /// </summary>
    public static int GetStatusCode(JsonNode reply) => int.CreateSaturating(reply["sc"].Get<long>());

    private static Task<(RankAPIResult Result, JsonNode? Reply)> GetAsync(string path, int eventId, string query)
    {
        var url = $"{WembricData.ApiRootPath}{path}?mwid={WembricData.WembricId}&evid={eventId}&{query}";
        // The query is inserted as it stands, so callers must escape their values first, as
        // FetchRankingAsync does with the user id.
        return ReadReplyAsync(NetworkClient.Get<string>(url, CancellationToken.None, CountingForTimeOut));
    }

    private static async Task<(RankAPIResult Result, string Token)> PostAsync(
        string path, int eventId, string userId, params KeyValuePair<string, string>[] fields)
    {
        KeyValuePair<string, string>[] form =
            [new("mwid", $"{WembricData.WembricId}"), new("evid", $"{eventId}"), new("uid", userId), .. fields];
        var request = NetworkClient.Post<string>(WembricData.ApiRootPath + path, form, CancellationToken.None, CountingForTimeOut);
        var (result, reply) = await ReadReplyAsync(request);
        // Any result but Success comes with an empty token, so check the result before replacing a
        // stored token.
        return (result, reply is null ? "" : Decipher(reply["mwtn"]));
    }

    /// <summary>The reply is given only with a success.</summary>
    private static async Task<(RankAPIResult Result, JsonNode? Reply)> ReadReplyAsync(Task<string> request)
    {
        string text;
        // Only the wait for the request is covered, so a timeout or a lost connection becomes a
        // result. Parsing stays outside, which lets a malformed reply or a missing status throw.
        try
        {
            text = await request;
        }
        catch (Exception)
        {
            return (RankAPIResult.NetworkClientException, null);
        }

        var reply = JsonNode.Parse(text);
        var status = (RankAPIStatusCode)GetStatusCode(reply);
        return (status.ToRankAPIResult(), status.IsSuccess() ? reply : null);
    }

    /// <summary>
    /// The node must hold a string of valid Base64; an absent member throws here.
    /// </summary>
    private static string Decipher(JsonNode value) => ServerCipher.Decrypt(value.Get<string>());

    internal static async Task DebugWaitAsync(CancellationToken cancellation)
    {
        // Zero or less means no wait; 1500 waits 1.5 seconds.
        if (DebugService.Network.WaitMilliSecondsForConnectRanking is >= 1 and var milliseconds)
        {
            await Wait.Seconds(milliseconds / 1000.0, cancellation);
        }
    }
}
