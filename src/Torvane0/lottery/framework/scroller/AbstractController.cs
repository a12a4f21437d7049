namespace Fenmoor.Shared.UI.AbstractScroller;

/// <summary>A recycling list together with the items that it shows. Fill <see cref="_data"/>, then call <see cref="Setup"/>.</summary>
public abstract class AbstractController<TData> : Component, IListSource where TData : class
{
    protected RecyclingList _scroller = null!;
    protected List<TData> _data = [];

    protected virtual float CellViewSize => 100;

    public abstract int GetNumberOfCells(RecyclingList list);

    public virtual float GetCellViewSize(RecyclingList list, int dataIndex) => CellViewSize;

    public abstract ListCell GetCellView(RecyclingList list, int dataIndex);

    /// <summary>Shows the items from the first on.</summary>
    public virtual void Setup()
    {
        _scroller.Source = this;
        LoadData();
        _scroller.ReloadData();
    }

    public void SetupController(IEnumerable<TData> data)
    {
        _data = [.. data];
        Setup();
    }

    public void Sort(IComparer<TData> comparer) => Sort(0, _data.Count, comparer);

    public void Sort(int index, int count, IComparer<TData> comparer)
    {
        _data.Sort(index, count, comparer);
        _scroller.ReloadData();
    }

    protected virtual void LoadData() { }

    protected override Node Layout() => _scroller = ScrollList(spacing: 0);
}
