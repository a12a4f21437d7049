/*
 * Turns a draw list into GPU calls, one frame per call of Draw. Draw stores the framebuffer and
 * area for its helpers, clears, uploads the vertices once and then plays the batches in order,
 * since a grab copies what earlier batches have drawn and a depth clear affects later ones. Quad
 * batches pick a compiled shader by the features they use and take their textures from the shared
 * cache. At the end the GPU state is put back for other drawing code, and the texture cache counts
 * the frame.
 */
using System.Numerics;
using Raylib_cs;
using Torvane0.Engine;
using Material = Torvane0.Engine.Material;

namespace Torvane0.Desktop;

/// <summary>A rectangle of a framebuffer in pixels, from its bottom left corner.</summary>
internal readonly record struct PixelArea(int X, int Y, int Width, int Height);

/// <summary>Plays a <see cref="DrawList"/> on the GPU.</summary>
internal sealed class GpuRenderer : IDisposable
{
    private readonly QuadBuffer _quads = new();
    private readonly GpuTextures _textures = new();
    /// <summary>
    /// Filled on demand and kept until Dispose, so each combination of features compiles once.
    /// </summary>
    private readonly Dictionary<ShaderVariant, QuadShader> _shaders = [];
    private uint _framebuffer;
    private PixelArea _area;

    /// <summary>Draws into an area of a framebuffer (0 is the window) and leaves the rest of it black.</summary>
    public void Draw(DrawList list, uint framebuffer, PixelArea area)
    {
        (_framebuffer, _area) = (framebuffer, area);
        // Runs before any drawing, so that decoding is requested for the new textures of the whole
        // list before the first Bind needs one.
        _textures.DecodeNewcomers(list);
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(area.X, area.Y, area.Width, area.Height);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        // Quads mirrored by a transform wind the other way and would otherwise vanish.
        Rlgl.DisableBackfaceCulling();
        Clear(list.Background);

        _quads.Upload(list.Vertices);
        foreach (ref readonly var batch in list.Batches)
        {
            if (batch.Command == DrawCommand.Quads)
                DrawQuads(batch);
            else if (batch.Command == DrawCommand.Grab)
                Grab(batch.Textures[0]);
            else
                ClearDepth();
        }

        RestoreDefaults();
        _textures.EndFrame();
    }

    public void Dispose()
    {
        foreach (var shader in _shaders.Values)
            shader.Dispose();
        _textures.Dispose();
        _quads.Dispose();
    }

    private static void RestoreDefaults()
    {
        Rlgl.DisableScissorTest();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    private void Clear(Engine.Color background)
    {
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        // The first clear ran without a scissor, to blacken the whole framebuffer. From here on
        // the scissor stays enabled and SetClip only moves it.
        Rlgl.EnableScissorTest();
        if (background == Engine.Color.Black)
            return;
        SetClip(Screen.SafeArea);
        Rlgl.ClearColor((byte)(background.R * 255), (byte)(background.G * 255), (byte)(background.B * 255), 255);
        Rlgl.ClearScreenBuffers();
    }

    private void ClearDepth()
    {
        SetClip(Screen.SafeArea);
        // A clear obeys the depth mask, which the last batch may have turned off. The call also
        // clears color, so color writes are masked around it to keep the picture.
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    private void Grab(Texture target)
    {
        // The scissor would also cut the copy, leaving parts of the target stale.
        Rlgl.DisableScissorTest();
        _textures.TargetOf(target, _area.Width, _area.Height).CopyFrom(_framebuffer, _area);
        // Copying binds separate read and draw framebuffers, so the one being drawn is bound again
        // for the batches that follow.
        Rlgl.EnableFramebuffer(_framebuffer);
        Rlgl.EnableScissorTest();
    }

    private void DrawQuads(in DrawBatch batch)
    {
        ref readonly var state = ref batch.State;
        // Slot counts round up to a power of two, as the shader's lookup halves them down to one:
        // 5 textures use the variant with 8 slots. This also keeps the number of variants low.
        var shader = ShaderFor(new ShaderVariant(
            (int)BitOperations.RoundUpToPowerOf2((uint)batch.TextureCount), batch.HasDistanceFields, state.Mask is not null,
            state.Material?.Source));
        // Comes before any uniform is set, because uniforms go to the shader in use.
        shader.Use(state.ViewProjection);
        for (var slot = 0; slot < batch.TextureCount; slot++)
            _textures.Bind(batch.Textures[slot], slot);
        if (state.Mask is { } mask)
        {
            shader.SetMask(mask);
            _textures.Bind(mask.Sprite.Texture, QuadShader.MaskSlot);
        }
        if (state.Material is { } material)
            Apply(material, shader);
        SetClip(state.Clip);
        SetDepth(state.Depth);
        _quads.Draw(batch.FirstQuad, batch.QuadCount);
    }

    private QuadShader ShaderFor(ShaderVariant variant)
    {
        if (!_shaders.TryGetValue(variant, out var shader))
            _shaders[variant] = shader = new QuadShader(variant);
        return shader;
    }

    private void Apply(Material material, QuadShader shader)
    {
        foreach (var (name, value) in material.Floats)
            shader.Set(name, value, ShaderUniformDataType.Float);
        foreach (var (name, value) in material.Vectors)
            shader.Set(name, value, ShaderUniformDataType.Vec4);
        // Slot 0 holds the batch's first texture, which a material samples as its main one, so its
        // own textures start at 1.
        var slot = 1;
        foreach (var (name, texture) in material.Textures)
        {
            shader.Set(name, slot, ShaderUniformDataType.Int);
            _textures.Bind(texture, slot++);
        }
    }

    private void SetClip(Rect clip)
    {
        // Scales from screen units to pixels. Both edges are rounded, not the size, so
        // neighbouring clips meet exactly: at a scale of 1.5, a clip from 1 to 2 covers pixels 2
        // to 3 and the next one starts at 3.
        var scale = new Vector2(_area.Width, _area.Height) / Screen.Size;
        var min = Vector2.Round(new Vector2(clip.X, clip.Y) * scale);
        var size = Vector2.Round(new Vector2(clip.X + clip.Width, clip.Y + clip.Height) * scale) - min;
        Rlgl.Scissor(_area.X + (int)min.X, _area.Y + (int)min.Y, (int)size.X, (int)size.Y);
    }

    private static void SetDepth(DepthMode depth)
    {
        if (depth == DepthMode.Off)
            Rlgl.DisableDepthTest();
        else
            Rlgl.EnableDepthTest();

        // Any mode other than Off and Write tests against the depth buffer but leaves it
        // unchanged.
        if (depth == DepthMode.Write)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();
    }
}
