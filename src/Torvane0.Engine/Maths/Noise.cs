/*
 * Derives noise from integer hashes alone, with no table or stored state, so equal arguments give
 * equal results. Perlin blends the pull of four corner gradients, whose angles come from Hash.
 */
namespace Torvane0.Engine;

/// <summary>Smooth randomness that depends only on its arguments.</summary>
public static class Noise
{
    /// <summary>Gradient noise from 0 to 1, which is 0.5 at whole coordinates.</summary>
    public static float Perlin(float x, float y)
    {
        var cell = Vector2Int.Floor(new Vector2(x, y));
        var within = new Vector2(x, y) - cell;
        float Corner(int right, int up) => Vector2.Dot(Gradient(cell.X + right, cell.Y + up), within - new Vector2(right, up));

        float bottom = Maths.Lerp(Corner(0, 0), Corner(1, 0), Ease(within.X));
        float top = Maths.Lerp(Corner(0, 1), Corner(1, 1), Ease(within.X));
        // With unit gradients the blend stays within ±√2/2, so dividing by √2 gives ±0.5 round the
        // middle.
        return Maths.Clamp01(0.5f + Maths.Lerp(bottom, top, Ease(within.Y)) / MathF.Sqrt(2));
    }

    /// <summary>From 0 up to 1, unrelated between neighbours.</summary>
    public static float Hash(int x, int y)
    {
        uint bits = (uint)x * 0x9E3779B1 ^ (uint)y * 0x85EBCA77;
        bits = (bits ^ bits >> 15) * 0x2C1B3C6D;
        bits = (bits ^ bits >> 12) * 0x297A2D39;
        // Only 24 bits are kept because a float holds them exactly; the largest result therefore
        // stays below 1.
        return ((bits ^ bits >> 15) >> 8) / (float)(1 << 24);
    }

    internal static float Ease(float t) => t * t * (3 - 2 * t);

    private static Vector2 Gradient(int x, int y)
    {
        var (sin, cos) = MathF.SinCos(Hash(x, y) * MathF.Tau);
        return new Vector2(cos, sin);
    }
}
