namespace Torvane0.Rewards;

/// <summary>The waiting popup with its banner, and the video of a campaign.</summary>
public static class AdLoadingService
{
    /// <summary>Ends when the player has closed the popup. Cancelling leaves it open.</summary>
    public static Task ShowLoadingPopupAsync(CancellationToken cancellationToken = default) =>
        ShowLoadingPopupAsync<PopupInterstitial>(PopupInterstitial.Path(), AssetLoadType.AssetBundle, null, cancellationToken);

    /// <inheritdoc cref="ShowLoadingPopupAsync(CancellationToken)"/>
    public static async Task ShowLoadingPopupAsync<T>(
        string path, AssetLoadType loadType, Action<T>? onInit, CancellationToken cancellationToken = default) where T : PopupInterstitial
    {
        await MainThread.Switch(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        if (PlayerDatas.PlayerEntity.BattleJoinCount < 1)
            AnaLogType.arrival_On_First_Rectangle_Ad.LogEventOnce("1");
        if (PM.I.Open<T>(path, loadType, null) is not { } popup)
            return;
        AdService.MaxRectangleBanner?.ShowIfEnable();
        popup.NoEvent = AdService.HideRectangleBanner + popup.NoEvent;
        onInit?.Invoke(popup);
        await popup.WaitForCloseAsync(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
    }

    /// <summary>One of the actions always runs.</summary>
    public static void ShowCampaignAd(Action? success, Action? fail) =>
        AnaLogType.EVW_SpecialChance.ShowRewardVideoAdToEnd(success, fail);
}
