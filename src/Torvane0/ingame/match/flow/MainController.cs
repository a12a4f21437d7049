namespace Torvane0.Ingame;

/// <summary>The stage driver: it starts a match, judges it and ends it. All that it starts ends with the scene.</summary>
public sealed partial class MainController : Component
{
    private static readonly SceneRef<MainController> Live = new();

    private BossChara? _bossBody;
    private bool _isBossStageFinished;

    public static MainController? Instance { get => Live.Value; private set => Live.Value = value; }

    public bool _isInfectionGame { get; private set; }

    /// <summary>The local player starts this match as the infection monster.</summary>
    public bool _isInfectionUser { get; private set; }

    private static GridController? Field => ThisMatch.Field;

    private static CanvasController? Overlay => CanvasController.Instance.IfAlive();

    private static PlayerChara? Me => ThisMatch.Me;

    /// <summary>The field, once the count-down is over.</summary>
    private static GridController? RunningField => IngameService.HasCompletedCountDown ? Field : null;

    private static VorgelGameMode Mode => IngameService.CurrentGameMode;

    private static OfflineMapType MapType => IngameService.CurOfflineMapType;

    /// <summary>Leaves the match; the home screen reports the error. Only the first exit of a match counts.</summary>
    public static void BackHomeWithError(ErrorTypeIngame typeError, string? content = null)
    {
        if (!IngameService.HasCompletedCountDown)
            Instance?.GiveBackEntry();

        IngameCharaService.OnTapLeaveRoom(withoutInterstitial: true, new IngameResult(typeError, content)).Forget();
    }

    protected override void OnCreate()
    {
        Instance = this;
        ResetMatchState();
        App.PauseChanged += OnApplicationPause;
        PublishFrameRate();
    }

    protected override void OnStart()
    {
        InitAsync(Lifetime).Forget();
        StartUpdateBgmAsync(Lifetime).Forget();
    }

    protected override void OnUpdate()
    {
        IngameService.UpdatePastTime();
        UpdateGoalTileFinish();
        UpdateGoalGateFinish();
    }

    protected override void OnDestroy() => App.PauseChanged -= OnApplicationPause;

    private static void ResetMatchState()
    {
        IngameService.Init();
        IngameCharaService.Init();
        BlueKeyService.Init();
        BigFlagService.Init();
        WolfService.Init();
        GatherService.Init();
        IngameResultService.IngameResultInfo = new IngameResult();

        // Left over from an earlier loss, it would pay and post that result again.
        ResultController.ResetDravikFiveRewardCb();

        // Votes of a match that ended without a result would count in this one.
        Multiplayer.LocalPlayer.SetSourceVotedPlayerIds("");
    }

    private static void PlaySe(string name) => GAM.I?.PlaySeAsync(name).Forget();

    private static void Notify(string text) => GlobalEventDispatcher.Invoke(DispatchEventType.ShowIngameNotification, text);

    private static void SaveProfile() => PlayerDatas.SaveAsync<PlayerEntity>().Forget();

    private void Win(WinReason reason) => ShowResultWinAsync(reason, Lifetime).Forget();

    private void Every(double seconds, Action work) =>
        Observable.Interval(TimeSpan.FromSeconds(seconds)).Subscribe(_ => work()).AddTo(this);
}
