namespace Torvane0.Outgame;

/// <summary>Goes from the draw that held the blank to the whole tally.</summary>
public sealed class ButtonGachaInfinite_Result_End() : InfiniteResultButton(Tone.Amber, "結果を見る")
{
    protected override bool IsShown => InfiniteGacha.Mode == GachaResultMode.InfiniteNow && GachaService.HasResultContainsHazure;

    protected override async Task TapAsync(CancellationToken cancellationToken)
    {
        await SwitchTo(GachaResultMode.InfiniteNowEnd);
        Scene.FindAll<GachaInfiniteResultAnimation>().ForEach(marks => marks.Refresh());
    }
}
