namespace Torvane0.UI;

/// <summary>A vertical list that keeps all its items and hides the visuals of those out of sight. Build it with <c>Scrolling</c>.</summary>
public class BaseScrollRect : ScrollView
{
    private const float RestingMove = 0.01f;

    private bool _DragEnded;
    private float _PrevScrollPosY;

    public List<Node> ItemObject { get; } = [];

    /// <summary>The height of the item added last, taken for all.</summary>
    public float ItemHeight { get; private set; }

    public virtual void AddChild(Node item)
    {
        ItemObject.Add(item);
        item.SetParent(Content);
        item.RefreshLayout();
        ItemHeight = item.Size.Y;
        VisibleCheck(ItemObject.Count - 1);
    }

    /// <summary>Takes the item out of the list; it stays in the scene.</summary>
    public virtual void RemoveChild(Node item) => ItemObject.Remove(item);

    /// <inheritdoc cref="RemoveChild"/>
    public virtual void RemoveChildIndex(int index) => ItemObject.RemoveAt(index);

    public virtual void RemoveAll()
    {
        ItemObject.ForEach(item => item.Destroy());
        ItemObject.Clear();
    }

    public virtual void VisibleRefresh()
    {
        for (var i = 0; i < ItemObject.Count; i++)
            VisibleCheck(i);
    }

    public void VisibleCheck(int index)
    {
        var column = Content.GetComponent<ColumnLayout>();
        var padding = column?.Padding ?? default;
        var top = (ItemHeight + (column?.Spacing ?? 0)) * index;
        ItemObject.ElementAtOrDefault(index).IfAlive()?.GetComponent<BaseScrollRectContent>()
            ?.SetVisible(padding.Top + ItemHeight + top > Offset && top - padding.Bottom < Offset + ViewLength);
    }

    /// <summary>The glide after a drag has come to rest.</summary>
    public virtual void OnEndScroll() => _DragEnded = false;

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        _DragEnded = true;
    }

    protected override void OnCreate() => OnScrolled.AddPermanentListener(_ => VisibleRefresh());

    protected override void OnUpdate()
    {
        if (_DragEnded && !IsDragging && Math.Abs(Offset - _PrevScrollPosY) < RestingMove)
            OnEndScroll();
        _PrevScrollPosY = Offset;
    }
}
