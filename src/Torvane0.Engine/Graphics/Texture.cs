using SkiaSharp;

namespace Torvane0.Engine;

public enum TextureFormat
{
    /// <summary>Four bytes a pixel, alpha premultiplied.</summary>
    Rgba,

    /// <summary>One byte a pixel, for distance fields.</summary>
    Alpha,
}

/// <summary>
/// A picture, top row first. It needs no window: whoever draws it keeps the GPU copy, and follows <see cref="TakeDirtyRows"/>.
/// </summary>
public sealed class Texture : IDisposable
{
    private const int FramesToShow = 3 * Time.StepsPerSecond;

    private static readonly Queue<(Texture Picture, int Frame)> Announced = new();

    private EncodedPicture? _encoded;
    private byte[]? _pixels;
    private Task<SKBitmap>? _decoding;
    private bool _wasAnnounced;
    private int _dirtyStart = int.MaxValue;
    private int _dirtyEnd;

    /// <summary>A clear picture to be written through <see cref="Pixels"/>.</summary>
    public Texture(string name, int width, int height, TextureFormat format = TextureFormat.Rgba)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        (Name, Width, Height, Format) = (name, width, height, format);
    }

    /// <summary>Set by whoever draws. A run without a window then decodes nothing.</summary>
    public static bool WillBeDrawn { get; set; }

    public static Texture White { get; } = FromPixels("White", 1, 1, [255, 255, 255, 255]);

    public string Name { get; }
    public int Width { get; }
    public int Height { get; }
    public TextureFormat Format { get; }
    public int BytesPerPixel => Format == TextureFormat.Rgba ? 4 : 1;

    /// <summary>Pixels per unit of the drawing that it was rendered from.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>The sampling options are read when the texture is first drawn.</summary>
    public bool Mipmaps { get; set; }
    public bool Repeats { get; set; }
    public bool IsSmooth { get; set; } = true;

    /// <summary>Filled by <see cref="DrawList.Grab"/>; it exists only on the GPU, at the resolution of the window.</summary>
    public bool IsRenderTarget { get; private init; }
    public bool IsDisposed { get; private set; }

    /// <summary>The pixels, kept from now on. Call <see cref="MarkDirty()"/> after writing.</summary>
    public byte[] Pixels => _pixels ??= ReadPixels();

    /// <summary>An <see cref="EncodedPicture"/>. Only its header is read until somebody needs the pixels.</summary>
    public static Texture FromEncoded(string name, ArraySegment<byte> encoded)
    {
        var picture = EncodedPicture.Open(encoded) ?? throw new InvalidDataException($"'{name}' is not a picture.");
        return new Texture(name, picture.Width, picture.Height) { _encoded = picture, Mipmaps = true };
    }

    /// <summary>Takes over premultiplied RGBA bytes.</summary>
    public static Texture FromPixels(string name, int width, int height, byte[] rgba)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(rgba.Length, width * height * 4);
        return new Texture(name, width, height) { _pixels = rgba };
    }

    public static Texture RenderTarget(string name) => new(name, Screen.Width, Screen.Height) { IsRenderTarget = true };

    /// <summary>Lets go of what was decoded for pictures that have not shown after all.</summary>
    public static void ForgetUnseen()
    {
        while (Announced.TryPeek(out var oldest) && Time.Frame - oldest.Frame > FramesToShow)
            Announced.Dequeue().Picture.ForgetDecoded();
    }

    /// <summary>The pixels, without keeping them when they had to be decoded.</summary>
    public byte[] ReadPixels()
    {
        using var decoded = TakeDecoded();
        return decoded?.Bytes ?? _pixels ?? new byte[Width * Height * BytesPerPixel];
    }

    /// <summary>A picture's pixels, for the caller to dispose of; null when they are no longer those of the file.</summary>
    public SKBitmap? TakeDecoded() => _pixels is not null || _encoded is null
        ? null
        : Interlocked.Exchange(ref _decoding, null)?.GetAwaiter().GetResult() ?? Decode(_encoded);

    /// <summary>Starts decoding for the next <see cref="TakeDecoded"/>, so that the pictures of a new screen decode side by side.</summary>
    public void DecodeAhead()
    {
        _wasAnnounced = true;
        if (_pixels is null && _encoded is { } encoded)
            _decoding ??= Task.Run(() => Decode(encoded));
    }

    /// <summary>The picture is about to show: the first time, it decodes while its screen is still being built.</summary>
    internal void Announce()
    {
        if (!WillBeDrawn || _wasAnnounced)
            return;
        DecodeAhead();
        Announced.Enqueue((this, Time.Frame));
    }

    public void SetPixel(int x, int y, Color color)
    {
        BitConverter.TryWriteBytes(Pixels.AsSpan((y * Width + x) * 4), GpuVertex.Premultiply(color));
        MarkDirty(y, 1);
    }

    public void MarkDirty() => MarkDirty(0, Height);

    public void MarkDirty(int firstRow, int rowCount)
    {
        _dirtyStart = Math.Min(_dirtyStart, Math.Max(firstRow, 0));
        _dirtyEnd = Math.Max(_dirtyEnd, Math.Min(firstRow + rowCount, Height));
    }

    /// <summary>The rows written since the last call.</summary>
    public (int First, int Count) TakeDirtyRows()
    {
        var rows = _dirtyEnd > _dirtyStart ? (_dirtyStart, _dirtyEnd - _dirtyStart) : (0, 0);
        (_dirtyStart, _dirtyEnd) = (int.MaxValue, 0);
        return rows;
    }

    /// <summary>A colour picture at another size, through a filter that blurs a little.</summary>
    /// <param name="isQuick">Filters linearly, which blurs less and takes a fraction of the time.</param>
    public Texture Softened(int width, int height, bool isQuick = false)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var source = SKImage.FromPixelCopy(info.WithSize(Width, Height), ReadPixels());
        using var scaled = new SKBitmap(info);
        using var target = scaled.PeekPixels();
        source.ScalePixels(target, isQuick ? new SKSamplingOptions(SKFilterMode.Linear) : new(new SKCubicResampler(1, 0)));
        return FromPixels(Name, width, height, scaled.Bytes);
    }

    public byte[] EncodePng()
    {
        var colorType = Format == TextureFormat.Rgba ? SKColorType.Rgba8888 : SKColorType.Gray8;
        using var image = SKImage.FromPixelCopy(new SKImageInfo(Width, Height, colorType, SKAlphaType.Premul), ReadPixels());
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    /// <summary>Frees the pixels; the texture draws as nothing afterwards.</summary>
    public void Dispose()
    {
        IsDisposed = true;
        _encoded = null;
        _pixels = null;
        ForgetDecoded();
    }

    public override string ToString() => $"{Name} ({Width} x {Height})";

    private void ForgetDecoded()
    {
        if (Interlocked.Exchange(ref _decoding, null) is { } decoding)
            Task.Run(async () => (await decoding).Dispose());
    }

    private SKBitmap Decode(EncodedPicture picture)
    {
        if (!picture.TryDecode(out var pixels))
            Log.Error($"The picture '{Name}' is damaged.");
        return pixels;
    }
}
