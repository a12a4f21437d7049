/*
 * Gives the image a material of its own at start, then in each update passes the shader the
 * sprite's current place in its texture and the position of the band. The shader does the drawing.
 */
namespace Torvane0.Extension.TextureExtension;

/// <summary>Sweeps a band of light to and fro across the image on its node.</summary>
public sealed class ImageWithShineEffect : Component
{
    private const float RadiansPerSecond = 3;

    /// <summary>
    /// _Frame turns texture coordinates into -0.5 to 0.5 across the sprite, so the band fits a
    /// sprite inside an atlas. Light mixes towards alpha, so clear pixels stay clear.
    /// </summary>
    private const string Shader = """
        uniform float _ShineLocation;
        uniform vec4 _Frame;

        vec4 shade(vec2 uv, vec4 tint)
        {
            vec4 color = texture(_MainTex, uv) * tint;
            vec2 at = (uv - _Frame.xy) / (_Frame.zw - _Frame.xy) - 0.5;
            float band = 1.0 - smoothstep(0.0, 0.16, abs(at.x - 0.4 * at.y - _ShineLocation));
            return vec4(mix(color.rgb, vec3(color.a), 0.6 * band), color.a);
        }
        """;

    private readonly Material _material = new(Shader);
    private Image? _image;
    private float _time;

    protected override void OnStart()
    {
        _image = GetComponent<Image>();
        _image?.Material = _material;
    }

    protected override void OnUpdate()
    {
        _time -= RadiansPerSecond * Time.Delta;
        if (!_image.IsAlive)
            return;

        var uv = (_image.Sprite ?? Sprite.White).Uv;
        var (from, to) = (uv.At(0, 0), uv.At(1, 1));
        _material.Vectors["_Frame"] = new Vector4(from.X, from.Y, to.X, to.Y);
        // The sine runs from -1 to 1, but the slanted band leaves the picture beyond 0.86, which
        // makes a short pause at each end. One round trip takes about 2.1 seconds.
        _material.Floats["_ShineLocation"] = MathF.Sin(_time);
    }
}
