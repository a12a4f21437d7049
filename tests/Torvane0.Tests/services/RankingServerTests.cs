/*
 * Checks ranking against a running backend: registering, posting, renaming, reading lists, and
 * what remains when the connection fails. The tests send scores through EventGameService, mostly
 * by way of Post, and compare the server's lists with the player's own row, Mine. They count
 * Backend.Requests where it matters whether anything was sent at all. Scores of other kinds, the
 * total over seasons and the medals of a gathering, reach the same rankings through their own
 * calls.
 */
namespace Torvane0.Tests;

public sealed class RankingServerTests : ConnectedGameTest
{
    private const int Season = 200;

    /// <summary>
    /// Looks the row up on each use, so it also gives the current one after a Reload.
    /// </summary>
    private static PlayerEventEntity Mine => PlayerDatas.List<PlayerEventEntity>().Get(Season);

    [Fact]
    public void PlayersRegisterPostRenameAndFindTheirRank()
    {
        for (var rival = 1; rival <= 11; rival++)
        {
            Assert.Equal(RankAPIResult.Success, Post(1000 * rival));
            // Leaves the rival behind on the server and goes on as another player, so the loop
            // ends on a twelfth profile.
            UseNewProfile();
        }
        // Eight rivals, with 4000 to 11000, are ahead of 3500, which makes rank 9. The list around
        // the player then runs from rank 4 to 12, five lines above and three below.
        Assert.Equal(RankAPIResult.Success, Post(3500));
        Assert.Equal(RankAPIResult.Success, Run(EventGameService.PostRenameAsync(Season, "こはく")));

        var (_, page) = Run(EventGameService.FetchRankingListSelfAsync(Season));
        Assert.Equal(Enumerable.Range(4, 9), page.Select(line => line.Rank));
        Assert.Equal((9, "こはく", 12), page.Where(line => line.IsSelf).Select(line => (line.Rank, line.Name, line.Pn)).Single());
        Assert.Equal(10, Run(EventGameService.FetchRankingListTopAsync(Season, 0, false)).Lines.Count);

        Reload();
        Assert.Equal((9, 12, 3500), (Mine.Rank, Mine.Pn, Mine.Score));
        // Stands for a score not yet posted: fetching the rank must not overwrite it with the 3500
        // that the server knows.
        Mine.Score = 4000;
        Run(EventGameService.FetchRankingAsync(Season));
        Assert.Equal(4000, Mine.Score);
    }

    /// <summary>
    /// Requests counts from the start of the test, so the registration is included. The stale token
    /// costs one request more than "0" before the score gets through.
    /// </summary>
    [Theory]
    [InlineData("a-stale-token", 5)]
    [InlineData("0", 4)]
    public void ALostTokenIsFetchedAgain(string token, int requests)
    {
        Run(EventGameService.RegisterRankingIfNeedAsync(Season, canUseCache: true));
        Mine.WembricTokenUUIDv4 = token;

        Assert.Equal(RankAPIResult.Success, Post(500));
        Assert.Equal(requests, Backend.Requests.Length);
    }

    [Fact]
    public void AnOutageLosesNothingAndTheNextPostGetsThrough()
    {
        Post(500);
        Run(EventGameService.FetchRankingAsync(Season));
        var token = Mine.WembricTokenUUIDv4;

        Backend.Stop();
        Assert.Equal(RankAPIResult.NetworkClientException, Post(900));
        var page = Run(EventGameService.FetchRankingListSelfAsync(Season));
        Assert.Equal((RankAPIResult.NetworkClientException, 0), (page.Result, page.Lines.Count));
        // The failed calls must leave the rank, the last posted score and the token as they were;
        // the 900 is not taken over before a post succeeds.
        Assert.Equal((1, 500, token), (Mine.Rank, Mine.Score, Mine.WembricTokenUUIDv4));
        Assert.Equal(RankAPIResult.NetworkClientException, Run(EventGameService.PostRenameAsync(Season, "だれか")));

        Backend.Resume();
        Assert.Equal(RankAPIResult.Success, Post(900));
        Assert.Equal(900, Run(EventGameService.FetchRankingListTopAsync(Season, 1, false)).Lines.Single().Score64);
    }

