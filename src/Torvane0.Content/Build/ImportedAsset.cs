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

/// <summary>A sprite, or a sheet of several.</summary>
internal sealed record ImportedArt(SourceFile Source, string Path, Delivery Delivery, bool IsSheet, IReadOnlyList<Drawing> Drawings)
    : ImportedAsset(Source, Path, Delivery);

/// <summary>A self-contained SVG document and the frame that it becomes.</summary>
internal sealed record Drawing(string Svg, PackFrame Frame);
