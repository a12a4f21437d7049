namespace Torvane0.Outgame;

/// <summary>Passes the four numbered events of a clip on to whoever listens.</summary>
public sealed class EggAnimationEventReceiver : Component
{
    public Action? OnAnimationEvent0 { get; set; }
    public Action? OnAnimationEvent1 { get; set; }
    public Action? OnAnimationEvent2 { get; set; }
    public Action? OnAnimationEvent3 { get; set; }

    public void AnimationEvent0() => OnAnimationEvent0?.Invoke();

    public void AnimationEvent1() => OnAnimationEvent1?.Invoke();

    public void AnimationEvent2() => OnAnimationEvent2?.Invoke();

    public void AnimationEvent3() => OnAnimationEvent3?.Invoke();
}
