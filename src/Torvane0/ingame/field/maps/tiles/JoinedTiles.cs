namespace Torvane0.Ingame;

/// <summary>The sixteen pieces of a layer whose cells join their four neighbours.</summary>
public sealed class JoinedTiles(string sheet)
{
    private const int Columns = 4;

    private readonly Tile[] _pieces = TileTheme.TilesOf(sheet);

    public Tile At(Vector2Int cell, Func<Vector2Int, bool> isSame) => Piece(
        isSame(cell + Vector2Int.Up), isSame(cell + Vector2Int.Down), isSame(cell + Vector2Int.Left), isSame(cell + Vector2Int.Right));

    public Tile Piece(bool up, bool down, bool left, bool right) => _pieces[Place(up, down) * Columns + Place(left, right)];

    // Along each axis the sheet holds the start, the middle and the end of a run, and then a cell on its own.
    private static int Place(bool before, bool after) => (before, after) switch
    {
        (false, true) => 0,
        (true, true) => 1,
        (true, false) => 2,
        _ => 3,
    };
}
