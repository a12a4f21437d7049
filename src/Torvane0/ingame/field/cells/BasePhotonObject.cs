namespace Torvane0.Ingame;

/// <summary>Anything that stands on the grid. On cell (X, Y) its anchored position is (X, Y), the cell's bottom left corner.</summary>
public class BasePhotonObject : Component
{
    private readonly GridCell[] _curGrids = new GridCell[1];
    private bool _isInitedCurGrid;

    /// <summary>Every cell that it covers.</summary>
    public virtual GridCell[] CurGrids
    {
        get
        {
            _curGrids[0] = CurGrid;
            return _curGrids;
        }
    }

    /// <summary>Taken from the position when first read; from then on only writing changes it, which also moves the node.</summary>
    public GridCell CurGrid
    {
        get
        {
            if (!_isInitedCurGrid)
                (_curGrids[0], _isInitedCurGrid) = (new GridCell(AnchoredPosition), true);
            return _curGrids[0];
        }
        set
        {
            (_curGrids[0], _isInitedCurGrid) = (value, true);
            GetRectTransform()?.AnchoredPosition = value.Position;
        }
    }

    public Vector2 AnchoredPosition => GetRectTransform()?.AnchoredPosition ?? Vector2.Zero;

    /// <summary>The node, until this is destroyed.</summary>
    public Node? GetRectTransform() => this.IsAlive ? Node : null;
}
