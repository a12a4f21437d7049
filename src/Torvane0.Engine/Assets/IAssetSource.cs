namespace Torvane0.Engine;

/// <summary>Assets that can be had at once, without waiting.</summary>
public interface IAssetSource
{
    IEnumerable<string> Paths { get; }

    bool Contains(string path);

    /// <inheritdoc cref="AssetPack.Load{T}"/>
    T? Load<T>(string path) where T : class;
}
