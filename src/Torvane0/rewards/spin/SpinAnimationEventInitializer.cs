namespace Torvane0.Outgame.Popup;

/// <summary>Passes on the two events of the wheel's decoration.</summary>
public sealed class SpinAnimationEventInitializer : Component
{
    public Action? CallbackAnimationEvent1 { get; set; }
    public Action? CallbackAnimationEvent2 { get; set; }

    public void OnAnimationEvent1() => CallbackAnimationEvent1?.Invoke();

    public void OnAnimationEvent2() => CallbackAnimationEvent2?.Invoke();
}
