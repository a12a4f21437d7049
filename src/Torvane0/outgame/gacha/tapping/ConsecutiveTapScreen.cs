/*
 * Runs one tapping round from count-down to result. OnStart shows the count-down and hands it
 * StartRound, which sets the end time and the goal callback on ConsecutiveTapService; OnUpdate
 * calls that service on every frame. Taps raise the service's TapCount, which the result popup
 * reads as well. The goal callback keeps a new best score, waits two seconds and opens the popup,
 * and hiding the popup destroys this screen.
 */
namespace Torvane0.Outgame;

/// <summary>One round of the tapping game: a count-down, then every tap counts until the time is up.</summary>
[Prefab(PrefabsType.RendaGachaScreen)]
public sealed partial class ConsecutiveTapScreen : Component
{
    private const string BackgroundPrefix = "Textures/Outgame/Gacha/RendaKakin/bgDaily";
    private const int EditorTapWorth = 30;
    private const float GoalSeconds = 2;

    private bool _isPointerDownNow;

    /// <summary>Whether the result offers an extra round for a video.</summary>
    public bool CanShowVideo { get; set; }

    /// <summary>The length of this round, in seconds.</summary>
    public int TapTime { get; set; } = 10;

    public static float ExtraSeconds => MasterDatas.GetParam("additional_time_consecutive_tap", 5);

    public static void Show(int tapTime, bool canShowVideo)
    {
        // TapTime is first read in StartRound and CanShowVideo in GoalAsync, so both can still be
        // set after the screen is instantiated.
        if (PrefabsType.RendaGachaScreen.InstantiateThis<ConsecutiveTapScreen>() is { } screen)
            (screen.TapTime, screen.CanShowVideo) = (tapTime, canShowVideo);
    }

    protected override void OnCreate() => MWUtil.Time.Hold().AddTo(this);

    protected override void OnStart()
    {
        MasterDatas.OnMasterInited(this, () =>
        {
            var param = ConsecutiveTapService.CurrentGachaTerm.TapParam();
            // A term without parameters falls back to background 0, and the number is padded to
            // three digits: bg_id 7 gives a name ending in bgDaily007.
            _imageBg.Refresh($"{BackgroundPrefix}{param?.bg_id ?? 0:000}");
            _ground.MaxScore = param.MaxTapScore();
        });
        _bgAnimator.Stop();
        _countDown.Show(StartRound);
    }

    protected override void OnUpdate() => ConsecutiveTapService.Update();

    /// <summary>
    /// The popup calls this after the video; canShowVideo is false, so an extra round can't offer a
    /// further one.
    /// </summary>
    private static void StartExtraRound()
    {
        var term = ConsecutiveTapService.CurrentGachaTerm;
        Show(term.TapParam()?.time_1 ?? (int)ExtraSeconds, canShowVideo: false);
        AnaLogType.start_renda.LogEvent($"2nd:{term?.id}");
    }

    private static void KeepBestScore()
    {
        var termId = ConsecutiveTapService.CurrentGachaTerm?.id ?? 0;
        // An equal score isn't saved: with 120 stored, 120 taps return here and 121 are written.
        if (ConsecutiveTapService.GetCurrentPlayerData(termId).MaxScore >= ConsecutiveTapService.TapCount)
            return;

        PlayerDatas.GetOrAdd<PlayerConsecutiveTapGachaEntity>(termId).MaxScore = ConsecutiveTapService.TapCount;
        PlayerDatas.SaveAsync<PlayerConsecutiveTapGachaEntity>().Forget();
    }

    private void StartRound()
    {
        foreach (var animator in Animators)
        {
            animator.SetActive(true);
            animator.Show();
        }

        _particles.ForEach(particles => particles.Active = true);
        _eventTrigger.Down.AddListener(_ => _isPointerDownNow = true);
        _eventTrigger.Up.AddListener(_ => CountTap());
        ConsecutiveTapService.GoalAt = MWUtil.Time.GetUtcNowDateTime().AddSeconds(TapTime);
        ConsecutiveTapService.OnGoal = () => GoalAsync().Forget();
        ConsecutiveTapService.Update();
    }

    /// <summary>
    /// Counts on release and clears the flag, so an Up without a new Down adds nothing.
    /// </summary>
    private void CountTap()
    {
        // A finger lifted after the time is up must not change the score that has been kept.
        if (!_isPointerDownNow || ConsecutiveTapService.OnGoal is null)
            return;

        _isPointerDownNow = false;
        GAM.I?.PlaySeAsync("se_consecutive_tap", false, Lifetime).Forget();
        ConsecutiveTapService.TapCount += ApplicationExtension.IsEditor ? EditorTapWorth : 1;
    }

    private async Task GoalAsync()
    {
        foreach (var animator in Animators)
            animator.Stop();
        // Done before the wait, so the score is kept even if the screen is gone afterwards, and
        // the popup's best score includes this round.
        KeepBestScore();
        await CommonLoading.I.WhileAsync(() => Wait.Seconds(GoalSeconds).SuppressCancellation());
        if (!this.IsAlive || BasePopup.Open<PopupRendaResult>() is not { } popup)
            return;

        popup.OnHide += () => Node.Destroy();
        if (CanShowVideo)
            popup.OnRewardVideoShown = StartExtraRound;
    }
}
