namespace Torvane0.Content;

/// <summary>How an asset reaches the player.</summary>
public enum Delivery
{
    /// <summary>Ships with the application.</summary>
    Builtin,

    /// <summary>Arrives with the download that follows the title screen.</summary>
    Bundle,

    /// <summary>Is fetched when it is first asked for.</summary>
    Addressable,
}

/// <summary>An asset that an importer has declared and that may not have been rendered yet.</summary>
internal abstract record ImportedAsset(SourceFile Source, string Path, Delivery Delivery);

/// <summary>Bytes that are made only when the cache has none under <paramref name="CacheKey"/>.</summary>
internal sealed record ImportedData(SourceFile Source, string Path, Delivery Delivery, string CacheKey, Func<byte[]> Make)
    : ImportedAsset(Source, Path, Delivery);

/// <summary>A sprite, or a sheet of several. <paramref name="CacheKey"/> stands for all that its drawings are composed from.</summary>
internal sealed record ImportedArt(
    SourceFile Source, string Path, Delivery Delivery, bool IsSheet, IReadOnlyList<Drawing> Drawings, string CacheKey)
    : ImportedAsset(Source, Path, Delivery);

/// <summary>The frame that a drawing becomes, and its self-contained SVG document, composed when it is first asked for.</summary>
internal sealed class Drawing(PackFrame frame, Func<string> compose)
{
    public PackFrame Frame => frame;

    public string Svg => field ??= compose();
}
