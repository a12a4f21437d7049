namespace Fenmoor.Shared.Extension;

using Animator = Torvane0.Engine.Animator;

/// <summary>Plays a state from its start and tells of its end, as a callback, a stream or a task.</summary>
public static class ClipAnimationExtension
{
    /// <summary>The end also comes when the state is left, or its node hidden or destroyed, so that nobody waits for ever.</summary>
    public static void Play(this Animator animation, string stateName, Action? endAction)
    {
        RunAsync().Forget();

        async Task RunAsync()
        {
            await animation.PlayAsync(stateName);
            endAction?.Invoke();
        }
    }

    public static Observable<Unit> PlayAsObservable(this Animator animation, string stateName) =>
        Observable.FromAsync(token => new ValueTask(animation.PlayAsync(stateName, token)));

    public static Task PlayAsTask(this Animator animation, string stateName, CancellationToken cancellationToken = default) =>
        animation.PlayAsync(stateName, cancellationToken);

    /// <summary>Leaves the node in the state's last pose, without a glimpse of its first.</summary>
    public static Task PlayEndFrame(this Animator animation, string stateName, CancellationToken cancellationToken = default)
    {
        animation.Play(stateName, 1);
        return Wait.Frames(2, cancellationToken);
    }

    /// <summary>Freezes the state after its first frame, until <see cref="Resume"/>.</summary>
    public static async Task Play1Frame(this Animator animation, string stateName, CancellationToken cancellationToken = default)
    {
        animation.Play(stateName, 0);
        await Wait.NextFrame(cancellationToken);
        if (animation.UpcomingState?.Name == stateName)
            animation.Speed = 0;
    }

    public static void Resume(this Animator animation) => animation.Speed = 1;
}
