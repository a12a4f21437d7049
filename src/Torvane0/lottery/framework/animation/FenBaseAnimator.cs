namespace Fenmoor.Shared.Animator;

/// <summary>A <see cref="BaseAnimator"/> that can also rewind, skip and measure its states.</summary>
public class FenBaseAnimator : BaseAnimator
{
    /// <summary>Plays a state from its start, also the current one. A node that is hidden meanwhile never calls back.</summary>
    public async Task PlayCoroutine(string stateName, Action? callback = null)
    {
        if (Animator is not { } animator)
            return;
        await animator.PlayAsync(stateName, WhileActive);
        callback?.Invoke();
    }

    public void ResetAnimation(int startFrame)
    {
        if (Animator?.UpcomingState is { Length: > 0 } state)
            Animator.Play(state.Name, startFrame * Time.UnscaledDelta / state.Length);
    }

    public void SkipAnimation(string stateName) => Animator?.Play(stateName, 1);

    /// <summary>The length of the first clip whose name contains the text; 0 when there is none.</summary>
    public float GetAnimLength(string stateName) =>
        Animator?.Clips.FirstOrDefault(clip => clip.Name.Contains(stateName, StringComparison.Ordinal))?.Length ?? 0;
}
