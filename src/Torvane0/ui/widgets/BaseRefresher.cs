namespace Torvane0.UI;

/// <summary>A widget that redraws when it starts and then every 30 frames, also while hidden. Overrides call the base.</summary>
public abstract class BaseRefresher : Component
{
    private const int PeriodFrames = 30;
    private const int LatestFirstFrame = 24;

    public abstract void Refresh();

    // The random phase keeps a screenful of widgets from redrawing in the same frame.
    protected override void OnStart()
    {
        Observable.TimerFrame(Rng.Range(1, LatestFirstFrame + 1), PeriodFrames).Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }
}
