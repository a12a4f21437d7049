namespace Torvane0.Rewards;

/// <summary>One showing of a rewarded video, with the game muted and blocked. It reports at most one outcome.</summary>
internal sealed class RewardedShow(Action onSuccess, Action onFailed, Action? onAbandoned)
{
    /// <summary>A network may report the reward just after the close.</summary>
    private const float LateRewardSeconds = 0.25f;

    /// <summary>Whoever waits for the outcome has booked it by then.</summary>
    private const float ClockHoldAfterSeconds = 0.5f;

    private bool shownAlmostAll;
    private bool isClosed;
    private IDisposable? _loading;
    private IDisposable? _clockHold;
    private bool _hasEnded;

    private static bool IsTestBuild => !ApplicationExtension.IsPrd;

    public void Start(BaseMaxAd advert)
    {
        AdService.Mute();
        _loading = CommonLoading.I.Hold();
        _clockHold = MWUtil.Time.Hold();
        advert.OnSucceeded = IsTestBuild && DebugService.Ad.IsSkipVideoAdSuccessCallback ? null : () => End(onSuccess);
        advert.OnFailed = IsTestBuild && DebugService.Ad.IsSkipVideoAdFailedCallback ? null : () => End(onFailed);
        advert.OnClosed = OnClosed;
        After((int)MasterDatas.GetParam("video_timeout_almost_all_show", 20), () => shownAlmostAll = !isClosed);
        After((int)MasterDatas.GetParam("video_timeout_close_but_no_rewarded", 45), () => End(shownAlmostAll ? onSuccess : onAbandoned));
        if (!advert.ShowIfEnable())
            End(onFailed);
    }

    private static void After(double seconds, Action action) =>
        Observable.Timer(TimeSpan.FromSeconds(seconds), Time.Unscaled).Subscribe(_ => action());

    /// <summary>Only once: later, the sound may belong to the next advert.</summary>
    private void RestoreGame()
    {
        if (_loading is null)
            return;
        _loading.Dispose();
        _loading = null;
        After(ClockHoldAfterSeconds, () => _clockHold?.Dispose());
        AdService.UnMute();
    }

    private void OnClosed()
    {
        isClosed = !(IsTestBuild && DebugService.Ad.IsSkipVideoAdCloseCallback);
        // The game stays blocked while an outcome is due, so that the screen which is to hear of it cannot be left.
        if (isClosed && !shownAlmostAll && onAbandoned is not null)
            After(LateRewardSeconds, () => End(onAbandoned));
        else
            RestoreGame();
    }

    private void End(Action? outcome)
    {
        if (_hasEnded)
            return;
        _hasEnded = true;
        RestoreGame();
        outcome?.Invoke();
    }
}
