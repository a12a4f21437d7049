namespace Torvane0.Outgame;

/// <summary>Goes back from the saved result to the tally.</summary>
public sealed class ButtonGachaInfinite_Result_Back() : InfiniteResultButton(Tone.Violet, "今回の結果へ")
{
    protected override bool IsShown => InfiniteGacha.Mode == GachaResultMode.InfiniteCheckSaved;

    protected override Task TapAsync(CancellationToken cancellationToken) => SwitchTo(GachaResultMode.InfiniteNowEnd);
}
