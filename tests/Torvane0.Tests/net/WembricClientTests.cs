/*
 * Runs the ranking client and the object store client against the test backend, from registration
 * to rankings, failures and stored profiles. Registering yields a token that score and rename
 * calls must present, and Enter wraps the first two steps for a new player. Failures mostly come
 * back as result codes beside empty values, so the tests compare whole tuples. Backend.Requests
 * shows whether a call reached the server at all.
 */
using Torvane0.Backend;

namespace Torvane0.Tests;

public sealed class WembricClientTests : ConnectedGameTest
{
    private const int EventId = 200;

    [Fact]
    public void PlayersRegisterScoreRenameAndReadTheRanking()
    {
        // Registration strips the hyphen, underscore and line break, so the ranking shows "あん".
        // The rename further down keeps its hyphen and "&".
        var annToken = Enter("ann", "あ-ん_\n", 1234);
        // This score does not fit into 32 bits, so it would expose any narrowing on the way to the
        // server and back.
        var bobToken = Enter("bob", "Bob", 5_000_000_000);
        Assert.Equal((RankAPIResult.AlreadyRegistered, ""), Run(WembricClient.PostRegisterRanking(EventId, "ann", "annimage", "x", "")));
        Assert.Equal((RankAPIResult.Success, 2, 1234, 2, annToken), Run(WembricClient.FetchRankingAsync(EventId, "ann")));
        Assert.Equal(RankAPIResult.Success, Run(WembricClient.PostRenameAsync(EventId, "bob", "bobimage", bobToken, "B-o&b")).Result);
        // Having served for the rename, this token no longer lets a score through.
        Assert.Equal((RankAPIResult.ServerError, ""), Run(WembricClient.PostScoreAsync(EventId, "bob", bobToken, 1)));

        RankingDto[] expected =
        [
            new(EventId, 1, "B-o&b", 5_000_000_000, false, "bobimage", RankingMode.Self, ZurezovRankingType.Personal),
            new(EventId, 2, "あん", 1234, true, "annimage", RankingMode.Self, ZurezovRankingType.Personal),
        ];
        // The image name passed last marks the player's own line, so only ann's has the self flag.
        Assert.Equal(expected, Run(WembricClient.FetchRankingListAsync(EventId, 1, 10, RankingMode.Self, "annimage")).Lines);

        var teams = Run(WembricClient.FetchTeamRankingListAsync(EventId, "ann", myTeamId: 2, 1, 10, -1)).Lines;
        // The team scores add up to those of both players: 5,000,000,000 and 1,234.
        Assert.Equal(5_000_001_234, teams.Sum(team => team.Score64));
        Assert.Equal("7-200-2", Assert.Single(teams, team => team.IsSelf).Name);
    }

    [Fact]
    public void FailuresBecomeResultsAndRubbishAnError()
    {
        // Event id 0 is refused before anything is sent, as the empty request list confirms.
        Assert.Equal(RankAPIResult.InvalidEventID, Run(WembricClient.PostScoreAsync(0, "ann", "token", 1)).Result);
        Assert.Empty(Backend.Requests);

        Backend.Answer("""{"sc":2}""");
        Assert.Equal(RankAPIResult.UnknownStatusCodeError, Run(WembricClient.FetchRankingAsync(EventId, "ann")).Result);
        Backend.Answer("<html>");
        Assert.ThrowsAny<Exception>(() => Run(WembricClient.FetchRankingAsync(EventId, "ann")));
        // Stopping the backend comes last because the checks above need its answers. An
        // unreachable server gives a result code, whereas an unreadable reply throws.
        Backend.Stop();
        Assert.Equal((RankAPIResult.NetworkClientException, ""), Run(WembricClient.PostScoreAsync(EventId, "ann", "token", 1)));
    }

    [Fact]
    public void ProfilesTravelThroughTheObjectStore()
    {
        Run(WembricClient.UploadParamDataAsync(rankSeason: 3, rankTotal: 42, "annimage", exp: 1200, skinId: 15, attackLeaderBlueId: 7));
        // The values are stored in another order than the parameters: experience, skin, season,
        // total, leader. They all differ, so a swap would show.
        Assert.Equal(["1200", "15", "3", "42", "7"], Run(WembricClient.DownloadParamDataAsync("annimage"))!.Select(n => n.Get<string>()));
        Assert.Null(Run(WembricClient.DownloadParamDataAsync("nobody")));

        var requests = Backend.Requests.Length;
        // A name with path parts gives null like an unknown one, but without a request, so it
        // cannot reach another folder of the store.
        Assert.Null(Run(WembricClient.DownloadParamDataAsync("../prd/annimage")));
        Assert.Equal(requests, Backend.Requests.Length);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AServedBackendIsTrustedOnlyByItsFingerprint(bool isInvited)
    {
        using var served = new TestBackend(mode: BackendMode.Served);
        // The key file goes where the game looks for it, so the client can find the served backend
        // and its fingerprint.
        served.WriteKeyFile(ApplicationExtension.PersistentDataPath);
        if (!isInvited)
        {
            ServerSettings.Current = ServerSettings.Current with { CertificateFingerprint = new string('0', 64) };
        }

        var upload = Run(AwsAPIClient.PutObject(WembricData.BucketName, "[]"u8.ToArray(), "a.json", 10));
        var (standing, _, _, _, _) = Run(WembricClient.FetchRankingAsync(EventId, "ann"));

        Assert.Equal((isInvited, isInvited), (upload == AwsAPIClient.AwsResult.Success, standing.IsSuccess()));
        // With the right fingerprint both calls arrive and nothing is logged. With another one
        // neither arrives, and the two failures log a single error.
        Assert.Equal(isInvited ? (2, 0) : (0, 1), (served.Requests.Length, TakeErrors().Length));
    }

    /// <summary>
    /// Returns the token from the score's reply and not the one from registration, as that is the
    /// one for the player's next call.
    /// </summary>
    private string Enter(string userId, string name, double score)
    {
        var (_, token) = Run(WembricClient.PostRegisterRanking(EventId, userId, userId + "image", name, ""));
        return Run(WembricClient.PostScoreAsync(EventId, userId, token, score)).Token;
    }
}
