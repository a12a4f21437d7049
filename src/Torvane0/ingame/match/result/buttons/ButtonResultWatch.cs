/*
 * Builds the result screen's watch button and rechecks on the timer whether anyone is left to
 * watch, destroying the button's node when not.
 */
namespace Torvane0.Ingame.Result;

/// <summary>Leads to watching the rest of the match, and goes away once there is nothing to watch.</summary>
public sealed class ButtonResultWatch : IntervalUpdateMonoBehaviour
{
    private Button _button = null!;

    public Action? OnTap { get; set; }

    /// <summary>
    /// Five and race matches ask whether others still run. Elsewhere a win is pointless only in
    /// survival or wolf, and a loss once at most one survivor remains; with no Field that
    /// comparison is false, so the button stays.
    /// </summary>
    private static bool IsPointless => ThisMatch.IsRun || ThisMatch.IsTower
        || (ThisMatch.IsFive || ThisMatch.IsRace ? !MainController.HasOthersRunning
            : IngameService.IsResultWin ? ThisMatch.IsSurvival || ThisMatch.IsWolf
            : ThisMatch.Field?.Survivors.Count <= 1);

    protected override Node Layout() =>
        (_button = FaceButton(Tone.Violet, Icon("Icons/Menu/Eye", 40), Outlined("観戦", Theme.TextLarge)).Wide(168)).Node;

    protected override void OnStart()
    {
        _button.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke());
        _onTimerFrameEvent = () =>
        {
            if (IsPointless)
                Node.Destroy();
        };
        // Checked once right away, so a pointless button does not linger until the first tick.
        _onTimerFrameEvent();
    }
}
