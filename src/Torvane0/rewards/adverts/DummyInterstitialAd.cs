namespace Torvane0.Rewards;

/// <summary>The advert flows. An instance is the countdown that test builds show in place of an interstitial.</summary>
[Prefab(PrefabsType.DummyInterstitialAd)]
public sealed partial class DummyInterstitialAd : DummyRewardAd
{
    private static bool IsAdvertFreePlayer =>
        MasterDatas.WordDictionary.GetValueOrDefault("ad_invisible_pid") is { Length: > 0 } id
        && id == PlayerDatas.PlayerEntity.OldPlayerId;

    /// <summary>When no video can be shown, an interstitial earns the reward instead.</summary>
    /// <param name="onAbandoned">Runs in place of both others when the player closes the video early.</param>
    public static void ShowRewardVideoAd(
        AnaLogType[]? logTypes, Action? onSuccess, Action? onFailed, int[]? parameters = null, Action? onAbandoned = null)
    {
        if (IsAdvertFreePlayer || AttackAdSkipService.IsForceSkipAd)
            Succeed();
        else if (!AdService.IsExistsRewardedStock())
            FallBack();
        else
            new RewardedShow(Succeed, FallBack, onAbandoned).Start(AdService.MaxRewarded!);

        void Succeed()
        {
            onSuccess?.Invoke();
            foreach (var logType in logTypes ?? [])
                logType.LogEvent(parameters ?? []);
            PlayerDatas.AddChallengeProgress(TaskChallenge.WatchVideo, 1);
        }

        void FallBack() => ShowInterstitialOnFailedAsync(Succeed, onFailed).Forget();
    }

    private static async Task ShowInterstitialOnFailedAsync(Action onSuccess, Action? onFailed)
    {
        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
        ((await ShowInterstitialIfEnableAsync()).IsSuccess() ? onSuccess : onFailed)?.Invoke();
    }
}
