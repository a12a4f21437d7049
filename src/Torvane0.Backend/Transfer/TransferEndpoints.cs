/*
 * Issues account-transfer codes, answers questions about them and redeems them. The two POST
 * handlers take their fields from a JSON body through ReadFieldsAsync; the three GET handlers look
 * a code up by the query and change nothing. Their answers hold only for the moment, so
 * RedeemAsync does not build on them but leaves all conditions to TransferCodes.Redeem.
 */
namespace Torvane0.Backend;

/// <summary>The account-transfer service. It deals in codes only; the save itself travels through the object store.</summary>
internal sealed class TransferEndpoints(TransferCodes codes, ReplyCipher cipher)
{
    private const string AppId = "9";

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapPost("/api/v2/appData", IssueAsync);
        routes.MapGet("/api/v2/appData/en/expireTime", TellExpiryAsync);
        routes.MapGet("/api/v2/appData/id", TellKnownAsync);
        routes.MapGet("/api/v2/appData/validate", TellUnspentAsync);
        routes.MapPost("/api/v2/appData/migrate", RedeemAsync);
    }

    private async Task IssueAsync(HttpContext context)
    {
        // The pattern fails on a null result and on another app id alike. The user id is checked
        // before Issue stores it.
        await (await ReadFieldsAsync(context, "userId", "appId") is [var userId, AppId] && Names.IsPlayerId(userId)
            ? context.ReplyAsync(codes.Issue(userId))
            : RefuseMalformedAsync(context));
    }

    /// <summary>
    /// No user is compared here. An expired code still gets its expiry as an answer, in Unix
    /// seconds, until a later Issue deletes the row 30 days on.
    /// </summary>
    private Task TellExpiryAsync(HttpContext context) => codes.Find(context.Query("_id")) is { } code
        ? context.ReplyAsync(new JsonObject { ["expireTime"] = cipher.Encipher(code.Expires.ToString()) })
        : context.ReplyAsync("Unknown code.", StatusCodes.Status404NotFound);

    /// <summary>
    /// "0" means that the code exists and is this user's, even when it is spent or expired.
    /// </summary>
    private Task TellKnownAsync(HttpContext context) =>
        context.ReplyAsync(new JsonObject { ["status"] = FindOwn(context) is null ? "1" : "0" });

    /// <summary>The client words a "false" here as "already used"; it learns of an expired code from its next question.</summary>
    private Task TellUnspentAsync(HttpContext context) =>
        context.ReplyAsync(new JsonObject { ["validate"] = FindOwn(context) is { IsSpent: false } });

    private async Task RedeemAsync(HttpContext context)
    {
        if (await ReadFieldsAsync(context, "_id", "userId") is not [var code, var userId])
        {
            await RefuseMalformedAsync(context);
            return;
        }

        // A single UPDATE tests the code and marks it spent, so of two simultaneous requests only
        // one gets "0". It also accepts a code for twelve hours past the expiry that clients were
        // told.
        await (codes.Redeem(code, userId)
            ? context.ReplyAsync(new JsonObject { ["status"] = "0" })
            : context.ReplyAsync("The code is unknown, spent or expired.", StatusCodes.Status403Forbidden));
    }

    /// <summary>
    /// An unknown code and another user's code both give null, so the replies do not tell them
    /// apart.
    /// </summary>
    private TransferCode? FindOwn(HttpContext context) =>
        codes.Find(context.Query("_id")) is { } code && code.UserId == context.Query("userId") ? code : null;

    private static Task RefuseMalformedAsync(HttpContext context) =>
        context.ReplyAsync("Malformed request.", StatusCodes.Status400BadRequest);

    /// <summary>The named text members of the JSON body; null when one is missing or the body is not such an object.</summary>
    private static async Task<string[]?> ReadFieldsAsync(HttpContext context, params string[] names)
    {
        try
        {
            using var body = await JsonDocument.ParseAsync(context.Request.Body, cancellationToken: context.RequestAborted);
            // The spread runs the lazy Select before the document is disposed. A JSON null becomes
            // an empty string; a missing member, a number or a body that is no object throws and
            // ends as null below.
            return [.. names.Select(name => body.RootElement.GetProperty(name).GetString() ?? "")];
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            return null;
        }
    }
}
