namespace Torvane0.Database.Service;

/// <summary>How an attempt to show an interstitial ended.</summary>
public enum ResultTypeInterstitial
{
    Success,
    ErrorInterstitialShow,
    ErrorShouldShowInterstitial,
    ErrorHalvernNotReady,
    SuccessSkipSpecifiedPlayerId,
    SuccessDebugForceSkip,
    ErrorForceDebug,
    SuccessSkipAdSkipPass,
    SuccessSkipExRunTicket,
}

public static class ResultTypeInterstitialExtension
{
    /// <summary>A skip by pass or ticket does not count.</summary>
    public static bool IsSuccess(this ResultTypeInterstitial type) => type is ResultTypeInterstitial.Success
        or ResultTypeInterstitial.SuccessSkipSpecifiedPlayerId or ResultTypeInterstitial.SuccessDebugForceSkip;
}
