namespace Torvane0.Rewards;

/// <summary>The advert flows, and the house advert that stands in when no other is ready.</summary>
public sealed partial class DummyInterstitialAd : Component
{
    // TODO(rewards): show the video
    public static void ShowRewardVideoAd(AnaLogType[]? logTypes, Action? onSuccess, Action? onFailed, string[]? parameters = null) =>
        onFailed?.Invoke();

    // TODO(rewards): show the interstitial that is due
    public static Task ShowInterstitialIfEnableAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
