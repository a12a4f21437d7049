using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>
/// A picture that is not decoded yet: one PNG, JPEG or WebP file, or several that lie one below the other. A large picture is shipped
/// as such bands because they decode side by side.
/// </summary>
public sealed class EncodedPicture
{
    private const int BytesPerPixel = 4;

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

    /// <summary>Premultiplied RGBA bytes. False when a part of the picture is damaged, and left clear.</summary>
    public bool TryDecode(out byte[] pixels)
    {
        var (target, isWhole) = (GC.AllocateUninitializedArray<byte>(Width * Height * BytesPerPixel), true);
        Parallel.ForEach(_bands, band =>
        {
            var rows = target.AsSpan(band.Top * Width * BytesPerPixel, band.Height * Width * BytesPerPixel);
            if (TryDecode(band.File, band.Height, rows))
                return;
            rows.Clear();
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

    private unsafe bool TryDecode(ArraySegment<byte> file, int height, Span<byte> rows)
    {
        using var codec = SKCodec.Create(StreamOf(file));
        var format = new SKImageInfo(Width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        fixed (byte* first = rows)
            return codec?.GetPixels(format, (nint)first) is SKCodecResult.Success or SKCodecResult.IncompleteInput;
    }
}
