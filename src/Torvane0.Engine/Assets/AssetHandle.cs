namespace Torvane0.Engine;

/// <summary>Keeps one addressable asset loaded until it is released.</summary>
public sealed class AssetHandle(Action? release = null)
{
    private Action? _release = release;

    /// <summary>Further calls do nothing.</summary>
    public void Release()
    {
        _release?.Invoke();
        _release = null;
    }
}
