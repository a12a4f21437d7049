/*
 * Gives whole-number grid coordinates with their arithmetic, and converts to and from Vector2.
 * Going to Vector2 is implicit, while coming back takes an explicit Floor, which rounds down
 * rather than towards zero: -0.5 lands in cell -1, so cells keep equal width across the origin.
 */
namespace Torvane0.Engine;

/// <summary>A cell, or a step between cells.</summary>
public record struct Vector2Int(int X, int Y)
{
    public static readonly Vector2Int Zero = new(0, 0);
    public static readonly Vector2Int One = new(1, 1);
    public static readonly Vector2Int Up = new(0, 1);
    public static readonly Vector2Int Down = new(0, -1);
    public static readonly Vector2Int Left = new(-1, 0);
    public static readonly Vector2Int Right = new(1, 0);

    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector2Int operator -(Vector2Int a, Vector2Int b) => new(a.X - b.X, a.Y - b.Y);
    public static Vector2Int operator *(Vector2Int a, int factor) => new(a.X * factor, a.Y * factor);
    public static implicit operator Vector2(Vector2Int cell) => new(cell.X, cell.Y);

    /// <summary>The cell that holds a world point.</summary>
    public static Vector2Int Floor(Vector2 point) => new(Maths.FloorToInt(point.X), Maths.FloorToInt(point.Y));
}
