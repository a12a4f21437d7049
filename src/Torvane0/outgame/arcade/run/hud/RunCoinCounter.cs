namespace Torvane0.Run.Ingame;

/// <summary>How many of the stage's coins have been picked up. It is also what counts the stage's coins.</summary>
public sealed class RunCoinCounter : IntervalUpdateMonoBehaviour
{
    private Label _text = null!;

    protected override Node Layout() =>
        Hud.Plate(Icon("Icons/Reward/RunCoin"), Spring(), _text = Outlined(size: Theme.TextLarge)).Sized(216, 56);

    // The stage is there only once the scene has been created.
    protected override void OnStart()
    {
        _onTimerFrameEvent = Refresh;
        Refresh();
    }

    private void Refresh()
    {
        var left = Scene.FindAll<RunCoin>().Count;
        RunGameService.MaxCoin = Math.Max(RunGameService.MaxCoin, left);
        _text.Text = $"{RunGameService.MaxCoin - left:000}/{RunGameService.MaxCoin:000}";
    }
}
