/*
 * Fills a ranking with made-up players through WembricClient: each is registered, given a score
 * and, except for one in five, a profile.
 */
namespace Torvane0.Playtest;

/// <summary>Other players on the score server.</summary>
internal static class RankingCommands
{
    private static readonly string[] Names = ["あかり", "Noctua", "ながいなまえのたんけんか", "<b>ゆう</b>", "こはく", "WWWWWWWWWW", "ん"];

    [ScriptCommand("rivals", "enters players in a ranking, each a step below the last: rivals $season 30 9000 250")]
    private static void Rivals(ScriptRun run, int rankingId, int count, int best, int step)
    {
        run.Step(0);
        // The entries run side by side, and one refusal fails the command once all have ended. For
        // 30 9000 250 the scores run from 9000 down to 9000 - 29 * 250 = 1750.
        run.Await(Task.WhenAll(Enumerable.Range(0, count).Select(i => EnterAsync(rankingId, i, best - i * step))));
    }

    // Every fifth has no profile, like a player whose upload failed.
    private static async Task EnterAsync(int rankingId, int index, int score)
    {
        var id = $"rival{index}";
        var (_, token) = await WembricClient.PostRegisterRanking(rankingId, id, id, Names[index % Names.Length], id);
        if (await WembricClient.PostScoreAsync(rankingId, id, token, score) is not (RankAPIResult.Success, _))
            throw new ScriptException($"ranking {rankingId} refused {id}");
        // Indexes 4, 9 and 14 are passed over; index 6 gets 9000 / 7 = 1285 exp.
        if (index % 5 != 4)
            await WembricClient.UploadParamDataAsync(0, 0, id, exp: 9000 / (index + 1), skinId: 2 + index, attackLeaderBlueId: 1 + index);
    }
}
