namespace Torvane0.Outgame;

/// <summary>The time left in a round of the tapping game.</summary>
public sealed class RemainTimeCounter : Component
{
    private Label _text = null!;
    private int? _seconds;

    protected override Node Layout() => _text = Outlined(size: Theme.TextHuge);

    // A timer of its own would drift against the game clock and skip seconds.
    protected override void OnLateUpdate()
    {
        var seconds = (int)ConsecutiveTapService.Remain.TotalSeconds;
        if (seconds != _seconds)
            (_seconds, _text.Text) = (seconds, ConsecutiveTapService.Remain.ToRemainTimeStringMinSecOnly());
    }
}
