using System.Runtime.CompilerServices;

namespace Torvane0.Engine;

public enum DepthMode
{
    Off,

    /// <summary>Hidden by solid things, but hides nothing.</summary>
    Test,

    /// <summary>Solid.</summary>
    Write,
}

/// <summary>A sprite whose alpha lets through, or cuts out of, what is drawn.</summary>
/// <param name="ToUnit">From a vertex position to the mask's own square, (0, 0) to (1, 1).</param>
public readonly record struct DrawMask(Sprite Sprite, Matrix4x4 ToUnit, bool IsInverted);

/// <summary>What all quads of one draw call share.</summary>
/// <param name="Clip">In screen units.</param>
public record struct DrawState(Matrix4x4 ViewProjection, DepthMode Depth, Rect Clip, DrawMask? Mask, Material? Material);

public enum DrawCommand
{
    Quads,

    /// <summary>Copies the picture so far into the batch's first texture.</summary>
    Grab,
    ClearDepth,
}

/// <summary>One draw call: a run of quads with one state and up to <see cref="MaxTextures"/> textures.</summary>
public struct DrawBatch
{
    public const int MaxTextures = 8;

    /// <summary>As many as 16-bit indices can reach.</summary>
    public const int MaxQuads = 16384;

    public DrawCommand Command;
    public DrawState State;
    public int FirstQuad;
    public int QuadCount;
    public TextureSlots Textures;
    public int TextureCount;
    public bool HasDistanceFields;

    [InlineArray(MaxTextures)]
    public struct TextureSlots
    {
        private Texture _first;
    }
}
