namespace Torvane0.Jump;

/// <summary>The scene of the jumping game: it owns the state of the run, which everything else in the scene follows.</summary>
[Scene(nameof(SceneType.Jump))]
public sealed partial class GameStatement : Component, IJumpTitleDelegate, IJumpResultDelegate
{
    private JumpEntity? _openAtStart;

    public ReactiveProperty<GameStatementData> Data { get; } = new();

    /// <summary>An event that ends during the visit still counts the run.</summary>
    public JumpEntity? Event => JumpService.GetEnable() ?? _openAtStart;

    /// <summary>
    /// The day or the event has ended since the scene was opened, for which the clock stands still. The next event begins a second after
    /// the end of the last.
    /// </summary>
    private bool IsTitleOutdated =>
        Data.Value.GameStatementType == GameStatementType.Title && JumpService.ReviveHeight == 0
        && OutgameBaseScreen.IsFree
        && (MWUtil.Time.HasPassedMeanwhile(MWUtil.Time.GetNext15H())
            || (Event is { } jump && MWUtil.Time.HasPassedMeanwhile(jump.EndDateTime.AddSeconds(1))));

    /// <summary>Tells a component of the scene the state now, and every change for as long as it lives.</summary>
    public static void Follow(Component follower, Action<GameStatementData> refresh) =>
        Scene.Find<GameStatement>()?.Data.Subscribe(refresh).AddTo(follower);

    public void JumpTitleButtonStartFreeTapped()
    {
        Enter(GameStatementType.StartCountDown);
        AnaLogType.Jump_Start_Free.LogEvent();
    }

    public void JumpTitleButtonStartVideoTapped() =>
        AfterVideoAsync(AnaLogType.EVW_Jump_Start, () => Enter(GameStatementType.StartCountDown)).Forget();

    public void JumpTitleButtonReturnTapped() => SceneType.Outgame.Load();

    public void JumpTitleButtonRewardTapped()
    {
        if (Event is not { } jump)
        {
            Log.Error("開催中のJumpがありません");
            return;
        }

        var rewards = RewardsOf(jump);
        rewards.Reverse();
        BasePopup.Open<PopupJumpReward>()?.Data.Value = new(JumpRewardRuleType.Best, jump, rewards, JumpService.RecordOf(jump));
    }

    public void JumpTitleCompleteCountDown() => Enter(GameStatementType.Now);

    public void JumpTutorialButtonRewardTapped() => TutorialType.Jump.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    public void JumpResultButtonReviveTapped() => AfterVideoAsync(AnaLogType.EVW_Jump_Revive, () =>
    {
        JumpService.ReviveHeight = Data.Value.ThisGameScore;
        JumpService.ReviveRemainCount = Math.Max(Data.Value.ReviveRemainCount - 1, 0);
        SceneType.Jump.Load(isContinued: true);
    }).Forget();

    public void JumpResultButtonReturnTapped()
    {
        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
        DummyInterstitialAd.ShowInterstitialIfEnableAsync().Forget();
        JumpService.ReviveHeight = 0;
        SceneType.Jump.Load();
    }

    // As the root it starts last, after the character has refilled the revives of a new series.
    protected override void OnStart()
    {
        PM.I.CurRenderMode = DrawSpace.Overlay;
        GAM.I?.PlayBGMAsync("bgm_normal", BgmType.Jump, Lifetime).Forget();
        PlayerDatas.ReloadAudioVolume();
        _player.Data.Subscribe(RefreshJumpPlayer).AddTo(this);
        (_title.Delegate, _result.Delegate) = (this, this);
        InitAsync().Forget();
        Observable.Interval(TimeSpan.FromSeconds(1)).Where(_ => IsTitleOutdated).Take(1).Subscribe(_ => SceneType.Jump.Load()).AddTo(this);
        AdService.HideHeaderBanner();
        AdService.HideFooterBanner();
        if (ApplicationExtension.CanShowDebugTools)
            Node.Create<JumpDebugController>();
    }

    private async Task InitAsync()
    {
        await Wait.Until(() => PlayerDatas.HasInit, Lifetime);
        _openAtStart = JumpService.GetEnable();
        var record = _openAtStart is null ? new PlayerJumpEntity() : JumpService.RecordOf(_openAtStart);
        Data.Value = Data.Value with
        {
            BestScore = record.BestScore,
            TotalScore = record.TotalScore,
            ReviveRemainCount = JumpService.ReviveRemainCount,
        };
    }

    private void Enter(GameStatementType state) => Data.Value = Data.Value with { GameStatementType = state };

    private async Task AfterVideoAsync(AnaLogType video, Action onGranted)
    {
        if (await video.ShowRewardVideoAdAsync(Lifetime))
        {
            onGranted();
            return;
        }

        VideoFailure.Report();
        Log.Warning("広告視聴失敗");
    }
}
