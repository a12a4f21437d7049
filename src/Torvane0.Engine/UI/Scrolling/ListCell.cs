namespace Torvane0.Engine;

/// <summary>A cell of a <see cref="RecyclingList"/>. The list sets its place and size, and reuses it for other items.</summary>
public class ListCell : Component
{
    public int DataIndex { get; internal set; } = -1;

    internal object? Template { get; set; }

    /// <summary>Redraws the cell in place; see <see cref="RecyclingList.RefreshActiveCellViews"/>.</summary>
    public virtual void RefreshCellView()
    {
    }
}
