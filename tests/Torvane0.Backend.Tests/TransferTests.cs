/*
 * Follows a transfer code from issue to its end: it belongs to one user id, can be queried, is
 * redeemed once, and lapses by age or when too many newer codes exist. The tests talk to the
 * server through Wire, move time by setting Clock, and write to the database directly where
 * thousands of codes are needed. The last test covers bodies that are refused before any code is
 * involved.
 */
namespace Torvane0.Backend.Tests;

public sealed class TransferTests : BackendTest
{
    [Fact]
    public async Task ACodeIsRedeemedOnceAndOnlyWithItsUserId()
    {
        var wire = await ConnectAsync();
        string code = await wire.IssueCodeAsync("user");
        // Returns the raw JSON of the field, so the quoted string of status and the bare boolean
        // of validate are told apart.
        async Task<string> AskAsync(string question, string key, string user) =>
            (await wire.GetAsync($"/api/v2/appData/{question}/?_id={code}&userId={user}"))[key]!.ToJsonString();

        Assert.Matches("^[2-9A-Z]{12}$", code);
        // Asking again yields a different code and leaves the first one valid, as the checks below
        // on the first code show.
        Assert.NotEqual(code, await wire.IssueCodeAsync("user"));
        Assert.Equal(("\"1\"", "false"), (await AskAsync("id", "status", "other"), await AskAsync("validate", "validate", "other")));
        // A try with the wrong user id must not use the code up; the next line finds it still
        // valid for its owner.
        Assert.False(await wire.RedeemAsync(code, "other"));
        Assert.Equal(("\"0\"", "true"), (await AskAsync("id", "status", "user"), await AskAsync("validate", "validate", "user")));

        // Eight requests race for one code and exactly one may win, so checking the code and
        // marking it as used must act as one step.
        Assert.Single(await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => wire.RedeemAsync(code, "user"))), won => won);
        Assert.Equal("false", await AskAsync("validate", "validate", "user"));
    }

    [Theory]
    [InlineData(11, true)]
    [InlineData(12, false)]
    public async Task ACodeLastsUntilItHasExpiredInEveryZone(int hoursPastExpiry, bool isHonoured)
    {
        var wire = await ConnectAsync();
        string code = await wire.IssueCodeAsync("user");
        long expiry = long.Parse(wire.Decipher((await wire.GetAsync($"/api/v2/appData/en/expireTime/?_id={code}"))["expireTime"]));
        // The reply holds whole seconds, so this equality needs a Clock.Now without a fraction of
        // a second.
        Assert.Equal(Clock.Now.AddDays(7), DateTimeOffset.FromUnixTimeSeconds(expiry));

        // The grace is twelve hours, the time until the same clock reading has passed in the last
        // zone, UTC-12. At 11 hours past the expiry the code still works, at 12 it does not.
        Clock.Now = Clock.Now.AddDays(7).AddHours(hoursPastExpiry);
        Assert.Equal(isHonoured, await wire.RedeemAsync(code, "user"));

        // More than 38 days after issue, and with another code issued since, the old one must be
        // unknown: its lookup gives 404, not a date.
        Clock.Now = Clock.Now.AddDays(31);
        await wire.IssueCodeAsync("other");
        Assert.Equal(HttpStatusCode.NotFound, (await wire.Http.GetAsync($"/api/v2/appData/en/expireTime/?_id={code}")).StatusCode);
    }

    [Fact]
    public async Task OnlyTheNewestCodesAreKept()
    {
        var wire = await ConnectAsync();
        string oldest = await wire.IssueCodeAsync("user");
        var database = new BackendDatabase(Path.Combine(Options.DataFolder, "backend.db"));
        // With the first code these 9,999 rows make 10,000, so the next issue goes one over the
        // limit and pushes out the oldest. Their far expiry keeps them from being dropped for age.
        database.Change("""
            WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 9999)
            INSERT INTO transfer (code_hash, user, expires) SELECT i, 'flood', 9999999999 FROM n
            """);
        database.Close();

        string newest = await wire.IssueCodeAsync("user");
        Assert.Equal((false, true), (await wire.RedeemAsync(oldest, "user"), await wire.RedeemAsync(newest, "user")));
    }

    [Fact]
    public async Task MalformedAndOversizedBodiesAreRefused()
    {
        var wire = await ConnectAsync();
        // In turn: nothing, cut-off JSON, an array, a number as user id, an empty user id, and an
        // appId other than the "9" that Wire sends. For migrate, none of them has an _id either.
        string[] malformed =
            ["", "{", "[]", """{"userId":5,"appId":"9"}""", """{"userId":"","appId":"9"}""", """{"userId":"u","appId":"1"}"""];
        foreach (string path in new[] { "/api/v2/appData", "/api/v2/appData/migrate" })
        {
            foreach (string body in malformed)
            {
                Assert.Equal(HttpStatusCode.BadRequest, (await wire.Http.PostAsync(path, new StringContent(body))).StatusCode);
            }

            // Blanks alone are not valid JSON, so getting 413 and not 400 shows that size is
            // judged before content.
            var oversized = await wire.Http.PostAsync(path, new StringContent(new string(' ', 20_000)));
            Assert.Equal(HttpStatusCode.RequestEntityTooLarge, oversized.StatusCode);
        }
    }
}
