/*
 * Maps the ranking routes to handlers that turn a ScoreRequest into a JSON reply. Answer wraps
 * each handler: it reads the request, runs the handler and sends the result. Fields are checked
 * only when a handler touches them, so a FormatException can come from the reading or from the
 * handler, and both become Failed. ScoreBoard holds the state. A successful change returns a new
 * token, which the client must present with its next change.
 */
namespace Torvane0.Backend;

/// <summary>The score service. Every reply is a 200 whose "sc" tells the outcome.</summary>
internal sealed class ScoreEndpoints(ScoreBoard board, ReplyCipher cipher)
{
    /// <summary>What a player hears who has not entered the event: no place, and the token that makes the client register.</summary>
    private static readonly Standing Unregistered = new(Rank: 0, Score: 0, Token: "0");

    /// <summary>
    /// The numbers go out as "sc" and are what the client sees, so they must not be renumbered.
    /// </summary>
    private enum Status
    {
        Success = 0,
        Failed = 1,
        AlreadyRegistered = 3,
    }

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapPost("/api/ranking/regist", Answer(Register));
        routes.MapPost("/api/ranking/send-score", Answer(SendScore));
        routes.MapPost("/api/ranking/rename", Answer(Rename));
        routes.MapGet("/api/ranking/get-ranking-with-options", Answer(OwnRank));
        routes.MapGet("/api/ranking/get-ranking-list", Answer(PlayerList));
        routes.MapGet("/api/ranking/team/get-ranking-list", Answer(TeamList));
    }

    /// <summary>
    /// A player who is registered already gets no token here; OwnRank is the handler that tells the
    /// current one.
    /// </summary>
    private JsonObject Register(ScoreRequest request) =>
        TokenOr(Status.AlreadyRegistered, board.Register(request.Entrant, request.Name));

    /// <summary>
    /// The proof is checked while the arguments are evaluated, so a bad one throws before the token
    /// is spent. A proven 12.9 is stored as 12.
    /// </summary>
    private JsonObject SendScore(ScoreRequest request) =>
        TokenOr(Status.Failed, board.SetScore(request.Entrant, request.Token, request.ProvenScore(cipher)));

    private JsonObject Rename(ScoreRequest request) =>
        TokenOr(Status.Failed, board.Rename(request.Entrant, request.Token, request.Name));

    /// <summary>
    /// An unknown player still gets Success, with rank 0 and token "0". A registered player without
    /// a score also has rank 0 but gets a real token.
    /// </summary>
    private JsonObject OwnRank(ScoreRequest request)
    {
        var standing = board.StandingOf(request.Entrant) ?? Unregistered;
        return new JsonObject
        {
            ["sc"] = (int)Status.Success,
            ["rank"] = standing.Rank,
            ["score"] = standing.Score,
            ["pn"] = cipher.Encipher(board.CountRanked(request.EventId).ToString()),
            ["mwtn"] = cipher.Encipher(standing.Token),
        };
    }

    private JsonObject PlayerList(ScoreRequest request)
    {
        // For "min" 11 and "max" 20 this is skip 10 and take 10, so the first line has rank 11. A
        // "max" below "min" takes nothing and gives an empty ranking, not a failure.
        var (skip, take) = request.Page;
        return Ranking(board.Players(request.EventId, skip, take).Select((player, i) => new JsonObject
        {
            ["rank"] = skip + i + 1,
            ["name"] = player.Name,
            ["score"] = player.Score.ToString(),
        }));
    }

    private JsonObject TeamList(ScoreRequest request)
    {
        var (skip, take) = request.Page;
        return Ranking(board.Teams(request.EventId).Skip(skip).Take(take).Select((team, i) => new JsonObject
        {
            ["rank"] = skip + i + 1,
            ["tmevx"] = $"{ScoreRequest.ServiceId}-{request.EventId}-{team.Team}",
            // The client drops the first two characters; they keep equal scores from enciphering alike.
            ["tsr"] = cipher.Encipher($"{RandomNumberGenerator.GetHexString(2)}{team.Score:F0}"),
        }));
    }

    private JsonObject TokenOr(Status refusal, string? token) =>
        token is null ? Refusal(refusal) : new JsonObject { ["sc"] = (int)Status.Success, ["mwtn"] = cipher.Encipher(token) };

    /// <summary>
    /// Spreading the lazy lines here runs the pending team queries while Answer's try block is
    /// still active.
    /// </summary>
    private static JsonObject Ranking(IEnumerable<JsonObject> lines) =>
        new() { ["sc"] = (int)Status.Success, ["ranking"] = new JsonArray([.. lines]) };

    private static JsonObject Refusal(Status status) => new() { ["sc"] = (int)status };

    /// <summary>
    /// Only FormatException becomes a reply; a database error passes through to the server. The
    /// reply is sent outside the try, so a failure to send never leads to a second reply.
    /// </summary>
    private static RequestDelegate Answer(Func<ScoreRequest, JsonObject> handle) => async context =>
    {
        JsonObject reply;
        try
        {
            reply = handle(await ScoreRequest.ReadAsync(context.Request));
        }
        catch (FormatException)
        {
            reply = Refusal(Status.Failed);
        }

        await context.ReplyAsync(reply);
    };
}
