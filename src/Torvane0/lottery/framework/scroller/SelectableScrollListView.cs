namespace Torvane0.Lottery;

/// <summary>A list whose rows can be chosen.</summary>
public static class SelectableScrollListView
{
    /// <summary>Its layout sets <see cref="_input"/>.</summary>
    public abstract class CellView<TData, TCellView> : ScrollableListView.CellView<TData>
        where TData : class
        where TCellView : CellView<TData, TCellView>
    {
        protected Button _input = null!;

        public TData? Data { get; private set; }

        public Selection<SelectCellView<TData, TCellView>> Selection =>
            Selection<SelectCellView<TData, TCellView>>.Of(_input, () => new((TCellView)this, Data!));

        public override void SetData(TData? data) => base.SetData(Data = data);
    }

    public abstract class Controller<TData, TCellView> : ScrollableListView.Controller<TData, TCellView>
        where TData : class
        where TCellView : CellView<TData, TCellView>, new()
    {
        private readonly SelectionHub<SelectCellView<TData, TCellView>> _hub = new();

        public Selection<SelectCellView<TData, TCellView>> Selection => _hub.Merged;

        protected override void BindEvent(TCellView cellView) => _hub.Add(cellView.Selection, this);
    }
}
