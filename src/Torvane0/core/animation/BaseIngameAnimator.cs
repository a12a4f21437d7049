namespace Torvane0.Common.BaseAnimator;

/// <summary>A count-down that shows itself once and then removes itself.</summary>
public abstract class BaseIngameAnimator : Component
{
    public abstract void PlayCountDownSignal();

    public abstract void PlayGoSignal();

    public void Show(Action? onCompleted = null) => Node.GetOrAddComponent<Animator.BaseAnimator>().Show(() =>
    {
        Node.Destroy();
        onCompleted?.Invoke();
    });
}
