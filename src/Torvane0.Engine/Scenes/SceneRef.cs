namespace Torvane0.Engine;

/// <summary>A reference that lets go of its object at destruction, so that a static does not keep a finished scene in memory.</summary>
public sealed class SceneRef<T> where T : SceneObject
{
    public T? Value
    {
        get;
        set
        {
            field = value;
            value?.Lifetime.UnsafeRegister(gone => field = field == gone ? null : field, value);
        }
    }
}
