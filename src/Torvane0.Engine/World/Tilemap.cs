namespace Torvane0.Engine;

/// <summary>A layer of unit cells, with cell (0, 0) above and right of the node. It answers whether or not it is drawn or active.</summary>
public sealed class Tilemap : Component
{
    private const int GrowthMargin = 8;

    // The storage covers at least the bounds, and grows in strides so that filling a map cell by cell stays cheap.
    private Cell[] _cells = [];
    private Vector2Int _storedOrigin;
    private Vector2Int _storedSize;

    /// <summary>The lowest cell of the bounds. They grow to hold every tile set, and shrink only on <see cref="Clear"/>.</summary>
    public Vector2Int Origin { get; set; }
    public Vector2Int Size { get; set; }

    /// <summary>Tints the whole layer.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The farthest that any tile set here has reached beyond its cell.</summary>
    internal float Overhang { get; private set; }

    public Tile? GetTile(Vector2Int cell) => IndexOf(cell) is >= 0 and var index ? _cells[index].Tile : null;

    public bool HasTile(Vector2Int cell) => GetTile(cell) is not null;

    /// <summary>No tile clears the cell. A different tile starts untinted.</summary>
    public void SetTile(Vector2Int cell, Tile? tile)
    {
        if (tile is not null)
        {
            Include(cell);
            Overhang = MathF.Max(Overhang, tile.Overhang);
        }

        if (IndexOf(cell) is >= 0 and var index && _cells[index].Tile != tile)
            _cells[index] = new Cell(tile, Color.White);
    }

    public Color GetColor(Vector2Int cell) => HasTile(cell) ? _cells[IndexOf(cell)].Tint : Color.White;

    /// <summary>Tints the tile in a cell, if there is one.</summary>
    public void SetColor(Vector2Int cell, Color color)
    {
        if (HasTile(cell))
            _cells[IndexOf(cell)].Tint = color;
    }

    public void Clear()
    {
        _cells = [];
        (_storedOrigin, _storedSize, Origin, Size) = (default, default, default, default);
    }

    public Vector2Int WorldToCell(Vector3 world) => Vector2Int.Floor(Node.ToLocal(world).XY);

    public Vector3 CellCenter(Vector2Int cell) => Node.ToWorld(new Vector3(cell.X + 0.5f, cell.Y + 0.5f, 0));

    private int IndexOf(Vector2Int cell)
    {
        var (x, y) = cell - _storedOrigin;
        return (uint)x < (uint)_storedSize.X && (uint)y < (uint)_storedSize.Y ? y * _storedSize.X + x : -1;
    }

    private void Include(Vector2Int cell)
    {
        (Origin, Size) = Union(Origin, Size, cell, Vector2Int.One);
        if (IndexOf(cell) >= 0)
            return;

        var margin = new Vector2Int(GrowthMargin, cell.Y == _storedOrigin.Y || _storedSize.Y == 0 ? 0 : GrowthMargin);
        var (origin, size) = Union(_storedOrigin, _storedSize, cell - margin, margin * 2 + Vector2Int.One);
        var cells = new Cell[size.X * size.Y];
        var shift = _storedOrigin - origin;
        for (int row = 0; row < _storedSize.Y; row++)
            Array.Copy(_cells, row * _storedSize.X, cells, (row + shift.Y) * size.X + shift.X, _storedSize.X);
        (_cells, _storedOrigin, _storedSize) = (cells, origin, size);
    }

    private static (Vector2Int Origin, Vector2Int Size) Union(Vector2Int origin, Vector2Int size, Vector2Int other, Vector2Int otherSize)
    {
        if (size.X <= 0 || size.Y <= 0)
            return (other, otherSize);
        var (end, otherEnd) = (origin + size, other + otherSize);
        var min = new Vector2Int(Math.Min(origin.X, other.X), Math.Min(origin.Y, other.Y));
        return (min, new Vector2Int(Math.Max(end.X, otherEnd.X), Math.Max(end.Y, otherEnd.Y)) - min);
    }

    private record struct Cell(Tile? Tile, Color Tint);
}
