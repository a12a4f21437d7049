namespace Torvane0.Online;

/// <summary>The line under the five-player mode: its pitch, or the time left of a time attack.</summary>
public sealed class DravikFiveTimeAttackText : BaseRefresher
{
    private Label _text = null!;

    /// <summary>Null unless a time attack is running.</summary>
    public static TimeSpan? TimeLeft =>
        PlayerDatas.PlayerEntity is { ContinuousDravikFiveCount: > 0 } player
        && player.NextDravikFiveTimeLimitAt - MWUtil.Time.GetRunningNow() is > 0 and var seconds
        && SpinService.GetCurrentSpin().id > 0
            ? TimeSpan.FromSeconds(seconds)
            : null;

    public override void Refresh() =>
        _text.Text = TimeLeft is { } left
            ? $"タイムアタック中! 残り {left.ToRemainTimeString()}"
            : $"{DravikFiveService.FullEscape}人で逃げてドラヴィクVを目指そう！";

    protected override Node Layout() => _text = Outlined(size: Theme.TextSmall);
}
