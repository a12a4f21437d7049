namespace Torvane0.Utils.CommonUtil.WaitForAnimation;

/// <summary>Holds until the animator finishes or leaves the state that it was in, or had been asked for, when this was made.</summary>
public sealed class WaitForAnimation(Animator? animator)
{
    private readonly Clip? _state = animator?.UpcomingState;

    public bool keepWaiting => animator.CanGetStateInfo() && animator.UpcomingState == _state && !animator.IsFinished;

    /// <summary>Does not yield when there is nothing to wait for.</summary>
    public async Task WaitAsync(CancellationToken token)
    {
        while (keepWaiting)
        {
            await Wait.NextFrame(token);
        }
    }
}
