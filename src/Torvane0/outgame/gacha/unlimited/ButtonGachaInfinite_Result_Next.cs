namespace Torvane0.Outgame;

/// <summary>Draws again, for as long as the blank has not come up.</summary>
public sealed class ButtonGachaInfinite_Result_Next() : InfiniteResultButton(Tone.Amber, "")
{
    private const int PullsPerDraw = 10;
    private const int MostPulls = 2024;

    /// <summary>The taps that hurried the reveal along must not start the next draw.</summary>
    private const float DeafSeconds = 1;

    private double _listensFrom;

    protected override bool IsShown => InfiniteGacha.Mode == GachaResultMode.InfiniteNow && !GachaService.HasResultContainsHazure;

    protected override void OnStart()
    {
        _button.Label!.Text = $"{Math.Min(InfiniteGacha.Tally.Count + PullsPerDraw, MostPulls)}回に挑戦";
        _listensFrom = Time.Now + DeafSeconds;
        base.OnStart();
    }

    protected override async Task TapAsync(CancellationToken cancellationToken)
    {
        if (Time.Now < _listensFrom || GachaService.LastDrawedGachaParameters.GachaTerm is not { } term)
            return;

        var result = await GachaService.ExecuteGachaAsync(term.GachaPriceIdTable().other_0, term.id, null, cancellationToken);
        if (!result.IsSuccess())
        {
            await InfiniteGacha.FailAsync(result, cancellationToken);
            return;
        }

        InfiniteGacha.KeepRunning();
        GachaGame.Reveal(term);
    }
}
