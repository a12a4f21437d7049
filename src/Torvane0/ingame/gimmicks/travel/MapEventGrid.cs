namespace Torvane0.Ingame.Gimmick;

/// <summary>Something in the map that stands on one cell.</summary>
public class MapEventGrid : Component
{
    public Vector2Int Position
    {
        get;
        set => (field, Node.AnchoredPosition) = (value, value);
    }

    public GridCell CurGrid => new(Position.X, Position.Y, Direction.None);
}
