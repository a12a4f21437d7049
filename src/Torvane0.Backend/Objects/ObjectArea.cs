namespace Torvane0.Backend;

/// <summary>A part of the bucket that clients may write to. They share one credential, so this is the bucket's policy.</summary>
internal sealed record ObjectArea(string Prefix, int MaxBytes, bool CanRead = true)
{
    private const int Kilobyte = 1024;
    private const int MaxSaveBytes = 64 * Kilobyte * Kilobyte;

    private static readonly ObjectArea[] All =
    [
        new("wembric/7/params/prd/", Kilobyte),
        new("wembric/7/params/stg/", Kilobyte),
        new("pelvo/data_migration/9/", MaxSaveBytes),
        // Saves attached to support requests are for the operator's eyes only.
        new("pelvo/cs/9/", MaxSaveBytes, CanRead: false),
        new("pelvo/data_restore/9/prd/", 256 * Kilobyte),
    ];

    /// <summary>Null unless the key is one plain name directly inside an area.</summary>
    public static ObjectArea? Of(string key) =>
        Names.IsPathInside(key) ? Array.Find(All, area => area.Prefix == key[..(key.LastIndexOf('/') + 1)]) : null;
}
