/*
 * Creates tweens and holds the kind that blends one value. The base class decides when to call
 * Sample, which reads the start value on its first call, blends towards the target and passes the
 * result to the setter.
 */
namespace Torvane0.Engine;

partial class Tween
{
    public static Tween To(float from, float to, float seconds, Action<float> set) => To(() => from, to, seconds, set, float.Lerp);

    /// <summary>Reads the start value when its turn comes, after any delay or earlier part of a sequence.</summary>
    public static Tween To<T>(Func<T> get, T to, float seconds, Action<T> set, Func<T, T, float, T> blend) =>
        new ValueTween<T>(get, to, seconds, set, blend);

    public static TweenSequence Sequence() => new();

    private sealed class ValueTween<T> : Tween
    {
        private readonly Lazy<T> _from;
        private readonly T _to;
        private readonly Action<T> _set;
        private readonly Func<T, T, float, T> _blend;

        public ValueTween(Func<T> get, T to, float seconds, Action<T> set, Func<T, T, float, T> blend) =>
            (_from, _to, Duration, _set, _blend) = (new(get, LazyThreadSafetyMode.None), to, Math.Max(0, seconds), set, blend);

        public override void Rewind()
        {
            // A tween that was never sampled has changed nothing and has no start value to put
            // back.
            if (_from.IsValueCreated)
                _set(_from.Value);
        }

        private protected override void Sample(double seconds, int cycle)
        {
            var from = _from.Value;
            // A zero duration counts as finished, which avoids dividing by zero.
            float share = Duration > 0 ? (float)(seconds / Duration) : 1;
            // Odd cycles are mirrored: a share of 0.25 becomes 0.75.
            share = IsYoyo && cycle % 2 == 1 ? 1 - share : share;
            _set(share >= 1 ? _to : _blend(from, _to, Ease.At(share)));
        }
    }
}
