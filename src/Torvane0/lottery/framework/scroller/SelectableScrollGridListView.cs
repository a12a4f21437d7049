/*
 * Reports which slot of a grid was chosen, and with which item. Each slot builds a ButtonSelection
 * on its button, and the controller merges those of its slots into four streams. The merging hangs
 * on BindEvent, which the base controller calls once for each new row. Callers can therefore
 * listen to the controller alone and need not follow rows as they are made or reused.
 */
namespace Fenmoor.Shared.UI;

/// <summary>A grid whose slots can be chosen.</summary>
public static class SelectableScrollGridListView
{
    public sealed record SelectRowCellView<TData, TRowCellView>(TRowCellView View, TData Data);

    public interface ISelectableRowCellView<TData, TRowCellView> : ISelectable<SelectRowCellView<TData, TRowCellView>>;

    /// <summary>Its layout sets <see cref="_input"/>.</summary>
    public abstract class RowCellView<TData, TRowCellView>
        : ScrollableGridListView.RowCellView<TData>, ISelectableRowCellView<TData, TRowCellView>
        where TData : class
        where TRowCellView : RowCellView<TData, TRowCellView>
    {
        protected Button _input = null!;

        public TData? Data { get; private set; }

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelect => Choices.OnSelect;

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelectDefendChattering => Choices.OnSelectDefendChattering;

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelectOnce => Choices.OnSelectOnce;

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelectByLongTap => Choices.OnSelectByLongTap;

        /// <summary>
        /// Built on first use because _input is null until the layout has run, then kept. The
        /// function reads Data at the moment of choice, so a slot bound with item 1 and reused for
        /// item 7 reports item 7. The cast needs a subclass to name itself as TRowCellView.
        /// </summary>
        private ButtonSelection<SelectRowCellView<TData, TRowCellView>> Choices =>
            field ??= new(_input, () => new((TRowCellView)this, Data!));

        public override void SetData(TData? data) => base.SetData(Data = data);
    }

    public abstract class Controller<TData, TCellView, TRowCellView> : ScrollableGridListView.Controller<TData, TCellView, TRowCellView>
        where TData : class
        where TCellView : ScrollableGridListView.CellView<TData, TRowCellView>, new()
        where TRowCellView : RowCellView<TData, TRowCellView>, new()
    {
        private readonly MergedSelection<SelectRowCellView<TData, TRowCellView>> _choices = new();

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelect => _choices.OnSelect;

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelectDefendChattering => _choices.OnSelectDefendChattering;

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelectOnce => _choices.OnSelectOnce;

        public Observable<SelectRowCellView<TData, TRowCellView>> OnSelectByLongTap => _choices.OnSelectByLongTap;

        /// <summary>
        /// An override in a subclass has to call this one, or its slots stay unheard.
        /// </summary>
        protected override void BindEvent(TCellView cellView)
        {
            foreach (var slot in cellView.GetCells())
                _choices.Add(slot, this);
        }
    }
}
