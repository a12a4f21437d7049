using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>
/// A picture that is not decoded yet: one PNG, JPEG or WebP file, or several that lie one below the other. A large picture is shipped
/// as such bands because they decode side by side.
/// </summary>
public sealed class EncodedPicture
{
    private readonly (ArraySegment<byte> File, int Top, int Height)[] _bands;

    private EncodedPicture(int width, (ArraySegment<byte> File, int Top, int Height)[] bands) => (Width, _bands) = (width, bands);

    public int Width { get; }

    public int Height => _bands[^1].Top + _bands[^1].Height;

    private static ReadOnlySpan<byte> Signature => "TBND"u8;

    /// <summary>Joins the files of equally wide bands, the top one first.</summary>
    public static byte[] Join(IEnumerable<byte[]> bands) =>
        [.. Signature, .. bands.SelectMany(band => BitConverter.GetBytes(band.Length).Concat(band))];

    /// <summary>Reads only the headers. Null when the bytes are not a picture.</summary>
    public static EncodedPicture? Open(ArraySegment<byte> bytes)
    {
        var (bands, width, top) = (new List<(ArraySegment<byte>, int, int)>(), 0, 0);
        foreach (var file in bytes.AsSpan().StartsWith(Signature) ? Split(bytes[Signature.Length..]) : [bytes])
        {
            var info = SKBitmap.DecodeBounds(StreamOf(file));
            if (info.IsEmpty || (width > 0 && info.Width != width))
                return null;
            bands.Add((file, top, info.Height));
            (width, top) = (info.Width, top + info.Height);
        }

        return bands.Count > 0 ? new EncodedPicture(width, [.. bands]) : null;
    }

    /// <summary>
    /// Premultiplied RGBA, outside the managed heap, which would keep such large blocks long after their last use. False when a part of
    /// the picture is damaged, and left clear.
    /// </summary>
    public bool TryDecode(out SKBitmap pixels)
    {
        var (target, isWhole) = (new SKBitmap(Format(Height)), true);
        Parallel.ForEach(_bands, band =>
        {
            if (TryDecode(band.File, Format(band.Height), target.GetAddress(0, band.Top)))
                return;
            target.Erase(SKColors.Transparent, SKRectI.Create(0, band.Top, Width, band.Height));
            isWhole = false;
        });
        pixels = target;
        return isWhole;
    }

    private static List<ArraySegment<byte>> Split(ArraySegment<byte> rest)
    {
        var files = new List<ArraySegment<byte>>();
        while (rest.Count > 0)
        {
            int length = rest.Count > sizeof(int) ? BitConverter.ToInt32(rest) : 0;
            if (length <= 0 || length > rest.Count - sizeof(int))
                return [];
            files.Add(rest.Slice(sizeof(int), length));
            rest = rest[(sizeof(int) + length)..];
        }

        return files;
    }

    private static MemoryStream StreamOf(ArraySegment<byte> bytes) => new(bytes.Array!, bytes.Offset, bytes.Count);

    private static bool TryDecode(ArraySegment<byte> file, SKImageInfo format, nint rows)
    {
        using var codec = SKCodec.Create(StreamOf(file));
        return codec?.GetPixels(format, rows) is SKCodecResult.Success or SKCodecResult.IncompleteInput;
    }

    private SKImageInfo Format(int height) => new(Width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
