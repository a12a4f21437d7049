namespace Torvane0.Ingame.Grid;

/// <summary>A square of the map and a facing. Equality includes the facing; <see cref="IsSameGrid"/> does not.</summary>
public record struct GridCell(Vector2Int Position, Direction Direction = Direction.None)
{
    public GridCell(int x, int y, Direction direction = Direction.None) : this(new Vector2Int(x, y), direction) { }

    public GridCell(float x, float y, Direction direction = Direction.None) : this(Maths.RoundToInt(x), Maths.RoundToInt(y), direction) { }

    public GridCell(Vector2 ancPos, Direction direction = Direction.None) : this(ancPos.X, ancPos.Y, direction) { }

    public readonly int X => Position.X;
    public readonly int Y => Position.Y;

    /// <summary>(0, 0) stands for no cell.</summary>
    public readonly bool IsValid => Position != Vector2Int.Zero;

    public readonly bool IsSameGrid(GridCell target) => Position == target.Position;

    public readonly bool IsInGrids(GridCell[] grids) => IsInGrids((IReadOnlyList<GridCell>)grids);

    public readonly bool IsInGrids(IEnumerable<GridCell> grids)
    {
        var list = grids as IReadOnlyList<GridCell> ?? [.. grids];
        for (var i = 0; i < list.Count; i++)
        {
            if (IsSameGrid(list[i]))
                return true;
        }

        return false;
    }

    /// <summary>The neighbour in a direction, facing that way; with none, the one in front.</summary>
    public readonly GridCell GetNextGrid(Direction targetDir = Direction.None)
    {
        var direction = targetDir == Direction.None ? Direction : targetDir;
        return new GridCell(Position.NextByDir(direction), direction);
    }

    public readonly int SqrDistanceTo(GridCell other) => (X - other.X) * (X - other.X) + (Y - other.Y) * (Y - other.Y);

    public override readonly string ToString() => $"({X}, {Y}, {Direction})";
}
