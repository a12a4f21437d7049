using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Utils.CommonUtil.WaitForAnimation;

/// <summary>Asks an animator how far it is. Every watch ends silently with its animator.</summary>
public static class AnimatorExtension
{
    private static readonly Dictionary<Animator, ReadOnlyReactiveProperty<bool>> _reactiveProperties = [];

    /// <summary>Whether the animator is there, switched on and has any state.</summary>
    public static bool CanGetStateInfo([NotNullWhen(true)] this Animator? animator) =>
        animator.IsAlive && animator is { Enabled: true, Node.Active: true, Clips.Count: > 0 };

    public static bool IsPlay(this Animator animator, string stateName) => animator.StateName == stateName;

    /// <summary>A loop is complete after its first pass, and a hidden animator always.</summary>
    public static bool IsCompleted(this Animator animator) => !animator.Node.ActiveInHierarchy || animator.IsFinished;

    public static ReadOnlyReactiveProperty<bool> GetIsCompletedReactiveProperty(this Animator animator)
    {
        if (_reactiveProperties.TryGetValue(animator, out var property))
            return property;
        property = Observable.EveryValueChanged(animator, IsCompleted).ToReadOnlyReactiveProperty().AddTo(animator);
        _reactiveProperties[animator] = property;
        animator.Lifetime.Register(() => _reactiveProperties.Remove(animator));
        return property;
    }

    public static void Play(this Animator animator, string stateName, float normalizedTime, Action? nextFrameAction, Action? endAction)
    {
        animator.PlayOnObservable(stateName, normalizedTime).Subscribe(_ => endAction?.Invoke());
        Observable.NextFrame().Subscribe(_ => nextFrameAction?.Invoke()).AddTo(animator);
    }

    /// <summary>Plays when subscribed to, and emits at the end.</summary>
    public static Observable<Unit> PlayOnObservable(this Animator animator, string stateName, float normalizedTime = 0) =>
        Observable.Defer(() =>
        {
            animator.Play(stateName, normalizedTime);
            return Observable.EveryUpdate(animator.Lifetime).Where(_ => animator.IsCompleted()).Take(1);
        });

    /// <summary>As <see cref="PlayOnObservable"/>, but it emits after that many seconds at the latest.</summary>
    public static Observable<Unit> PlayOnlyForSecondsOnObservable(
        this Animator animator, string stateName, float waitForSecond, float normalizedTime = 0) => animator
        .PlayOnObservable(stateName, normalizedTime)
        .Merge(Observable.Timer(TimeSpan.FromSeconds(waitForSecond), animator.Lifetime))
        .Take(1);

    public static void PlayEndFrame(this Animator animator, Clip animClip) => animator.Play(animClip.Name, 1);
}
