namespace Torvane0.DOTweenAnimationExtension;

public static class DOTweenAnimationExtension
{
    /// <summary>Plays the tween afresh. One that is not valid plays nothing and never calls back.</summary>
    public static void PlayOnce(this TweenAnimation component, Action? onComplete = null) => component.Recreate()?.OnComplete(onComplete);
}
