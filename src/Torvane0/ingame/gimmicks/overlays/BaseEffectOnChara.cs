/*
 * Plays the animation that a subclass builds in Layout, starting at creation. Clip events call the
 * AnimationEvent methods, which forward to whatever callbacks the owner has set; unset ones are
 * skipped.
 */
namespace Torvane0.Ingame;

/// <summary>Plays one animation over a character or a gimmick, passes its events on, and removes itself.</summary>
public abstract class BaseEffectOnChara : FloatingUI_ScreenSpaceOverlay
{
    /// <summary>
    /// Subclasses must give their clip this name, since OnCreate plays that state.
    /// </summary>
    protected const string State = nameof(AnimationName.Egganimation);

    public Action? OnAnimationEvent0 { get; set; }
    public Action? OnAnimationEvent1 { get; set; }
    public Action? OnAnimationEvent2 { get; set; }
    public Action? OnCompleteAnimation { get; set; }

    public override bool IsActive() => true;

    public void AnimationEvent0() => OnAnimationEvent0?.Invoke();

    public void AnimationEvent1() => OnAnimationEvent1?.Invoke();

    public void AnimationEvent2() => OnAnimationEvent2?.Invoke();

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Untouchable().AddComponent<BaseAnimator>().Play(AnimationName.Egganimation, () =>
        {
            // Called before the node is destroyed, so the callback can still use the effect.
            OnCompleteAnimation?.Invoke();
            Node.Destroy();
        });
    }
}
