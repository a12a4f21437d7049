namespace Torvane0.Engine;

/// <summary>What nodes and components share: a lifetime that ends with their destruction.</summary>
public abstract class SceneObject
{
    private static readonly Queue<SceneObject> Doomed = new();

    private CancellationTokenSource? _lifetime;
    private bool _isDoomed;

    /// <summary>Cancelled at destruction, and only then: it outlasts being inactive.</summary>
    public CancellationToken Lifetime => IsDestroyed ? new CancellationToken(canceled: true) : (_lifetime ??= new()).Token;

    /// <summary>True from the moment that destruction is asked for, of this or of what holds it.</summary>
    public bool IsDestroying => _isDoomed || IsDestroyed || Holder is { IsDestroying: true };

    internal bool IsDestroyed { get; private set; }

    private protected abstract SceneObject? Holder { get; }

    private protected static void Cancel(CancellationTokenSource? source) => Log.Guard(source, static source => source?.Cancel());

    internal static void DestroyPending()
    {
        while (Doomed.TryDequeue(out var doomed))
            doomed.DestroyNow();
    }

    private protected void DestroyLater()
    {
        if (!_isDoomed && !IsDestroyed)
            Doomed.Enqueue(this);
        _isDoomed = true;
    }

    private protected void EndLifetime()
    {
        IsDestroyed = true;
        Cancel(_lifetime);
    }

    private protected abstract void DestroyNow();
}
