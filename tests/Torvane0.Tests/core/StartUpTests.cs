/*
 * Launches the whole app against a test backend and checks what a launch, pause or reload leaves
 * behind. The constructor builds content from a one-word CSV table, starts the backend on the
 * output and writes a key file into a new profile. Each test then goes through Launch or
 * LaunchToTheGate, which restart on that same profile, so a second launch meets what the first one
 * stored. The gate counts as open once MasterDatas.IsInited is true.
 */
using Torvane0.Content;

namespace Torvane0.Tests;

public sealed class StartUpTests : GameTest
{
    private readonly ContentOptions _content = new(Directory.CreateTempSubdirectory("torvane-content-").FullName);
    private readonly TestBackend _backend;
    private readonly string _profile;

    public StartUpTests()
    {
        // Content is built first, so the backend has tables to serve from its first request.
        Publish("hello");
        _backend = new TestBackend(_content.OutputFolder);
        _profile = NewProfile();
        _backend.WriteKeyFile(_profile);
    }

    /// <summary>
    /// The fallback "none" tells a missing word apart from an old or a new one.
    /// </summary>
    private static string Greeting => MasterDatas.GetWord("greeting", "none");

    public override void Dispose()
    {
        _backend.Dispose();
        Directory.Delete(_content.Root, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void ALaunchFetchesTheMasterDataAndOpensTheGate()
    {
        LaunchToTheGate();
        Assert.Equal("hello", Greeting);
        Assert.True(NTPClient.IsFixedDiffTime);
        Assert.False(CommonLoading.I.IsShown);
    }

    /// <summary>
    /// The first launch stores the tables and the second finds no server. It must report the
    /// failure, yet still open the gate with the stored greeting.
    /// </summary>
    [Fact]
    public void AnOfflineLaunchReportsItAndGoesOnWithTheStoredTables()
    {
        LaunchToTheGate();
        _backend.Stop();
        Launch();
        var failures = Listen(DispatchEventType.ShowPopupDownloadFailed);

        Assert.True(GameLoop.StepUntil(() => MasterDatas.IsInited));
        Assert.NotEmpty(failures);
        Assert.Equal("hello", Greeting);
    }

    [Fact]
    public void AnExceptionIsLoggedAndReportedAndTheGateStaysClosed()
    {
        // Just the archives are replaced, with a valid zip whose text is not JSON. The download
        // itself succeeds and the failure comes while the content is read.
        _backend.Fault = (context, next) => context.Request.Path.Value!.EndsWith(".zip")
            ? context.Response.Body.WriteAsync(ArchiveAndJsonTests.Zip("not JSON")).AsTask()
            : next(context);
        Launch();
        var failures = Listen(DispatchEventType.ShowPopupDownloadFailed);

        GameLoop.Step(60);
        Assert.Single(failures);
        Assert.Single(TakeErrors());
        Assert.False(MasterDatas.IsInited);
    }

    [Fact]
    public void ADamagedMasterTableIsFetchedAgainAndThePlayerKeepsAll()
    {
        LaunchToTheGate();
        Player.PlayerName = "もと";
        Run(PlayerDatas.SaveAllDataAsync());
        long page;
        using (var scope = new DatabaseScope())
        {
            // The root page tells where the word table lies in the file, so the damage misses the
            // player's tables.
            page = scope.Connection.Count("SELECT rootpage FROM sqlite_master WHERE name = 'word';");
        }

        using (var file = File.OpenWrite(AbstractDAODefine.DatabasePath))
        {
            // SQLite numbers pages from 1, so page 5 starts at 4 * 4096 = 16384 and the write
            // lands at 16484, inside the page.
            file.Position = (page - 1) * 4096 + 100;
            file.Write("damage"u8);
        }

        LaunchToTheGate();
        Assert.Equal(("もと", "hello"), (Player.PlayerName, Greeting));
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// The launch must stop before its first request, and even the shutdown may not write over the
    /// file, so that the player's data is not replaced by defaults.
    /// </summary>
    [Fact]
    public void ADamagedDatabaseStopsTheLaunchAndIsLeftAsItIs()
    {
        var database = Path.Combine(_profile, AbstractDAODefine.DB_NAME);
        File.WriteAllText(database, "not a database");
        Launch();
        GameLoop.Step(60);
        App.Shutdown();

        Assert.NotEmpty(TakeErrors());
        Assert.False(MasterDatas.IsInited);
        Assert.Empty(_backend.Requests);
        Assert.Equal("not a database", File.ReadAllText(database));
    }

    /// <summary>
    /// Pausing during the tutorial must not save, so the reload finds 0 battles; after it, the 7
    /// are stored. The clock needs confirming again once the app returns.
    /// </summary>
    [Theory]
    [InlineData(MainTutorialPhase.AcceptedPolicy, 0)]
    [InlineData(MainTutorialPhase.CompletedMainTutorial, 7)]
    public void LeavingSavesOnlyAfterTheTutorialAndReturningConfirmsTheClock(MainTutorialPhase phase, int savedBattles)
    {
        LaunchToTheGate();
        Player.MainTutorialPhase = (int)phase;
        Player.BattleJoinCount = 7;

        App.SetPaused(true);
        Reload();
        Assert.Equal((savedBattles, false), (Player.BattleJoinCount, NTPClient.IsFixedDiffTime));

        App.SetPaused(false);
        Assert.True(GameLoop.StepUntil(() => NTPClient.IsFixedDiffTime));
    }

    [Theory]
    [InlineData(true, "welcome")]
    [InlineData(false, "hello")]
    public void AReloadBringsNewerTablesOrKeepsTheOldOnes(bool isServerUp, string expected)
    {
        LaunchToTheGate();
        Listen(DispatchEventType.ShowPopupDownloadFailed);
        Publish("welcome");
        // With a limit of 1 the server drops out partway through the reload, after one more
        // answer. The old tables must then be opened again, not left closed.
        _backend.GoDownAfter(isServerUp ? int.MaxValue : 1);

        var reload = MWGameManager.FetchMasterDatas();
        Assert.False(MasterDatas.IsInited);
        Run(reload);
        Assert.Equal((true, true, expected), (MasterDatas.IsInited, SceneType.Loading.IsNow(), Greeting));
    }

    /// <summary>
    /// Writes a header row, a type row and two words, then builds. A second call overwrites the
    /// CSV, so the backend's folder then holds the newer greeting.
    /// </summary>
    private void Publish(string greeting)
    {
        var folder = Directory.CreateDirectory(Path.Combine(_content.SourceFolder, "master", "test")).FullName;
        File.WriteAllText(Path.Combine(folder, "word.csv"), $"keyword,text\nkey,text\ngreeting,{greeting}\n");
        Assert.Empty(ContentBuild.Run(_content));
    }

    /// <summary>
    /// Starts the app without stepping to the gate, so a test can attach listeners or expect the
    /// launch to fail.
    /// </summary>
    private void Launch()
    {
        Restart(_profile);

        // The real loading screen is not under test, and would need the game's art.
        Templates.Register(new Template(Templates.SceneFolder + SceneType.Loading, () => new Node()));
        App.Launch(nameof(SceneType.Loading), GameInitializer.InitOnLaunch);
    }

    private void LaunchToTheGate()
    {
        Launch();
        Assert.True(GameLoop.StepUntil(() => MasterDatas.IsInited));
    }
}
