/*
 * Switches the result screen from the finished tally to the saved result; the base decides whether
 * the button shows, and Refresh then blocks it while HasSavedInfiniteGacha returns true.
 */
namespace Torvane0.Outgame;

/// <summary>Shows the saved result, to compare the tally with it.</summary>
public sealed class ButtonGachaInfinite_Result_Check() : InfiniteResultButton(Tone.Teal, "保存済みを見る")
{
    protected override bool IsShown => InfiniteGacha.Mode == GachaResultMode.InfiniteNowEnd;

    public override void Refresh()
    {
        base.Refresh();
        _button.Interactable = !GachaService.HasSavedInfiniteGacha();
    }

    protected override Task TapAsync(CancellationToken cancellationToken) => SwitchTo(GachaResultMode.InfiniteCheckSaved);
}
