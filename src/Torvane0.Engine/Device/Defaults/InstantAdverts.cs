/*
 * Stands in for an advert network without contacting one. Create hands out a unit that reports its
 * own events, while start-up and revenue are raised on the network object. Load makes a unit ready
 * a frame later, and Show uses that readiness up, so a full-screen unit needs a new Load before
 * each Show.
 */
namespace Torvane0.Engine;

/// <summary>A network that always has stock and raises every callback, each on a later frame as a real one does.</summary>
/// <param name="present">Shows a full-screen advert and tells whether it was watched to its end. Without it nothing is shown.</param>
public sealed class InstantAdverts(Func<AdFormat, Task<bool>>? present = null) : IAdverts
{
    private const string NetworkName = "house";

    public event Action? Initialized;

    public event Action<AdImpression>? RevenuePaid;

    public void SetUserId(string userId) { }

    public void Initialize() => NextFrameAsync(() => Initialized?.Invoke()).Forget();

    public IAdUnit Create(AdFormat format, string unitId, AdPosition position = AdPosition.Center)
    {
        var unit = new Unit(this, new AdImpression(unitId, format, NetworkName, Revenue: 0));
        if (!unit.IsFullScreen)
        {
            // Loaded is raised a frame later, which leaves the caller time to subscribe to the
            // returned unit.
            unit.Load();
        }

        return unit;
    }

    private static async Task NextFrameAsync(Action action)
    {
        await Wait.NextFrame();
        action();
    }

    private Task<bool> PresentAsync(AdFormat format) => present?.Invoke(format) ?? Task.FromResult(true);

    private sealed class Unit(InstantAdverts network, AdImpression impression) : IAdUnit
    {
        public event Action<AdEvent>? Reported;

        public bool IsReady { get; private set; }

        public bool IsFullScreen => impression.Format is AdFormat.Interstitial or AdFormat.Rewarded;

        public void Load() => NextFrameAsync(BecomeReady).Forget();

        public void Show()
        {
            if (IsFullScreen)
            {
                ShowFullScreenAsync().Forget();
            }
        }

        public void Hide() { }

        /// <summary>
        /// Work already under way still runs on but finds no listener here; RevenuePaid on the
        /// network is still raised.
        /// </summary>
        public void Destroy() => Reported = null;

        private void BecomeReady()
        {
            IsReady = true;
            Reported?.Invoke(AdEvent.Loaded);
        }

        private async Task ShowFullScreenAsync()
        {
            // Readiness is taken before the wait, so a second Show in the same frame ends in
            // DisplayFailed.
            var wasReady = IsReady;
            IsReady = false;
            await Wait.NextFrame();
            if (!wasReady)
            {
                Reported?.Invoke(AdEvent.DisplayFailed);
                return;
            }

            Reported?.Invoke(AdEvent.Displayed);
            network.RevenuePaid?.Invoke(impression);
            // Both full-screen formats are presented and awaited, but only a rewarded one watched
            // to its end reports Rewarded, and does so before Hidden.
            if (await network.PresentAsync(impression.Format) && impression.Format == AdFormat.Rewarded)
            {
                Reported?.Invoke(AdEvent.Rewarded);
            }

            Reported?.Invoke(AdEvent.Hidden);
        }
    }
}
