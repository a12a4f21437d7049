using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Utils.CommonUtil.WaitForAnimation;

public static class AnimatorExtension
{
    /// <summary>Whether the animator is there, switched on and has any state.</summary>
    public static bool CanGetStateInfo([NotNullWhen(true)] this Animator? animator) =>
        animator.IsAlive && animator is { Enabled: true, Node.Active: true, Clips.Count: > 0 };
}