    /// <summary>
    /// The third argument of PostScoreAsync, here 1000, is the old score to beat. A score of 0.5
    /// counts as zero and 1000.004 as equal to 1000. Event 899 accepts an equal score and RaceGP a
    /// lower one, while Wolf reports success without sending anything.
    /// </summary>
    [Fact]
    public void OnlyScoresWorthRankingAreSent()
    {
        (VorgelGameMode Mode, int Event, double Score, RankAPIResult Result, bool IsSent)[] posts =
        [
            (VorgelGameMode.Vs100, 0, 2000, RankAPIResult.InvalidEventID, false),
            (VorgelGameMode.Vs100, Season, 0.5, RankAPIResult.InvalidParamZeroScore, false),
            (VorgelGameMode.Vs100, Season, 1000.004, RankAPIResult.InvalidParamSameScore, false),
            (VorgelGameMode.Vs100, 899, 1000, RankAPIResult.Success, true),
            (VorgelGameMode.Vs100, Season, 900, RankAPIResult.InvalidParamScoreSmallerThanOldOne, false),
            (VorgelGameMode.RaceGP, Season, 900, RankAPIResult.Success, true),
            (VorgelGameMode.Wolf, Season, 2000, RankAPIResult.Success, false),
        ];
        foreach (var post in posts)
        {
            IngameService.SetGameMode(post.Mode);
            var before = Backend.Requests.Length;
            var result = Run(EventGameService.PostScoreAsync(post.Event, post.Score, 1000, isIngame: true));
            // Puts the actual outcome into a copy of the row, so a failure shows the whole case
            // and not just one value.
            Assert.Equal(post, post with { Result = result, IsSent = Backend.Requests.Length > before });
        }
    }

    [Fact]
    public void TheTotalSumsOnlySeasons()
    {
        AddMaster(new RaceDetailEntity { gp_event_id = 60 });
        // Only 200 and 201 count, 300 + 40 = 340. Event 60 is left out because a race names it as
        // its gp event, 202 with its score above ten million, and also 1 and 899, the last being
        // the total ranking itself.
        foreach (var (id, score) in new[] { (200, 300), (201, 40), (60, 950_000), (202, 10_000_001), (1, 7), (899, 7) })
            PlayerDatas.GetOrAdd<PlayerEventEntity>(id).Score = score;

        Assert.Equal(RankAPIResult.Success, Run(EventGameService.PostScoreTotalRankingIfEnableAsync()));
        Assert.Equal(340, Run(EventGameService.FetchRankingListTopAsync(899, 1, false)).Lines.Single().Score64);
    }

    [Fact]
    public void MedalsArePostedOnlyWhenTheirTotalHasChanged()
    {
        var gather = AddMaster(new GatherEntity { ranking_id = Season });
        var medals = PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id);
        medals.Progress = 1200;
        Run(GatherService.SyncGatherScore());
        var requests = Backend.Requests.Length;
        Run(GatherService.SyncGatherScore());

        Assert.Equal((1, 1200, requests), (Mine.Rank, Mine.Score, Backend.Requests.Length));

        // Ends the gathering about 86 seconds ago. Medals gained by then must still be posted
        // shortly after the end.
        gather.RefreshDateTimes(InDays(-9), InDays(-0.001));
        medals.Progress = 1230;
        Run(GatherService.SyncGatherScore());
        Assert.Equal(1230, Mine.Score);
    }

    [Fact]
    public void RanksCloseUpOverPlayersWithoutAUsableProfile()
    {
        AddMaster(new SkinEntity { id = 5 });
        // Player a has a skin without a master row and b has no profile on the server, so both
        // lines drop out and c moves from rank 3 to rank 1.
        Run(WembricClient.UploadParamDataAsync(1, 1, "a", exp: 10, skinId: 999, 1));
        Run(WembricClient.UploadParamDataAsync(1, 1, "c", exp: 30, skinId: 5, 2));
        List<RankingDto> lines = [.. "abc".Select((id, i) => new RankingDto { Rank = i + 1, RankingImageId = $"{id}" })];

        var kept = Assert.Single(Run(lines.FetchAndApplyRankingUserDatas(RankingType.Season)));
        Assert.Equal((1, 30, 5, 2), (kept.Dto.Rank, kept.Exp, kept.SkinId, kept.AttackBlueId));
    }

    /// <summary>
    /// Passes 0 as the old score, so a lower or repeated score is not refused on that account.
    /// </summary>
    private static RankAPIResult Post(double score) => Run(EventGameService.PostScoreAsync(Season, score, 0, isIngame: false));
}
