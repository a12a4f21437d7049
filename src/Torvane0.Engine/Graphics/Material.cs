namespace Torvane0.Engine;

/// <summary>A custom look with named parameters. Quads drawn with one form a batch of their own.</summary>
/// <param name="source">
/// GLSL that declares its uniforms and defines <c>vec4 shade(vec2 uv, vec4 tint)</c>. The quad's texture is <c>_MainTex</c>, and all
/// colours are premultiplied. A uniform is a <c>float</c>, a <c>vec4</c> or a <c>sampler2D</c>.
/// </param>
public sealed class Material(string source)
{
    public string Source => source;
    public Dictionary<string, float> Floats { get; } = [];
    public Dictionary<string, Vector4> Vectors { get; } = [];
    public Dictionary<string, Texture> Textures { get; } = [];
}
