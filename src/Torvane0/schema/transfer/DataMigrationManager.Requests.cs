/*
 * Talks to the transfer service and turns its replies into MigrationResult values. Queries go
 * through AskAsync, which parses the JSON and hands it to a judge given by each request; Post
 * returns the reply as plain text. Both end in SendAsync, which sets the time limit and maps HTTP
 * failures and timeouts to results. A redeem asks for the id, the validity and the expiry before
 * RequestUpdateMigrationCount spends the code.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace Torvane0.Database;

partial class DataMigrationManager
{
    private const int UserIdLength = 8;

    /// <summary>Registers this account with the service, whose whole reply is the new code.</summary>
    public async Task<(MigrationResult Result, string Code)> RequestGenerateMigrationId()
    {
        // The id is put in the row before the request goes out, so a retry after a failed request
        // registers the same id again.
        if (IsDefaultValue(Row.UserId))
        {
            Row.UserId = StringUtil.GenerateDeprecatedUniqueID(UserIdLength);
            SaveRow();
        }

        var (result, code) = await Post(DataMigrationData.ApiUrl + DataMigrationData.PostRequestId, Body(
            ("userId", Row.UserId),
            ("appId", DataMigrationData.AppId),
            ("appdata", ""),
            ("platformId", DataMigrationData.PlatformId),
            ("del", "false")));
        // The code later names the stored object, so a successful reply that is no plain name
        // becomes ErrorAPI with an empty code. On a failed request the second value is the error's
        // text, so check the result before using it.
        return result.IsSuccess() && !AwsAPIClient.IsPlainName(code) ? (MigrationResult.ErrorAPI, "") : (result, code);
    }

    /// <summary>The code's expiry in game-clock seconds, which is given with <c>ErrorExpired</c> too.</summary>
    public async Task<(MigrationResult Result, long Expiry)> RequestGetExpirationTime(string migId)
    {
        // Stays 0 when the request fails or the time cannot be read.
        long expiry = 0;
        var result = await AskAsync(DataMigrationData.GetExpireTime, $"_id={Uri.EscapeDataString(migId)}", reply =>
        {
            // The cast drops any fraction: "1000.9" gives 1000. That code is valid at 999 and
            // expired at 1000, the same boundary as in IsLocalMigrationIdExpired.
            expiry = (long)decimal.Parse(ServerCipher.Decrypt(reply["expireTime"].Get<string>()));
            return expiry > MWUtil.Time.GetNow() ? MigrationResult.Success : MigrationResult.ErrorExpired;
        });
        return (result, expiry);
    }

    /// <summary>
    /// The status arrives as text: "0" accepts the pair and another integer rejects it, while text
    /// that is no integer throws and ends as ErrorAPI in AskAsync.
    /// </summary>
    public Task<MigrationResult> RequestValidateMigrationId(string userId, string migId) =>
        AskAsync(DataMigrationData.GetId, PairQuery(userId, migId), reply =>
            int.Parse(reply["status"].Get<string>()) == 0 ? MigrationResult.Success : MigrationResult.ErrorInvalidId);

    /// <summary>
    /// ErrorCountOver here means that the code is already spent. SpendAsync relies on this to tell
    /// whether a request without a reply arrived.
    /// </summary>
    public Task<MigrationResult> RequestValidateMigrationData(string userId, string migId) =>
        AskAsync(DataMigrationData.GetValidate, PairQuery(userId, migId), reply =>
            reply["validate"].Get<bool>() ? MigrationResult.Success : MigrationResult.ErrorCountOver);

    /// <summary>Spends the code.</summary>
    public async Task<MigrationResult> RequestUpdateMigrationCount(string userId, string migId)
    {
        // The reply's text is ignored, so a success status alone counts as spent. ErrorAPI leaves
        // open whether the code was spent.
        var (result, _) = await Post(DataMigrationData.ApiUrl + DataMigrationData.PostMigrate, Body(("_id", migId), ("userId", userId)));
        return result;
    }

    /// <summary>The reply's text, or <c>ErrorAPI</c> and the error's.</summary>
    public Task<(MigrationResult Result, string Text)> Post(string url, string bodyJsonString) =>
        SendAsync(HttpMethod.Post, url, new StringContent(bodyJsonString, new MediaTypeHeaderValue("application/json")));

    /// <summary>A reply that cannot be read counts as a failed request, so that the screen is never left waiting.</summary>
    private static async Task<MigrationResult> AskAsync(string path, string query, Func<JsonNode, MigrationResult> judge)
    {
        var (result, text) = await SendAsync(HttpMethod.Get, $"{DataMigrationData.ApiUrl}{path}?{query}");
        try
        {
            // Parsing and judging share the try, so whatever either throws becomes ErrorAPI. A
            // failed send keeps its own result, which lets ErrorCountOver reach the caller.
            return result.IsSuccess() ? judge(JsonNode.Parse(text)) : result;
        }
        catch (Exception error)
        {
            Debug.LogWarning($"The reply of {path} cannot be read: {error.GetType().Name}");
            return MigrationResult.ErrorAPI;
        }
    }

    // Not through NetworkClient, for which an empty reply is a failure: spending a code needs none.
    private static async Task<(MigrationResult Result, string Text)> SendAsync(HttpMethod method, string url, HttpContent? body = null)
    {
        await MainThread.Switch();
        // One limit covers both the sending and the reading of the body; running out cancels the
        // request, which is reported as ErrorAPI.
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(MWUtil.Time.TimeOutSeconds));
        using var request = new HttpRequestMessage(method, url) { Content = body };
        try
        {
            return (MigrationResult.Success, await Background.Run(async () =>
            {
                using var response = await SharedHttp.SendAsync(request, limit.Token);
                // EnsureSuccessStatusCode throws an HttpRequestException carrying the status,
                // which the catch below needs to recognise a 403.
                return Encoding.UTF8.GetString(await SharedHttp.ReadBodyAsync(response.EnsureSuccessStatusCode(), limit.Token));
            }));
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or InvalidOperationException)
        {
            // The service answers so to a code that somebody else has just redeemed; no reply at all is another matter.
            var isRefused = error is HttpRequestException { StatusCode: HttpStatusCode.Forbidden };
            return (isRefused ? MigrationResult.ErrorCountOver : MigrationResult.ErrorAPI, error.Message);
        }
    }

    /// <summary>
    /// Escaping keeps a typed "a&amp;b" one value, sent as "a%26b", instead of splitting the query.
    /// </summary>
    private static string PairQuery(string userId, string migId) =>
        $"_id={Uri.EscapeDataString(migId)}&userId={Uri.EscapeDataString(userId)}";

    /// <summary>
    /// Names must be distinct, since ToDictionary throws on a duplicate. Values are sent as JSON
    /// strings, so "false" stays text.
    /// </summary>
    private static string Body(params (string Name, string Value)[] members) =>
        System.Text.Json.JsonSerializer.Serialize(members.ToDictionary());
}
