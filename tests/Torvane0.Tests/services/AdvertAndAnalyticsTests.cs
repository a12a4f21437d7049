/*
 * Checks how AdService keeps a rewarded video in stock and how AnalyticsService decides what to
 * report. The constructor puts a test network and a recorder into the static Device slots, the
 * services talk to those, and Dispose puts the earlier ones back. Reports collects lines until
 * Take empties it, and EmptyNetwork stands for a network that has nothing to show.
 */
namespace Torvane0.Tests;

public sealed class AdvertAndAnalyticsTests : GameTest
{
    /// <summary>
    /// Field initialisers run before the constructor body, so this holds the earlier services and
    /// not the test ones.
    /// </summary>
    private readonly (IAdverts Adverts, IAnalytics Analytics) _before = (Device.Adverts, Device.Analytics);
    private readonly Reports _reports = new();

    public AdvertAndAnalyticsTests() => (Device.Adverts, Device.Analytics) = (new InstantAdverts(), _reports);

    public override void Dispose()
    {
        (Device.Adverts, Device.Analytics) = _before;
        base.Dispose();
    }

    [Fact]
    public void AVideoRewardsClosesAndIsRestocked()
    {
        AdService.Init();
        Assert.False(AdService.IsExistsRewardedStock());
        // Stock is not there right after Init, so frames have to run until the load completes.
        Run(Wait.Until(AdService.IsExistsRewardedStock));

        var calls = new List<string>();
        var video = AdService.MaxRewarded!;
        (video.OnSucceeded, video.OnClosed) = (() => calls.Add("reward"), () => calls.Add("closed"));
        Assert.True(video.ShowIfEnable());
        // The one loaded video is used up by the first call, so a second show must be refused
        // until the restock.
        Assert.False(video.ShowIfEnable());
        Run(Wait.Until(AdService.IsExistsRewardedStock));
        Assert.Equal(["reward", "closed"], calls);
        Assert.Equal(["ad_impression house"], _reports.Take());
    }

    [Fact]
    public void FailedLoadsBackOffUpToAMinute()
    {
        var network = new EmptyNetwork();
        Device.Adverts = network;
        using var video = new MaxRewarded("unit");
        // Eight loads leave seven gaps of 2 + 4 + 8 + 16 + 32 + 64 + 64 = 190 seconds, which fits
        // the limit of 200.
        Run(Wait.Until(() => network.LoadedAt.Count == 8), seconds: 200);

        Assert.Equal([2, 4, 8, 16, 32, 64, 64], network.LoadedAt.Zip(network.LoadedAt.Skip(1), (a, b) => (int)Math.Round(b - a)));
    }

    [Fact]
    public void OnceMeansPerProcessForTheLaunchAndPerDeviceForMilestones()
    {
        // Two passes stand for two launches. The doubled launch call reports once in each, with a
        // count that goes on to 2, while the score milestone is remembered across the restart and
        // is missing from the second pass.
        foreach (var expected in new[] { new[] { "EventLaunchApp 1", "Jump_High_Score 500" }, ["EventLaunchApp 2"] })
        {
            AnalyticsService.SendLaunchAppLogEvent();
            AnalyticsService.SendLaunchAppLogEvent();
            AnaLogType.Jump_High_Score.LogEventOnce(500);
            Assert.Equal(expected, _reports.Take());
            Restart();
            // The recorder is installed again before Reload, so the second pass also reports into
            // it.
            Device.Analytics = _reports;
            Reload();
        }
    }

    [Fact]
    public void DesignEventsFollowOnceStarted()
    {
        AnalyticsService.InitializeGameAnalytics();
        AnaLogType.DrawGacha.LogEvent(3, 5);
        AnalyticsService.SendGachaTotalCount(7);
        AnalyticsService.SendGachaTotalCount(2);

        // Once started, an event gives a plain line and a design line with its values joined by
        // colons. The two total counts together give one report.
        Assert.Equal(["DrawGacha 3:5", "DrawGacha:3:5=0", "EventGachaFree10 1", "EventGachaFree10:1=1"], _reports.Take());
    }

    /// <summary>
    /// The array holds the first value of each band, which ends just before the next: 12 falls in
    /// 9_12. Below the first start the keyword is empty.
    /// </summary>
    [Fact]
    public void ValuesFallIntoBands() => Assert.Equal(
        ["", "1_3", "4_5", "9_12", "13_over"],
        new[] { 0, 3, 4, 12, 13 }.Select(value => AnalyticsService.RangeKeyword([1, 4, 6, 9, 13], value)));

    private sealed class Reports : IAnalytics
    {
        private readonly List<string> _lines = [];

        public string[] Take()
        {
            // One frame runs first so that reports sent on the next frame are included. Clearing
            // afterwards limits a later Take to what is new.
            Run(Wait.Frames(1));
            string[] lines = [.. _lines];
            _lines.Clear();
            return lines;
        }

        /// <summary>
        /// Only the first parameter is kept, so an event logged without parameters would throw
        /// here.
        /// </summary>
        public void LogEvent(string name, params (string Name, object Value)[] parameters) => _lines.Add($"{name} {parameters[0].Value}");
        public void LogDesignEvent(string name, float value) => _lines.Add($"{name}={value}");
        public void SetUserId(string userId) { }
        public void StartDesignEvents() { }
        public void SetDimension(int index, string value) { }
    }

    /// <summary>
    /// One object is both network and ad unit, since Create returns itself. The load times
    /// therefore collect in a single list.
    /// </summary>
    private sealed class EmptyNetwork : IAdverts, IAdUnit
    {
        public event Action<AdEvent>? Reported;
        public event Action? Initialized { add { } remove { } }
        public event Action<AdImpression>? RevenuePaid { add { } remove { } }

        public List<double> LoadedAt { get; } = [];
        public bool IsReady => false;

        /// <summary>
        /// Failure is raised inside Load itself, so the gaps between entries consist of the
        /// caller's own waiting time.
        /// </summary>
        public void Load()
        {
            LoadedAt.Add(Time.UnscaledNow);
            Reported?.Invoke(AdEvent.LoadFailed);
        }

        public IAdUnit Create(AdFormat format, string unitId, AdPosition position) => this;
        public void SetUserId(string userId) { }
        public void Initialize() { }
        public void Show() { }
        public void Hide() { }
        public void Destroy() { }
    }
}
