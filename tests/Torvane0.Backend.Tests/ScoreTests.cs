/*
 * Checks the ranking API: the order of players, the limit on entries without a score, and the
 * requests that must be refused. A player registers to get a token, spends it on a score and gets
 * a new token back, so the calls for one player must run in order. Results are read back over HTTP
 * as a ranking page or as one player's standing, whose fields Wire deciphers.
 */
namespace Torvane0.Backend.Tests;

public sealed class ScoreTests : BackendTest
{
    [Fact]
    public async Task RanksByLastScoreAndThenByWhoCameFirst()
    {
        var wire = await ConnectAsync();
        string ann = await wire.SendScoreAsync("ann", await wire.RegisterAsync("ann"), "900");
        // The fraction is dropped: bob is listed with 50 and so ties with the later scores of ann
        // and dot.
        await wire.SendScoreAsync("bob", await wire.RegisterAsync("bob"), "50.9");
        await wire.SendScoreAsync("cy", await wire.RegisterAsync("cy"), "1E+15");
        await wire.RegisterAsync("idle");
        // The last score counts, not the best: ann falls from 900 to 50 and lands behind bob, who
        // got there first.
        ann = await wire.SendScoreAsync("ann", ann, "50");
        await wire.SendScoreAsync("dot", await wire.RegisterAsync("dot"), "50");
        // Sending the same score again must not cost ann her place ahead of dot.
        await wire.SendScoreAsync("ann", ann, "50");

        // cy holds rank 1, so a page from rank 2 starts with bob. Tied players still get ranks of
        // their own, and a max beyond the last rank just ends the page early.
        var page = (await wire.GetAsync("/api/ranking/get-ranking-list?mwid=7&evid=200&min=2&max=10"))["ranking"]!.AsArray();
        Assert.Equal(["2 bob-id 50", "3 ann-id 50", "4 dot-id 50"], page.Select(line => $"{line!["rank"]} {line["name"]} {line["score"]}"));
        foreach (var (player, rank) in new[] { ("cy", 1), ("bob", 2), ("ann", 3), ("dot", 4), ("idle", 0), ("stranger", 0) })
        {
            var standing = await wire.StandingAsync(player);
            // pn is 4 for everybody asked, because idle has no score and is not counted. Rank 0
            // covers both a player without a score and one who never registered.
            Assert.Equal((rank, "4"), ((int)standing["rank"]!, wire.Decipher(standing["pn"])));
        }
    }

    [Fact]
    public async Task EntriesWithoutAScoreAreBoundedAndTheOldestGoFirst()
    {
        var wire = await ConnectAsync();
        await wire.SendScoreAsync("ann", await wire.RegisterAsync("ann"), "10");
        // A second connection to the running server's own file, used to add thousands of rows
        // without as many registrations.
        var database = new BackendDatabase(Path.Combine(Options.DataFolder, "backend.db"));
        database.Change("""
            WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 10050)
            INSERT INTO entry (event, player, name, team, token) SELECT 200, i, '', 1, i FROM n
            """);
        // Registering sets off the trimming. There are now 10,051 entries without a score (10,050
        // inserted and bob's), so the oldest 51 go and 10,000 stay.
        await wire.RegisterAsync("bob");

        // Ann's scored entry makes the total 10,001. Players 1 to 51 were dropped, so the lowest
        // number left is 52; the filter leaves out ann and bob, whose names count as 0.
        Assert.Equal([(10_001, 52)], database.Query("SELECT count(*), min(player + 0) FILTER (WHERE player + 0 > 0) FROM entry",
            row => ((int)row.Number(0), (int)row.Number(1))));
        // Ann's entry is older than all the others but survives because it has a score. Player 1
        // is gone, which shows as the token "0".
        Assert.Equal((1, "0"), ((int)(await wire.StandingAsync("ann"))["rank"]!, wire.Decipher((await wire.StandingAsync("1"))["mwtn"])));
        database.Close();
    }

    [Fact]
    public async Task RefusalsChangeNothing()
    {
        var wire = await ConnectAsync();
        // The table below needs three tokens: one that ann has spent, her current one, and a live
        // one of bob's. The form and the enciphered proof both carry a token, so a current token
        // in the form does not help if the proof quotes a spent one.
        string used = await wire.RegisterAsync("ann");
        string token = await wire.SendScoreAsync("ann", used, "10");
        string bobs = await wire.RegisterAsync("bob");
        (string Action, string Form, int Status)[] refusals =
        [
            ("regist", "mwid=7&evid=200&uid=ann&name=thief", 3),
            ("regist", "mwid=8&evid=200&uid=cy&name=cy", 1),
            ("regist", "mwid=7&evid=x&uid=cy&name=cy", 1),
            ("regist", "mwid=7&evid=200&uid=cy&name=cy&rfid=" + new string('x', 20_000), 1),
            ("send-score", wire.ScoreForm("ann", used, $"{used},99"), 1),
            ("send-score", wire.ScoreForm("ann", bobs, $"{bobs},99"), 1),
            ("send-score", wire.ScoreForm("ann", token, $"{used},99"), 1),
            ("send-score", wire.ScoreForm("ann", token, $"{token},NaN"), 1),
            ("send-score", wire.ScoreForm("ann", token, $"{token},-1"), 1),
            ("send-score", $"mwid=7&evid=200&uid=ann&mwtn={token}&mws=rubbish", 1),
            ("rename", $"mwid=7&evid=200&uid=ann&name=thief&mwtn={used}", 1),
            ("rename", "", 1),
        ];
        // The form stands on both sides of the comparison so that a failed assertion shows which
        // request it was.
        foreach (var (action, form, status) in refusals)
        {
            Assert.Equal((form, status), (form, (int)(await wire.RankAsync(action, form))["sc"]!));
        }

        // The body stops before its closing boundary, and the second type names a charset that
        // .NET disables by default. Both must still get a JSON answer with status 1.
        foreach (string type in new[] { "multipart/form-data; boundary=x", "application/x-www-form-urlencoded; charset=utf-7" })
        {
            var cut = new StringContent("--x\r\nContent-Disposition: form-data; name=\"mwid\"\r\n\r\n7");
            cut.Headers.ContentType = System.Net.Http.Headers.MediaTypeHeaderValue.Parse(type);
            Assert.Contains("\"sc\":1", await (await wire.Http.PostAsync("/api/ranking/regist", cut)).Content.ReadAsStringAsync());
        }

        var list = await wire.GetAsync("/api/ranking/get-ranking-list?mwid=7&evid=200&min=1&max=10");
        // Bob is registered but has no score, so ann stands alone, with her own name and her first
        // score.
        Assert.Equal("""[{"rank":1,"name":"ann-id","score":"10"}]""", list["ranking"]!.ToJsonString());
        // The token is still ann's current one, so no refused request has used it up.
        Assert.Equal(token, wire.Decipher((await wire.StandingAsync("ann"))["mwtn"]));
        Assert.Equal("0", wire.Decipher((await wire.StandingAsync("cy"))["mwtn"]));
    }
}
