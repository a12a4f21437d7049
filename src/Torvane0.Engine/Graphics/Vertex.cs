using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Torvane0.Engine;

/// <summary>A corner of a quad.</summary>
public readonly record struct Vertex(Vector3 Position, Vector2 Uv, Color Color)
{
    public Vertex(Vector2 position, Vector2 uv, Color color) : this(new Vector3(position, 0), uv, color) { }
}

/// <summary>A corner as the GPU reads it.</summary>
/// <param name="Color">Premultiplied RGBA bytes. An alpha of 0 with some colour left adds light.</param>
/// <param name="Style">The batch's texture slot, then the distance-field edge and softness, a byte each.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct GpuVertex(Vector3 Position, Vector2 Uv, uint Color, uint Style)
{
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static uint Premultiply(Color color, Shading shading = default)
    {
        var straight = Vector4.Clamp(new Vector4(color.R, color.G, color.B, color.A), Vector4.Zero, Vector4.One);
        var scaled = new Vector4(straight.X, straight.Y, straight.Z, shading.IsAdditive ? 0 : 1) * (straight.W * 255) + new Vector4(0.5f);
        return (uint)((int)scaled.X | (int)scaled.Y << 8 | (int)scaled.Z << 16 | (int)scaled.W << 24);
    }
}
