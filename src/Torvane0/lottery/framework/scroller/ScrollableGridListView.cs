/*
 * Spreads a flat list of items over rows of slots and recycles the rows. The controller tells the
 * list how many rows it needs, and fills a row whenever the list asks for one. A row takes its
 * slice by start index and passes one item to each slot. New rows are remembered in _cells, which
 * is how a reused one is told apart and not bound again.
 */
using Fenmoor.Shared.UI.AbstractScroller;

namespace Fenmoor.Shared.UI;

/// <summary>A list whose rows hold a fixed number of slots.</summary>
public static class ScrollableGridListView
{
    /// <summary>One slot.</summary>
    public abstract class RowCellView<TData> : Component where TData : class
    {
        public virtual void SetData(TData? data) => SetActive(data is not null);
    }

    /// <summary>One row. Its layout calls <see cref="Slots"/>.</summary>
    public abstract class CellView<TData, TRowCellView> : ListCell
        where TData : class
        where TRowCellView : RowCellView<TData>, new()
    {
        private TRowCellView[] _rawCellViews = [];

        public IReadOnlyList<TRowCellView> GetCells() => _rawCellViews;

        public virtual void SetData(IReadOnlyList<TData> source, int startIndex)
        {
            // Slots past the end of the source get null and are made inactive by the base SetData.
            for (var i = 0; i < _rawCellViews.Length; i++)
                _rawCellViews[i].SetData(source.ElementAtOrDefault(startIndex + i));
        }

        protected Node Slots(int count)
        {
            _rawCellViews = [.. Enumerable.Range(0, count).Select(_ => Node.Create<TRowCellView>())];
            return Row([.. _rawCellViews.Select(slot => slot.Node)]).Gap(6).Aligned(Anchor.Left);
        }
    }

    public abstract class Controller<TData, TCellView, TRowCellView> : AbstractController<TData>
        where TData : class
        where TCellView : CellView<TData, TRowCellView>, new()
        where TRowCellView : RowCellView<TData>, new()
    {
        /// <summary>Every row made so far, the oldest first.</summary>
        protected readonly List<TCellView> _cells = [];

        /// <summary>
        /// Must be above 0 and equal the count given to Slots; with 3 here and only 2 slots, every
        /// third item would not show.
        /// </summary>
        protected virtual int NumberOfCellsPerRow => 1;

        public List<TRowCellView> GetCells() => [.. _cells.SelectMany(row => row.GetCells())];

        /// <summary>
        /// Rounds up: 7 items at 3 to a row give 9 / 3 = 3 rows, and no items give 2 / 3 = 0.
        /// </summary>
        public override int GetNumberOfCells(RecyclingList list) => (_data.Count + NumberOfCellsPerRow - 1) / NumberOfCellsPerRow;

        public override ListCell GetCellView(RecyclingList list, int dataIndex)
        {
            // Row 2 at 3 to a row starts at item 6 and is named Cell 6to8.
            var first = dataIndex * NumberOfCellsPerRow;
            var row = list.GetCellView<TCellView>().Named($"Cell {first}to{first + NumberOfCellsPerRow - 1}");
            row.SetData(_data, first);
            if (!_cells.Contains(row))
            {
                _cells.Add(row);
                BindEvent(row);
            }

            return row;
        }

        /// <summary>Once for each row, however often it is reused.</summary>
        protected virtual void BindEvent(TCellView cellView) { }
    }
}
