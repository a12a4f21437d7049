namespace Torvane0.Engine;

/// <summary>
/// A value at a moment of a clip. Write <c>value</c> (such keys are spread evenly over the clip), <c>(seconds, value)</c>, or
/// <c>(seconds, value, ease)</c> with the ease that leads up to it.
/// </summary>
public readonly record struct Keyframe<T>(float? Time, T Value, Ease? Ease = null)
{
    public static implicit operator Keyframe<T>(T value) => new(null, value);

    public static implicit operator Keyframe<T>((float Time, T Value) key) => new(key.Time, key.Value);

    public static implicit operator Keyframe<T>((float Time, T Value, Ease Ease) key) => new(key.Time, key.Value, key.Ease);
}
