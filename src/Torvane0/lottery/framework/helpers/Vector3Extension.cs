/*
 * Drops Z to make a 2D vector, either in floats or in whole numbers.
 */
namespace Fenmoor.Shared.Extension;

public static class Vector3Extension
{
    public static Vector2 ToVector2(this Vector3 self) => self.XY;

    /// <summary>Cuts towards zero.</summary>
    public static Vector2Int ToVector2Int(this Vector3 self) => new((int)self.X, (int)self.Y);
}
