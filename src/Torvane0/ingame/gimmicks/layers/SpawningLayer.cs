namespace Torvane0.Ingame.Gimmick;

/// <summary>A layer that puts a gimmick on each of its cells when the match starts, and is then gone.</summary>
public abstract class SpawningLayer<T> : Component where T : LongTapObject, new()
{
    private readonly List<Vector2Int> _cells = [];

    public void Paint(Vector2Int cell) => _cells.Add(cell);

    protected abstract void Register(GridController field, T gimmick);

    protected override void OnStart()
    {
        if (GetComponentInParent<GridController>() is { } field)
        {
            foreach (var cell in _cells.OrderBy(cell => (cell.Y, cell.X)))
            {
                var gimmick = Node.Create<T>(field.Node);
                gimmick.CurGrid = new GridCell(cell.X, cell.Y, Direction.None);
                Register(field, gimmick);
            }
        }

        Node.Destroy();
    }
}
