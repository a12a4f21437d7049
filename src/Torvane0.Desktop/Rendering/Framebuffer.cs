using System.Runtime.InteropServices;
using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>A picture on the GPU that can be drawn into.</summary>
internal sealed unsafe class Framebuffer : IDisposable
{
    private const int ReadBinding = 0x8CA8;
    private const int DrawBinding = 0x8CA9;
    private const int ColorBufferBit = 0x4000;

    private readonly RenderTexture2D _target;

    public Framebuffer(int width, int height)
    {
        _target = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(_target.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(_target.Texture, TextureWrap.Clamp);
    }

    public uint Id => _target.Id;
    public Texture2D Texture => _target.Texture;
    public PixelArea Area => new(0, 0, Texture.Width, Texture.Height);

    /// <summary>Copies upside down, which puts the top row first as in every other texture.</summary>
    public void CopyFrom(uint source, PixelArea area)
    {
        Rlgl.BindFramebuffer(ReadBinding, source);
        Rlgl.BindFramebuffer(DrawBinding, Id);
        Blit(area.X, area.Y, area.X + area.Width, area.Y + area.Height, 0, Texture.Height, Texture.Width, 0, ColorBufferBit);
    }

    /// <summary>What has been drawn into it.</summary>
    public Texture Read(string name)
    {
        var (width, height) = (Texture.Width, Texture.Height);
        Rlgl.EnableFramebuffer(Id);
        var pixels = Rlgl.ReadScreenPixels(width, height);
        var copy = new Span<byte>(pixels, width * height * 4).ToArray();
        Raylib.MemFree(pixels);
        Rlgl.DisableFramebuffer();
        return Engine.Texture.FromPixels(name, width, height, copy);
    }

    public void Dispose() => Raylib.UnloadRenderTexture(_target);

    // The managed binding of this function leaves out its parameters.
    [DllImport(Rlgl.NativeLibName, EntryPoint = "rlBlitFramebuffer")]
    private static extern void Blit(int fromX0, int fromY0, int fromX1, int fromY1, int toX0, int toY0, int toX1, int toY1, int mask);
}
