/*
 * Decides whether an interstitial that is due gets shown or skipped, and shows it.
 * AdService.StateReadyToShowInterstitial carries the progress: a caller first moves it off Normal,
 * as the rewarded fallback does with Ready, and it then passes through Preparing and Showing back
 * to Normal. ShowInterstitialIfEnableAsync makes the checks and hands over to
 * ShowInterstitialAsync, which mutes the game and tries a network advert or a dummy.
 */
namespace Torvane0.Rewards;

partial class DummyInterstitialAd
{
    /// <summary>Shows the interstitial that is due. Once skipped it is no longer due.</summary>
    public static async Task<ResultTypeInterstitial> ShowInterstitialIfEnableAsync(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        // The skips for a run and for the pass come before the test for Normal, so they report a
        // skip even when no interstitial is due.
        if (RunGameService.IsNow && PlayerDatas.GetExActivePlayerRun() is not null)
            return Skip(ResultTypeInterstitial.SuccessSkipExRunTicket);
        if (AttackFlagService.I.Data.Value.IsNow && AttackAdSkipService.I.Data.Value.IsInEffectAdSkip)
            return Skip(ResultTypeInterstitial.SuccessSkipAdSkipPass);
        if (AdService.StateReadyToShowInterstitial == StateReadyToShowInterstitial.Normal)
            return ResultTypeInterstitial.ErrorShouldShowInterstitial;

        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Preparing;
        return IsAdvertFreePlayer || DebugService.Ad.CanSkipInterstitialAd
            ? Skip(ResultTypeInterstitial.SuccessSkipSpecifiedPlayerId)
            : await ShowInterstitialAsync(cancellationToken);
    }

    /// <summary>Ends as soon as a real advert is on its way, but only when a dummy has been closed.</summary>
    public static async Task<ResultTypeInterstitial> ShowInterstitialAsync(CancellationToken cancellationToken = default)
    {
        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Showing;
        await MainThread.Switch(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        var advert = AdService.MaxInterstitial;
        // The callbacks are set before ShowIfEnable, so that a close or a failure finds the
        // handler that brings the sound back. Without an advert the whole assignment is skipped.
        advert?.OnClosed = advert.OnFailed = AdService.UnMute;
        AdService.Mute();
        var isDummyForced = !ApplicationExtension.IsPrd && DebugService.Ad.CanShowDummyInterstitialAdForce;
        // A forced dummy short-circuits this line, so the network advert is not even asked to
        // show.
        var isShown = !isDummyForced && advert?.ShowIfEnable() == true;
        var dummy = isDummyForced || (!isShown && DebugService.Ad.CanShowDummyInterstitialAdSpare)
            ? PrefabsType.DummyInterstitialAd.InstantiateThis<DummyInterstitialAd>()
            : null;
        dummy?.OnHide = AdService.UnMute;

        // The state returns to Normal once the showing has been started, not when the advert is
        // closed.
        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Normal;
        if (!isShown && dummy is null)
        {
            // With nothing on screen there is no close to wait for, so the mute is undone here.
            AdService.UnMute();
            return ResultTypeInterstitial.ErrorInterstitialShow;
        }

        await CommonLoading.I.GiveWayToAsync(dummy, cancellationToken);
        return ResultTypeInterstitial.Success;
    }

    private static ResultTypeInterstitial Skip(ResultTypeInterstitial reason)
    {
        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Normal;
        return reason;
    }
}
