/*
 * Keeps a full-screen advert in stock by answering the unit's reports: a failed load is retried
 * after a growing wait, and a closed or undisplayable advert is replaced at once.
 */
namespace Torvane0.Database.Service;

/// <summary>An advert that covers the screen and keeps its next showing loaded.</summary>
public abstract class FullScreenAd : BaseMaxAd
{
    private const int MaxBackOffPower = 6;

    private int _retryAttempt;

    /// <summary>
    /// Load is sealed, so this call cannot run a subclass override before that subclass is
    /// constructed.
    /// </summary>
    protected FullScreenAd(AdFormat format, string adUnitId) : base(format, adUnitId, AdPosition.Center) => Load();

    public sealed override void Load() => AdUnit.Load();

    public override bool IsReady() => AdUnit.IsReady;

    protected override void OnReported(AdEvent report)
    {
        switch (report)
        {
            case AdEvent.Loaded:
                _retryAttempt = 0;
                break;
            case AdEvent.LoadFailed:
                LoadAfterBackOffAsync().Forget();
                break;
            case AdEvent.DisplayFailed:
                // Loading comes first, so the next advert is requested even if the callback
                // throws.
                Load();
                OnFailed?.Invoke();
                break;
            case AdEvent.Hidden:
                Load();
                OnClosed?.Invoke();
                break;
            case AdEvent.Rewarded:
                OnSucceeded?.Invoke();
                break;
        }
    }

    private async Task LoadAfterBackOffAsync()
    {
        // Waits 2, 4, 8, 16, 32, then 64 seconds from the sixth failure on, until a load succeeds.
        await Wait.Seconds(1 << Math.Min(++_retryAttempt, MaxBackOffPower));
        Load();
    }
}
