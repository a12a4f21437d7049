namespace Torvane0.Core;

/// <summary>A widget that refreshes when enabled and then once a second. Overrides of its hooks must call the base.</summary>
public abstract class IntervalUpdateMonoBehaviour : Component
{
    /// <summary>The refresh; set it in <see cref="Component.OnCreate"/>.</summary>
    protected Action? _onTimerFrameEvent;

    private IDisposable? _disposableTimerFrame;

    protected virtual int IntervalSeconds() => 1;

    protected override void OnEnable()
    {
        _disposableTimerFrame = Observable.Interval(TimeSpan.FromSeconds(IntervalSeconds())).Subscribe(_ => _onTimerFrameEvent?.Invoke());
        _onTimerFrameEvent?.Invoke();
    }

    // Destruction disables first, so the timer never outlives the widget.
    protected override void OnDisable()
    {
        _disposableTimerFrame?.Dispose();
        _disposableTimerFrame = null;
    }
}
