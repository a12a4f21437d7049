namespace Torvane0.Ingame;

/// <summary>A box of cells. Its size may be negative.</summary>
public readonly record struct BoundsInt(Vector2Int Position, Vector2Int Size)
{
    public Vector2Int Min => Position + new Vector2Int(Math.Min(Size.X, 0), Math.Min(Size.Y, 0));
    public Vector2Int Max => Position + new Vector2Int(Math.Max(Size.X, 0), Math.Max(Size.Y, 0));
}
