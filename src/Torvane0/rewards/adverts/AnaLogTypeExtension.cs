namespace Torvane0.Ad;

/// <summary>Shows a rewarded video, named by the analytics event that it logs. Success may be reported before the call returns.</summary>
public static class AnaLogTypeExtension
{
    /// <summary>A video that is closed early runs neither action.</summary>
    public static void ShowRewardVideoAd(this AnaLogType logType, Action? onSuccess, Action? onFailed = null, params int[] parameters) =>
        DummyInterstitialAd.ShowRewardVideoAd([logType], onSuccess, onFailed, parameters);

    /// <inheritdoc cref="ShowRewardVideoAd(AnaLogType, Action, Action, int[])"/>
    public static void ShowRewardVideoAd(this AnaLogType[] logTypes, Action? onSuccess, Action? onFailed = null, params int[] parameters) =>
        DummyInterstitialAd.ShowRewardVideoAd(logTypes, onSuccess, onFailed, parameters);

    /// <summary>For a flow that waits on the video: one of the actions always runs, as closing early counts as a failure.</summary>
    public static void ShowRewardVideoAdToEnd(this AnaLogType logType, Action? onSuccess, Action? onFailed, params int[] parameters) =>
        DummyInterstitialAd.ShowRewardVideoAd([logType], onSuccess, onFailed, parameters, onAbandoned: onFailed);

    /// <summary>True when the video counted as watched.</summary>
    public static async Task<bool> ShowRewardVideoAdAsync(
        this AnaLogType logType, CancellationToken cancellationToken = default, params int[] parameters)
    {
        bool? isWatched = null;
        logType.ShowRewardVideoAdToEnd(() => isWatched = true, () => isWatched = false, parameters);
        await Wait.Until(() => isWatched is not null, cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        return isWatched == true;
    }
}
