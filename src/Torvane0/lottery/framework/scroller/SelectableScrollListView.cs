/*
 * Reports which row of a list was chosen, along with the item it holds. A row turns its button
 * into a ButtonSelection, and the controller joins the choices of its rows in a MergedSelection.
 * SetData refreshes Data on each reuse, while the bindings stay as they are.
 */
namespace Fenmoor.Shared.UI;

/// <summary>A list whose rows can be chosen.</summary>
public static class SelectableScrollListView
{
    public sealed record SelectCellView<TData, TCellView>(TCellView View, TData Data);

    public interface ISelectableCellView<TData, TCellView> : ISelectable<SelectCellView<TData, TCellView>>;

    /// <summary>Its layout sets <see cref="_input"/>.</summary>
    public abstract class CellView<TData, TCellView> : ScrollableListView.CellView<TData>, ISelectableCellView<TData, TCellView>
        where TData : class
        where TCellView : CellView<TData, TCellView>
    {
        protected Button _input = null!;

        public TData? Data { get; private set; }

        public Observable<SelectCellView<TData, TCellView>> OnSelect => Choices.OnSelect;

        public Observable<SelectCellView<TData, TCellView>> OnSelectDefendChattering => Choices.OnSelectDefendChattering;

        public Observable<SelectCellView<TData, TCellView>> OnSelectOnce => Choices.OnSelectOnce;

        public Observable<SelectCellView<TData, TCellView>> OnSelectByLongTap => Choices.OnSelectByLongTap;

        /// <summary>
        /// Waits for first use, as _input is set only by the layout. Data is read when a choice is
        /// made, so events follow the item now in the row. A subclass must pass itself as TCellView
        /// for the cast to hold.
        /// </summary>
        private ButtonSelection<SelectCellView<TData, TCellView>> Choices => field ??= new(_input, () => new((TCellView)this, Data!));

        public override void SetData(TData? data) => base.SetData(Data = data);
    }

    public abstract class Controller<TData, TCellView> : ScrollableListView.Controller<TData, TCellView>
        where TData : class
        where TCellView : CellView<TData, TCellView>, new()
    {
        private readonly MergedSelection<SelectCellView<TData, TCellView>> _choices = new();

        public Observable<SelectCellView<TData, TCellView>> OnSelect => _choices.OnSelect;

        public Observable<SelectCellView<TData, TCellView>> OnSelectDefendChattering => _choices.OnSelectDefendChattering;

        public Observable<SelectCellView<TData, TCellView>> OnSelectOnce => _choices.OnSelectOnce;

        public Observable<SelectCellView<TData, TCellView>> OnSelectByLongTap => _choices.OnSelectByLongTap;

        /// <summary>
        /// Runs once for each view, so a row that comes back with another item is not merged twice.
        /// </summary>
        protected override void BindEvent(TCellView cellView) => _choices.Add(cellView, this);
    }
}
