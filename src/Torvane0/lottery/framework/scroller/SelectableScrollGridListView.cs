namespace Torvane0.Lottery;

/// <summary>A grid whose slots can be chosen.</summary>
public static class SelectableScrollGridListView
{
    /// <summary>Its layout sets <see cref="_input"/>.</summary>
    public abstract class RowCellView<TData, TRowCellView> : ScrollableGridListView.RowCellView<TData>
        where TData : class
        where TRowCellView : RowCellView<TData, TRowCellView>
    {
        protected Button _input = null!;

        public TData? Data { get; private set; }

        public Selection<SelectCellView<TData, TRowCellView>> Selection =>
            Selection<SelectCellView<TData, TRowCellView>>.Of(_input, () => new((TRowCellView)this, Data!));

        public override void SetData(TData? data) => base.SetData(Data = data);
    }

    public abstract class Controller<TData, TCellView, TRowCellView> : ScrollableGridListView.Controller<TData, TCellView, TRowCellView>
        where TData : class
        where TCellView : ScrollableGridListView.CellView<TData, TRowCellView>, new()
        where TRowCellView : RowCellView<TData, TRowCellView>, new()
    {
        private readonly SelectionHub<SelectCellView<TData, TRowCellView>> _hub = new();

        public Selection<SelectCellView<TData, TRowCellView>> Selection => _hub.Merged;

        protected override void BindEvent(TCellView cellView)
        {
            foreach (var slot in cellView.GetCells())
                _hub.Add(slot.Selection, this);
        }
    }
}
