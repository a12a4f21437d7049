namespace Torvane0.Engine;

/// <summary>A scroll view that keeps only the cells in sight, and reuses them from a pool per template.</summary>
public class RecyclingList : ScrollView
{
    private readonly List<ListCell> _active = [];
    private readonly List<ListCell> _free = [];
    private readonly List<float> _starts = [];
    private readonly List<float> _ends = [];
    private bool _needsReload;

    /// <summary>A new source is loaded by the end of the step, unless <see cref="ReloadData"/> comes first.</summary>
    public IListSource? Source
    {
        get;
        set => (field, _needsReload) = (value, true);
    }

    public float Spacing { get; set; }

    public Insets Padding { get; set; }

    /// <summary>The cells in sight, in data order.</summary>
    public IReadOnlyList<ListCell> ActiveCells => _active;

    /// <summary>Shows items of one size from the top, for lists that need no source of their own.</summary>
    public void Show<TCell, TItem>(IReadOnlyList<TItem> items, float cellSize, Action<TCell, TItem> bind) where TCell : ListCell, new()
    {
        Source = new ItemSource<TCell, TItem>(items, cellSize, bind);
        ReloadData();
    }

    /// <summary>Asks the source for everything again and scrolls to <paramref name="progress"/>: 0 is the start, 1 the end.</summary>
    public void ReloadData(float progress = 0)
    {
        _needsReload = false;
        while (_active.Count > 0)
            Recycle(_active.Count - 1);

        MeasureCells();
        Progress = Math.Clamp(progress, 0, 1);
        ShowVisibleCells();
    }

    public void RefreshActiveCellViews()
    {
        foreach (var cell in _active.ToArray())
            cell.RefreshCellView();
    }

    /// <summary>Brings a cell to the start of the view, as far as the list's length allows. Any index will do.</summary>
    public void JumpToDataIndex(int dataIndex)
    {
        JumpTo(_starts.Count == 0 ? 0 : Math.Clamp(_starts[Math.Clamp(dataIndex, 0, _starts.Count - 1)] - _starts[0], 0, MaxOffset));
        ShowVisibleCells();
    }

    /// <summary>A free cell of this class, or a new one.</summary>
    public T GetCellView<T>() where T : ListCell, new() => GetCellView(typeof(T), static () => Node.Create<T>());

    /// <summary>A free cell of this class, or a new one, once <paramref name="bind"/> has filled it.</summary>
    public T GetCellView<T>(Action<T> bind) where T : ListCell, new()
    {
        var cell = GetCellView<T>();
        bind(cell);
        return cell;
    }

    /// <summary>A free cell that was made for <paramref name="template"/>, which can be any key, or a new one.</summary>
    public T GetCellView<T>(object template, Func<T> create) where T : ListCell
    {
        for (var i = _free.Count - 1; i >= 0; i--)
        {
            if (_free[i] is T free && free.IsAlive && template.Equals(free.Template))
            {
                _free.RemoveAt(i);
                free.Node.SetActive(true);
                return free;
            }
        }

        var cell = create();
        cell.Template = template;
        cell.Node.SetParent(Content);
        cell.Node.SetActive(true);
        return cell;
    }

    internal override bool Settle()
    {
        var isReloaded = _needsReload;
        if (isReloaded)
            ReloadData();

        base.Settle();
        return ShowVisibleCells() || isReloaded;
    }

    private void MeasureCells()
    {
        _starts.Clear();
        _ends.Clear();
        var position = IsHorizontal ? Padding.Left : Padding.Top;
        var count = Source?.GetNumberOfCells(this) ?? 0;
        for (var i = 0; i < count; i++)
        {
            position += i > 0 ? Spacing : 0;
            _starts.Add(position);
            _ends.Add(position += Source!.GetCellViewSize(this, i));
        }

        Content.SizeDelta = IsHorizontal ? new Vector2(position + Padding.Right, 0) : new Vector2(0, position + Padding.Bottom);
    }

    private bool ShowVisibleCells()
    {
        var first = CountBelow(_ends, Offset);
        var end = Source is null ? 0 : CountBelow(_starts, Offset + ViewLength);
        for (var i = _active.Count - 1; i >= 0; i--)
        {
            if (_active[i].DataIndex < first || _active[i].DataIndex >= end)
                Recycle(i);
        }

        var kept = _active.Count;
        for (var index = first; index < end; index++)
        {
            var slot = index - first;
            if (slot >= _active.Count || _active[slot].DataIndex != index)
                _active.Insert(slot, Place(Source!.GetCellView(this, index), index));
        }

        return _active.Count > kept;
    }

    private static int CountBelow(List<float> positions, float position)
    {
        var found = positions.BinarySearch(position);
        return found < 0 ? ~found : found;
    }

    private ListCell Place(ListCell cell, int index)
    {
        var (node, length) = (cell.Node, _ends[index] - _starts[index]);
        cell.DataIndex = index;
        if (node.GetComponent<LayoutItem>() is { } item)
            item.FitsWidth = item.FitsHeight = false;

        node.AnchorMin = IsHorizontal ? Anchor.BottomLeft : Anchor.TopLeft;
        node.AnchorMax = IsHorizontal ? Anchor.TopLeft : Anchor.TopRight;
        node.Pivot = Anchor.Center;
        node.SizeDelta = IsHorizontal ? new Vector2(length, -Padding.Total.Y) : new Vector2(-Padding.Total.X, length);
        node.AnchoredPosition = IsHorizontal
            ? new Vector2(_starts[index] + length / 2, (Padding.Bottom - Padding.Top) / 2)
            : new Vector2((Padding.Left - Padding.Right) / 2, -_starts[index] - length / 2);
        return cell;
    }

    private void Recycle(int slot)
    {
        var cell = _active[slot];
        _active.RemoveAt(slot);
        _free.Add(cell);
        cell.DataIndex = -1;
        cell.Node.SetActive(false);
    }
}
