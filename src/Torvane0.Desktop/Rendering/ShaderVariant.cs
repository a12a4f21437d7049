namespace Torvane0.Desktop;

/// <summary>The features that a batch uses. Each combination is compiled by itself, so that a plain batch pays for none of them.</summary>
internal readonly record struct ShaderVariant(int Slots, bool HasDistanceFields, bool HasMask, string? MaterialSource)
{
    public string VertexSource => $$"""
        {{Header}}
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 texCoord;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec4 packedStyle;
        uniform mat4 viewProjection;
        uniform mat4 maskTransform;
        out vec2 vUv;
        out vec4 vTint;
        flat out vec3 vStyle;
        out vec2 vMask;

        void main()
        {
            vUv = texCoord;
            vTint = color;
            vStyle = packedStyle.xyz / vec3(1.0, 255.0, 255.0);
            vMask = (vec4(position, 1.0) * maskTransform).xy;
            gl_Position = vec4(position, 1.0) * viewProjection;
        }
        """;

    public string FragmentSource => $$"""
        {{Header}}
        in vec2 vUv;
        in vec4 vTint;
        flat in vec3 vStyle;
        in vec2 vMask;
        uniform sampler2D {{string.Join(", ", Enumerable.Range(0, Slots).Select(SamplerName))}};
        uniform sampler2D maskTexture;
        uniform vec4 maskUv;
        uniform float maskInverted;
        out vec4 result;

        {{MaterialSource ?? StandardShade}}

        void main()
        {
            result = shade(vUv, vTint);
        #if MASK
            float inside = float(clamp(vMask, 0.0, 1.0) == vMask);
            result *= abs(maskInverted - inside * texture(maskTexture, mix(maskUv.xy, maskUv.zw, vMask)).a);
        #endif
        }
        """;

    private string Header => $"""
        #version 330
        #define DISTANCE_FIELDS {(HasDistanceFields ? 1 : 0)}
        #define MASK {(HasMask ? 1 : 0)}
        """;

    private string StandardShade => $$"""
        vec4 shade(vec2 uv, vec4 tint)
        {
            vec4 texel;
            {{Lookup(0, Slots)}}
        #if DISTANCE_FIELDS
            float blur = max(0.5 * fwidth(texel.r), 0.001) + vStyle.z;
            if (vStyle.y > 0.0)
                texel = vec4(smoothstep(max(vStyle.y - blur, 0.0), vStyle.y + blur, texel.r));
        #endif
            return texel * tint;
        }
        """;

    public static string SamplerName(int slot) => slot == 0 ? "_MainTex" : $"slot{slot}";

    /// <summary>A binary search for the quad's slot, since this GLSL cannot index samplers.</summary>
    private static string Lookup(int first, int count) => count == 1
        ? $"texel = texture({SamplerName(first)}, uv);"
        : $"if (vStyle.x < {first + count / 2 - 1}.5) {{ {Lookup(first, count / 2)} }} else {{ {Lookup(first + count / 2, count / 2)} }}";
}
