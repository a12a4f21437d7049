/*
 * Keeps a row of timers of which Refresh leaves at most one active. OnCreate starts two
 * subscriptions that end with the component: one waits for the master data and a map id and then
 * calls Arm, the other calls Refresh every 0.3 seconds. FittingTimer looks at the tower first and
 * then at the game mode. The race timer is made in Arm, so a race shows none until then.
 */
namespace Torvane0.Ingame;

/// <summary>Shows the one timer that fits the match, and arms its time limit.</summary>
public sealed class MainTimers(Node normal) : Component
{
    private const int MapTimeoutSeconds = 300;
    private static readonly TimeSpan RefreshInterval = TimeSpan.FromSeconds(0.3);

    private TowerTimer _tower = null!;
    private Node _dravikFiveEarly = null!;
    private FortressTimerEarly _fortressEarly = null!;
    private FortressTimerLator _fortressLator = null!;
    private RaceTimer? _race;

    public void Refresh()
    {
        var shown = FittingTimer();
        // When nothing fits, as in DravikFive, shown is null, no child equals it and the whole row
        // is hidden.
        foreach (var timer in Node.Children)
            timer.SetActive(timer == shown);

        // The null test in the second branch matters: with nothing to show and no race timer, null
        // would equal null and _race would be used.
        if (shown == _tower.Node)
            _tower.RefreshCountDown((float)IngameService.PastTime);
        else if (shown is not null && shown == _race?.Node)
            _race.Refresh(ThisMatch.Field);
    }

    protected override Node Layout() => Row(
        normal.Hidden(),
        _dravikFiveEarly = Node.Create<WolfTimer>().Hidden(),
        _tower = Node.Create<TowerTimer>().Hidden(),
        _fortressEarly = Node.Create<FortressTimerEarly>().Hidden(),
        _fortressLator = Node.Create<FortressTimerLator>().Hidden());

    protected override void OnCreate()
    {
        ObservableExtensions.WaitUntil(static () => MasterDatas.IsInited && IngameService.CurMapId > 0, MapTimeoutSeconds)
            .SubscribeWith(Arm).AddTo(this);
        Observable.Interval(RefreshInterval).Subscribe(_ => Refresh()).AddTo(this);
    }

    /// <summary>
    /// Time running out kills the local character alone; without one, nothing happens.
    /// </summary>
    private static void TimeUp() => ThisMatch.Me?.KillIfEnable(CauseOfDeath.Timeup);

    private Node? FittingTimer()
    {
        if (IngameService.CurOfflineMapType.IsTower())
        {
            // Without a selected tower, or with a kind that has no gimmick counter, the plain
            // tower timer is used. Other kinds switch timers once their gimmicks are completed.
            if (TowerService.SelectedTower?.GameModeType is not { } kind || !kind.CanShowTimerWithGimmickCounter())
                return _tower;

            return kind.HasCompletedGimmicks() ? _fortressLator.Node : _fortressEarly.Node;
        }

        return IngameService.CurrentGameMode switch
        {
            var mode when mode.IsRace() => _race?.Node,
            VorgelGameMode.DravikFive => null,
            VorgelGameMode.Wolf => _dravikFiveEarly,
            _ => normal,
        };
    }

    private void Arm()
    {
        var limit = IngameService.CurMapEntity.TimeLimit;
        _tower.Init(limit, TimeUp);
        // Either fortress timer may be the one in use when time runs out, so both get the handler.
        _fortressEarly.OnTimeup = _fortressLator.OnTimeup = TimeUp;

        if (!IngameService.CurrentGameMode.IsRace())
            return;

        _race = PrefabsType.RaceMain.InstantiateThis<RaceTimer>(Node);
        _race?.Init(limit, TimeUp);
    }
}
