/*
 * Checks how the network monitor judges its state, raises alerts and keeps its log. Judge is
 * called directly with numbers, while the other tests feed samples or lines to a disabled
 * controller and read the labels it shows.
 */
using static Torvane0.Debugging.PhotonCheckController;

namespace Torvane0.Tests;

public class NetworkMonitorTests : DebugTest
{
    /// <summary>
    /// Load decides first: 800 of 1000 is still OK, but 801 is CROWDED even with no good sample.
    /// Below that, 5 good of 10 is BAD and 4 of 9 is WORST.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, State.OK)]
    [InlineData(8, 2, 800, 1000, State.OK)]
    [InlineData(0, 9, 801, 1000, State.CROWDED)]
    [InlineData(1, 0, 1, 0, State.CROWDED)]
    [InlineData(5, 5, 0, 1000, State.BAD)]
    [InlineData(4, 5, 0, 1000, State.WORST)]
    public void TheStateFollowsLoadFirstAndThenHealth(int ok, int ng, int players, int limit, State expected) =>
        Assert.Equal(expected, Judge(ok, ng, players, limit));

    [Fact]
    public void TroubleAlertsOnceEachTimeItBegins()
    {
        var monitor = Monitor();
        foreach (var sample in new[] { Health.BAD, Health.OK, Health.BAD })
        {
            // Each phase fills the whole window, so none of the previous phase's samples remain to
            // blur the change.
            for (var i = 0; i < HEALTH_MAX_SIZE; i++)
            {
                monitor.AddHealth(sample);
                monitor.UpdateCheck();
            }
        }
        Assert.Equal(2, Texts.Count(text => text.Contains("photon system trouble occurs.")));
        Assert.Contains($"{App.Version} CCU : 0/100 健康度 : 0.0% (0/10)", Texts);
    }

    [Fact]
    public void AFailedMailIsLoggedAndLeavesTheAlertDue()
    {
        (AlertMailSettings.Host, AlertMailSettings.Password) = ("127.0.0.1", "secret");
        var monitor = Monitor();
        monitor.AddHealth(Health.BAD);
        monitor.UpdateCheck();
        Settle();
        // The state stays OK after the failed mail, so a later check still sees the trouble as
        // new.
        Assert.Equal(State.OK, monitor.CurState);
        Assert.Contains(Texts, text => text.Contains("メール送信失敗"));
    }

    [Fact]
    public void TheLogKeepsItsNewestLinesOnTop()
    {
        var monitor = Monitor();
        // The loop adds one line more than the limit, so 行0 must drop off the end.
        for (var i = 0; i <= MAX_LOG_COUNT; i++)
            monitor.AddLog($"行{i}");
        var lines = Texts.Where(text => text.Contains('行')).ToList();
        Assert.Equal((MAX_LOG_COUNT, "12:00:00 : 行360", "12:00:00 : 行1"), (lines.Count, lines[0], lines[^1]));
    }

    // Switched off, so that it never connects.
    private static PhotonCheckController Monitor()
    {
        AddMaster(new ReleasedResourceEntity { AppVersion = App.Version, CcuMax = 100 });
        return Node.Create(new PhotonCheckController { Enabled = false });
    }
}
