namespace Torvane0.UI;

/// <summary>Records on which popup a player who has not played yet leaves the game.</summary>
public static class FirstVisitLog
{
    public static void LogLeavingBeforeFirstMatch(this BasePopup popup, AnaLogType type, Func<bool>? condition = null) =>
        Observable.FromEvent<bool>(handler => App.PauseChanged += handler, handler => App.PauseChanged -= handler)
            .Where(isPaused => isPaused && PlayerDatas.HasInit && PlayerDatas.PlayerEntity.BattleJoinCount < 1)
            .Where(_ => condition?.Invoke() ?? true)
            .Subscribe(_ => type.LogEvent())
            .AddTo(popup);
}
