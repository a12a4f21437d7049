/*
 * Distorts the rendered picture with a small noise texture and two older frames. Prepare runs the
 * drawing side: it grabs frames at two uneven intervals and fills in the material, while OnUpdate
 * redraws the noise at random moments. The shader compares the noise with a limit set by Intensity
 * to decide which blocks are changed.
 */
namespace Torvane0.Ingame;

/// <summary>Breaks the camera's picture into blocks that slip, show old frames and swap colours.</summary>
public sealed class GlitchFx : ImageEffect
{
    private const float ChangeAbove = 0.85f;

    /// <summary>
    /// At intensity 1 the limit is 0.701, and at 0 it is 1.001, which no noise value up to 1
    /// reaches, so the picture stays whole. Colours swap only where noise.x * noise.y reaches the
    /// limit: 0.9 * 0.9 = 0.81 does at full intensity, 0.8 * 0.8 = 0.64 does not.
    /// </summary>
    private readonly Material _material = new("""
        uniform float _Intensity;
        uniform sampler2D _GlitchTex;
        uniform sampler2D _BufferTex;
        vec4 shade(vec2 uv, vec4 tint)
        {
            vec4 noise = texture(_GlitchTex, uv);
            float limit = 1.001 - _Intensity * 0.3;
            vec2 slipped = fract(uv + (noise.xy - 0.5) * 0.3 * step(limit, noise.z));
            vec3 color = mix(texture(_MainTex, slipped).rgb, texture(_BufferTex, slipped).rgb, step(limit, noise.w));
            return vec4(mix(color, 1.0 - color.grb, step(limit, noise.x * noise.y)), 1.0);
        }
        """);

    /// <summary>
    /// Unsmoothed, so the edges of the blocks stay hard when these few texels are stretched over
    /// the screen.
    /// </summary>
    private readonly Texture noiseTexture = new("Glitch noise", 64, 32) { IsSmooth = false };
    private readonly Texture oldFrame1 = Texture.RenderTarget("Glitch frame 1");
    private readonly Texture oldFrame2 = Texture.RenderTarget("Glitch frame 2");
    private int frameCount;

    public float Intensity { get; set; } = 1;

    protected override Material Prepare(DrawList list)
    {
        // The count starts at 0, so the first frame fills both old frames before either is
        // sampled.
        if (frameCount % 13 == 0)
            list.Grab(oldFrame1);

        if (frameCount % 73 == 0)
            list.Grab(oldFrame2);

        _material.Floats["_Intensity"] = Intensity;
        _material.Textures["_GlitchTex"] = noiseTexture;
        _material.Textures["_BufferTex"] = Rng.Value > 0.5f ? oldFrame1 : oldFrame2;
        frameCount++;
        return _material;
    }

    protected override void OnStart() => DrawNoise();

    protected override void OnUpdate()
    {
        // True for about 15 in 100 updates, so a pattern holds for some frames and then jumps.
        if (Rng.Value > ChangeAbove)
            DrawNoise();
    }

    protected override void OnDestroy()
    {
        noiseTexture.Dispose();
        oldFrame1.Dispose();
        oldFrame2.Dispose();
    }

    private static Color RandomColor() => new(Rng.Value, Rng.Value, Rng.Value, Rng.Value);

    // Runs of one colour along the rows make the blocks.
    private void DrawNoise()
    {
        var color = RandomColor();
        for (var y = 0; y < noiseTexture.Height; y++)
        {
            for (var x = 0; x < noiseTexture.Width; x++)
            {
                // A new colour comes with a chance of 0.15, which makes a run about 7 texels long
                // on average. The colour is not reset at the end of a row, so a run can go on in
                // the next one.
                color = Rng.Value > ChangeAbove ? RandomColor() : color;
                noiseTexture.SetPixel(x, y, color);
            }
        }

        noiseTexture.MarkDirty();
    }
}
