/*
 * Adapts a list and a bind delegate to what RecyclingList asks for; items are read at each call,
 * so a changed count shows only after ReloadData.
 */
namespace Torvane0.Engine;

/// <summary>Items of one size, each shown by a <typeparamref name="TCell"/>.</summary>
internal sealed class ItemSource<TCell, TItem>(IReadOnlyList<TItem> items, float size, Action<TCell, TItem> bind) : IListSource
    where TCell : ListCell, new()
{
    public int GetNumberOfCells(RecyclingList list) => items.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => size;

    public ListCell GetCellView(RecyclingList list, int dataIndex) => list.GetCellView<TCell>(cell => bind(cell, items[dataIndex]));
}
