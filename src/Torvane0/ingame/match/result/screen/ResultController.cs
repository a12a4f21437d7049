namespace Torvane0.Ingame.Result;

/// <summary>The screen that closes a match, a tower floor, a boss stage or a run. Its result has already been paid.</summary>
public sealed partial class ResultController(bool isWin, bool isBossStage) : BaseAnimator
{
    private const string ShowState = "Show";

    private static readonly SceneRef<ResultController> Live = new();

    private ResultLabel? _panel;
    private bool _hasShown;

    public static ResultController? I => Live.Value;

    /// <summary>The five-player final still to be paid. It does nothing until the result has finished, and is null once paid.</summary>
    public static Action? GetDravikFiveRewardCb { get; set; } = () => { };

    /// <summary>Called once, when the entrance and the level bars have finished.</summary>
    public Action? OnFinishedEffect { get; set; }

    public static void ResetDravikFiveRewardCb() => GetDravikFiveRewardCb = () => { };

    public void Init(CopiedBattleResultEntity entity)
    {
        InitHeaderText(entity);
        _hero?.Show(entity);
        FetchAndRefreshScoreAsync(entity, Lifetime).Forget();
        InitVideoBonus(entity);
    }

    public void Show(CopiedBattleResultEntity entity)
    {
        _confetti?.SetActive(entity.IsWin);
        _buttonSkip.OnClick.RefreshListenerWithSE(Skip);
        Play(ShowState, FinishShowing);
    }

    public void Skip()
    {
        Stop();
        _buttonSkip.SetActive(false);
        SkipCurrentAnimation(FinishShowing);
    }

    public void SetActiveResultBgRaycastTarget(bool isActive) => _bg.RaycastTarget = isActive;

    public void InitBossFailUI()
    {
        _bossFailure?.Active = true;
        _buttonReturn?.OnClick.RefreshListenerWithSE(() => IngameCharaService.OnTapLeaveRoom(false, null, Lifetime).Forget());
    }

    public void RefreshBestWeekdayTreasureCount() => _panel?.RefreshBestWeekdayTreasureCount();

    public Label? TextScoreLabel() => _panel?.ScoreLabel;

    protected override void OnCreate()
    {
        base.OnCreate();
        Live.Value = this;
    }

    // Coming back from watching the match must not replay the entrance.
    protected override void OnEnable()
    {
        if (_hasShown)
            Animator?.Play(ShowState, 1);
    }

    private async Task FetchAndRefreshScoreAsync(CopiedBattleResultEntity entity, CancellationToken token)
    {
        if (isBossStage)
            return;

        _panel = ResultLabel.TemplateFor(entity)?.InstantiateThis<ResultLabel>(_labelParent);
        _panel?.Refresh(entity);

        // A grand prix card has no line for the place, but the popup of a new record that follows it has.
        var needsRank = _panel is { ShowsRank: true } || VorgelGameMode.RaceGP.IsNow();
        if (!needsRank || ThisMatch.Mode.IsSkipSendRanking() || EventGameService.EventIdInOneGame < 1)
            return;

        await Wait.While(() => MainController.Instance.IfAlive() is { ScorePost.IsCompleted: false }, token);
        var (result, rank) = await EventGameService.FetchRankingAsync(EventGameService.EventIdInOneGame, "", token);
        if (this.IsAlive && result.IsSuccess() && rank > 0)
            _panel?.RefreshRank(rank);
    }

    private void FinishShowing()
    {
        if (_hasShown)
            return;

        _hasShown = true;
        _buttonSkip.SetActive(false);
        CompletedResultAnimation(Lifetime).Forget();
    }

    private async Task CompletedResultAnimation(CancellationToken token)
    {
        if (isWin)
            GAM.I?.PlayOneShotSeAsync("se_win_result", token).Forget();
        foreach (var bar in _panel?.Bars ?? [])
            await bar.RefreshLvRoutine();
        OnFinishedEffect?.Invoke();
    }
}
