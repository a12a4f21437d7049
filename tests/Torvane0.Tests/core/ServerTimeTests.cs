/*
 * Checks how a server reply sets the game's clock and reports maintenance. The constructor puts
 * the device 30 seconds behind ServerNow and counts download-failure popups. A test queues an
 * answer through Reply or the backend itself, runs an NTPClient check, then reads the returned
 * state, the stored time difference and the loading overlay.
 */
namespace Torvane0.Tests;

public sealed class ServerTimeTests : GameTest
{
    private static readonly DateTimeOffset ServerNow = new(2024, 3, 5, 12, 0, 0, TimeSpan.FromHours(9));

    /// <summary>
    /// Answers the checks; it has to exist before a test calls Reply.
    /// </summary>
    private readonly TestBackend _server;
    private int _failureReports;

    public ServerTimeTests()
    {
        _server = new TestBackend();
        WallClock.Set(ServerNow.AddSeconds(-30));
        GlobalEventDispatcher.Register(DispatchEventType.ShowPopupDownloadFailed, _ => _failureReports++);
    }

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// OutOfDate is the state returned here for a valid reply whose mn is false. The 100
    /// millisecond tolerance allows for time passing during the check, yet is far below the 30
    /// second gap being corrected.
    /// </summary>
    [Fact]
    public void ALateDeviceClockIsCorrectedInItsOwnZone()
    {
        Reply(maintenance: false);
        Assert.Equal(MaintenanceState.OutOfDate, Run(NTPClient.CheckMaintenanceWithLoading()));
        Assert.Equal(ServerNow.DateTime, MWUtil.Time.GetNowDateTime(), TimeSpan.FromMilliseconds(100));
        Assert.True(NTPClient.IsFixedDiffTime);
        Assert.False(CommonLoading.I.Node.Active);
    }

    [Fact]
    public void AMatchKeepsItsTimeWhenTheClocksAreSet()
    {
        Reply(maintenance: false);
        Run(NTPClient.IsMaintenanceNow());
        var start = MWUtil.Time.GetUtcNow();
        Scene.Load(nameof(SceneType.Ingame));
        Run(Wait.Seconds(1));

        // Device and server move 10 minutes apart in opposite directions. With Ingame loaded,
        // neither jump may show: game time may grow just by the second waited, plus rounding.
        WallClock.Advance(TimeSpan.FromMinutes(-10));
        Reply(maintenance: false, later: TimeSpan.FromMinutes(10));
        Run(NTPClient.IsMaintenanceNow());
        Assert.InRange(MWUtil.Time.GetUtcNow() - start, 1, 2);
    }

    /// <summary>
    /// The cases are an error status, an empty body, a body that is not JSON, a missing st and an
    /// st that ServerCipher did not produce. The difference must stay 0 although the device is 30
    /// seconds behind.
    /// </summary>
    [Theory]
    [InlineData(500, "{}")]
    [InlineData(200, "")]
    [InlineData(200, "<html>")]
    [InlineData(200, """{"mn":false}""")]
    [InlineData(200, """{"st":"AAAA","mn":false}""")]
    public void ABadReplyIsReportedOnceAndConfirmsNothing(int status, string body)
    {
        _server.Answer(body, status);
        Assert.Equal(MaintenanceState.Error, Run(NTPClient.IsMaintenanceNow()));
        Assert.Equal((1, false, 0.0), (_failureReports, NTPClient.IsFixedDiffTime, NTPClient.DiffTimeFromServer));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MaintenanceShowsANoticeAndLeavesTheOverlayAsItWas(bool wasLoading)
    {
        Reply(maintenance: true);
        Run(wasLoading ? CommonLoading.I.ShowAsync() : Task.CompletedTask);
        var check = NTPClient.CheckMaintenanceWithoutLoadingAsync();

        // The check stays pending while the notice is open, and the overlay is hidden so that it
        // does not cover it. Destroying the popup lets the check finish and restore the overlay.
        Assert.True(GameLoop.StepUntil(() => Scene.Find<PopupCommon>() is not null));
        Assert.False(CommonLoading.I.IsShown || check.IsCompleted);
        Scene.Find<PopupCommon>()!.Node.Destroy();

        Assert.Equal(MaintenanceState.OnMaintenance, Run(check));
        // Maintenance confirms the clock but stores no difference, hence 0 despite the 30 seconds.
        Assert.Equal((wasLoading, true, 0.0), (CommonLoading.I.Node.Active, NTPClient.IsFixedDiffTime, NTPClient.DiffTimeFromServer));
    }

    [Fact]
    public void ACancelledCheckTakesItsOverlayDown()
    {
        Reply(maintenance: false);
        using var owner = new CancellationTokenSource();
        var check = NTPClient.CheckMaintenanceWithLoading(owner.Token);
        // The overlay is up before any frame is stepped, so cancelling has something to take down.
        Assert.True(CommonLoading.I.Node.Active);

        owner.Cancel();
        Assert.ThrowsAny<OperationCanceledException>(() => Run(check));
        Assert.False(CommonLoading.I.Node.Active);
    }

    /// <summary>
    /// Builds a reply with the encrypted server time in Unix seconds. The flag is spelled out
    /// because a C# bool would print as True, which is not JSON.
    /// </summary>
    private void Reply(bool maintenance, TimeSpan later = default)
    {
        var time = ServerCipher.Encrypt($"{(ServerNow + later).ToUnixTimeSeconds()}");
        _server.Answer($$"""{"st":"{{time}}","mn":{{(maintenance ? "true" : "false")}}}""");
    }
}
