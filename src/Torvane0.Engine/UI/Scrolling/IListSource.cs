namespace Torvane0.Engine;

/// <summary>What a <see cref="RecyclingList"/> shows.</summary>
public interface IListSource
{
    int GetNumberOfCells(RecyclingList list);

    /// <summary>The cell's length along the list.</summary>
    float GetCellViewSize(RecyclingList list, int dataIndex);

    /// <summary>Takes a cell with <see cref="RecyclingList.GetCellView{T}()"/> and fills it.</summary>
    ListCell GetCellView(RecyclingList list, int dataIndex);
}

/// <summary>Items of one size, each shown by a <typeparamref name="TCell"/>.</summary>
internal sealed class ItemSource<TCell, TItem>(IReadOnlyList<TItem> items, float size, Action<TCell, TItem> bind) : IListSource
    where TCell : ListCell, new()
{
    public int GetNumberOfCells(RecyclingList list) => items.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => size;

    public ListCell GetCellView(RecyclingList list, int dataIndex) => list.GetCellView<TCell>(cell => bind(cell, items[dataIndex]));
}
