/*
 * Shows each item in a row of its own and recycles the rows. The list asks the controller for the
 * row at an index and gets a new or used view, filled with that item. The set of known views
 * decides whether BindEvent runs.
 */
using Fenmoor.Shared.UI.AbstractScroller;

namespace Fenmoor.Shared.UI;

/// <summary>A list of one item to a row.</summary>
public static class ScrollableListView
{
    public abstract class CellView<TData> : ListCell where TData : class
    {
        public virtual void SetData(TData? data) => SetActive(data is not null);
    }

    public abstract class Controller<TData, TCellView> : AbstractController<TData>
        where TData : class
        where TCellView : CellView<TData>, new()
    {
        private readonly HashSet<TCellView> _cells = [];

        public override int GetNumberOfCells(RecyclingList list) => _data.Count;

        public override ListCell GetCellView(RecyclingList list, int dataIndex)
        {
            var cell = list.GetCellView<TCellView>().Named($"Cell {dataIndex}");
            cell.SetData(_data[dataIndex]);
            // Add is false for a view seen before, which keeps its events from being bound again.
            if (_cells.Add(cell))
                BindEvent(cell);
            return cell;
        }

        /// <summary>Once for each view, however often it is reused.</summary>
        protected virtual void BindEvent(TCellView cellView) { }
    }
}
