/*
 * Shows kills as a number and as a bar, for an infected player in survival only. Each Refresh
 * first decides whether the panel is visible and fills it only if it is.
 */
namespace Torvane0.Ingame;

/// <summary>An infected player's kills against their goal.</summary>
public sealed class IngameInfectionKillCountUI : BaseRefresher
{
    private Label _textCount = null!;
    private Label _textMax = null!;
    private Slider _slider = null!;
    /// <summary>
    /// Negative until the goal has been looked up.
    /// </summary>
    private int _goalKillCountInfection = -1;

    public override void Refresh()
    {
        var me = ThisMatch.Me;
        SetActive(ThisMatch.IsSurvival && me is { IsInfection: true });
        if (me is null || !Node.Active)
            return;

        // Looked up once, with the skin worn at the first visible refresh; a later change of skin
        // keeps this goal.
        if (_goalKillCountInfection < 0)
            _goalKillCountInfection = InfectionService.GetGoal(me.SkinId);

        _textCount.Text = $"{me.KillCount}";
        _textMax.Text = $"/{_goalKillCountInfection}";
        // The cast avoids integer division: 3 of 10 fills 0.3. A goal of 0 divides by 1 instead.
        _slider.Value = (float)me.KillCount / Math.Max(1, _goalKillCountInfection);
    }

    protected override Node Layout() => Hud.Tally(
        "Icons/Menu/Skull", _textCount = Outlined(size: Theme.TextTitle), _textMax = Outlined(), _slider = Gauge(Theme.Flame, 12));
}
