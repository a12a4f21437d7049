using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Engine;

/// <summary>Tells a live object from a destroyed one.</summary>
public static class SceneObjectExtensions
{
    extension([NotNullWhen(true)] SceneObject? target)
    {
        /// <summary>
        /// False for null and for anything destroyed. Use it on every held reference: "?." and "is null" do not see destruction.
        /// </summary>
        public bool IsAlive => target is { IsDestroyed: false };
    }

    /// <summary>Null instead of a destroyed object, so that "?." and "??" can follow.</summary>
    public static T? IfAlive<T>(this T? target) where T : SceneObject => target is { IsDestroyed: false } ? target : null;

    /// <summary>Ends the subscription when its owner is destroyed.</summary>
    public static T AddTo<T>(this T subscription, SceneObject owner) where T : IDisposable
    {
        owner.Lifetime.UnsafeRegister(static state => ((IDisposable)state!).Dispose(), subscription);
        return subscription;
    }
}
