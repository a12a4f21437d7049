namespace Torvane0.Outgame;

/// <summary>A home widget that looks at the master rows when it starts and then every 60 frames, also while hidden.</summary>
public abstract class HomePoller : Component
{
    private const int PeriodFrames = 60;

    protected abstract void Poll();

    protected override void OnStart()
    {
        Observable.IntervalFrame(PeriodFrames).Subscribe(_ => Poll()).AddTo(this);
        Poll();
    }
}
