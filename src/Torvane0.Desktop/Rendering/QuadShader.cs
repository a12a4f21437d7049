/*
 * Wraps one compiled shader program and its uniforms. The constructor compiles the variant and
 * ties each sampler to a fixed texture slot, which the program remembers. For each batch, Use has
 * to come first, since SetMask and Set write to whichever program is enabled.
 */
using System.Numerics;
using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>One compiled variant of the quad shader.</summary>
internal sealed unsafe class QuadShader : IDisposable
{
    /// <summary>
    /// One past the last slot a batch can fill, so the mask never displaces a batch texture.
    /// </summary>
    public const int MaskSlot = DrawBatch.MaxTextures;

    private readonly Shader _shader;
    private readonly Dictionary<string, int> _locations = [];

    public QuadShader(ShaderVariant variant)
    {
        _shader = Raylib.LoadShaderFromMemory(variant.VertexSource, variant.FragmentSource);
        // Raylib falls back to its default shader when compiling fails, so that id counts as a
        // failure too.
        if (_shader.Id == 0 || _shader.Id == Rlgl.GetShaderIdDefault())
            Log.Error($"A shader did not compile:\n{variant.FragmentSource}");
        Rlgl.EnableShader(_shader.Id);
        for (var slot = 0; slot < variant.Slots; slot++)
            Set(ShaderVariant.SamplerName(slot), slot, ShaderUniformDataType.Int);
        Set("maskTexture", MaskSlot, ShaderUniformDataType.Int);
    }

    public void Use(Matrix4x4 viewProjection)
    {
        Rlgl.EnableShader(_shader.Id);
        Rlgl.SetUniformMatrix(LocationOf("viewProjection"), viewProjection);
    }

    public void SetMask(DrawMask mask)
    {
        Rlgl.SetUniformMatrix(LocationOf("maskTransform"), mask.ToUnit);
        Set("maskUv", mask.Sprite.Uv, ShaderUniformDataType.Vec4);
        Set("maskInverted", mask.IsInverted ? 1f : 0f, ShaderUniformDataType.Float);
    }

    public void Set<T>(string name, T value, ShaderUniformDataType type) where T : unmanaged =>
        Rlgl.SetUniform(LocationOf(name), &value, (int)type, 1);

    public void Dispose() => Raylib.UnloadShader(_shader);

    private int LocationOf(string name)
    {
        // A name that the shader lacks is cached as -1, and OpenGL ignores values set there.
        if (!_locations.TryGetValue(name, out var location))
            _locations[name] = location = Raylib.GetShaderLocation(_shader, name);
        return location;
    }
}
