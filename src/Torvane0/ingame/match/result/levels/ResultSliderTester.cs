namespace Torvane0.Ingame.Result;

/// <summary>Runs the first level bar under it between two values, to look at the bar outside a match.</summary>
public sealed class ResultSliderTester(int min, int max) : Component
{
    protected override void OnStart()
    {
        var bar = GetComponentInChildren<ResultSliderController>();
        bar?.Init(min, max);
        bar?.RefreshLv();
    }
}
