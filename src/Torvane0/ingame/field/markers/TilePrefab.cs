namespace Torvane0.Ingame;

/// <summary>A marker in the middle of a cell: it says what stands there, and carries the map's settings for it.</summary>
public class TilePrefab : Component
{
    private GridCell? _grid;

    /// <summary>Worked out once, so a marker must not move after it was read.</summary>
    public GridCell CurGrid => _grid ??= new GridCell(Node.Position.XY - new Vector2(0.5f));
}
