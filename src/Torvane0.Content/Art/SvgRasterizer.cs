/*
 * Turns a composed drawing into pixels and pixels into PNG or JPEG bytes. Render parses the
 * drawing's SVG text and paints it on a transparent bitmap of the frame's size, and RenderPng and
 * RenderJpeg encode that bitmap and dispose of it. Callers that take a bitmap from Render or
 * CreateBitmap own it and must dispose of it themselves.
 */
using SkiaSharp;
using Svg.Skia;

namespace Torvane0.Content;

/// <summary>Renders drawings and encodes pictures.</summary>
internal static class SvgRasterizer
{
    private const int JpegQuality = 90;
    /// <summary>
    /// Light compression with a cheap filter, trading some size for speed.
    /// </summary>
    private static readonly SKPngEncoderOptions FastPng = new(SKPngEncoderFilterFlags.Sub, zLibLevel: 3);
    private static readonly SKPngEncoderOptions FlatPng = new(SKPngEncoderFilterFlags.None, zLibLevel: 6);

    public static byte[] RenderPng(Drawing drawing)
    {
        using var bitmap = Render(drawing);
        return EncodePng(bitmap);
    }

    public static byte[] RenderJpeg(Drawing drawing)
    {
        using var bitmap = Render(drawing);
        using var data = bitmap.Encode(SKEncodedImageFormat.Jpeg, JpegQuality);
        return data.ToArray();
    }

    public static SKBitmap CreateBitmap(int width, int height)
    {
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        // Drawings need not cover their whole frame, so the pixels must start out clear.
        bitmap.Erase(SKColors.Transparent);
        return bitmap;
    }

    public static byte[] EncodePng(SKBitmap bitmap) => Encode(bitmap, FastPng);

    /// <summary>A page of flat, repeating shapes packs about a third smaller unfiltered.</summary>
    public static byte[] EncodePage(SKBitmap page) => Encode(page, FlatPng);

    private static byte[] Encode(SKBitmap bitmap, SKPngEncoderOptions options)
    {
        using var pixels = bitmap.PeekPixels();
        using var data = pixels.Encode(options)!;
        return data.ToArray();
    }

    public static SKBitmap Render(Drawing drawing)
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg(drawing.Svg) ?? throw new SourceException(1, 1, $"{drawing.Frame.Name} cannot be drawn");
        var bitmap = CreateBitmap(drawing.Frame.Width, drawing.Frame.Height);
        using var canvas = new SKCanvas(bitmap);
        // No scaling is needed, because the composed document's width and height are already the
        // frame's size in texels.
        canvas.DrawPicture(picture);
        return bitmap;
    }
}
