namespace Torvane0.Engine;

/// <summary>One property over time. It holds nothing of any animator, so clips can be shared.</summary>
internal abstract class ClipTrack(ClipTarget target)
{
    public ClipTarget Target => target;

    /// <summary>Finds what <see cref="Apply"/> will be given; null when the tree lacks it.</summary>
    public abstract object? Bind(Node root);

    public abstract void Apply(object bound, float time);
}

internal sealed class ClipTrack<TBound, TValue>(
    ClipTarget target,
    Func<Node, TBound?> bind,
    Action<TBound, TValue> set,
    Func<TValue, TValue, float, TValue> blend,
    (float Time, TValue Value, Ease Ease)[] keys) : ClipTrack(target)
    where TBound : class
{
    public override object? Bind(Node root) => Target.Resolve(root) is { } node ? bind(node) : null;

    public override void Apply(object bound, float time) => set((TBound)bound, ValueAt(time));

    private TValue ValueAt(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time + Clip.Tolerance)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[Math.Max(0, next - 1)].Value;

        var (from, to) = (keys[next - 1], keys[next]);
        return blend(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
    }
}
