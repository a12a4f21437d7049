namespace Torvane0.Engine;

/// <summary>Places the active children of its node. Their <see cref="LayoutItem"/>s say how each is sized.</summary>
public abstract class LayoutGroup : Component, ILayoutContent
{
    private readonly List<Node> _flow = [];

    public Insets Padding { get; set; }

    public float Spacing { get; set; }

    /// <summary>Where the children go when there is room to spare; see <see cref="Anchor"/>.</summary>
    public Vector2 Alignment { get; set; } = Anchor.Center;

    public virtual int ContentVersion
    {
        get
        {
            var hash = HashCode.Combine(Padding, Spacing, Alignment);
            foreach (var child in Flow())
                hash = HashCode.Combine(hash, child, child.SizeDelta);

            return hash;
        }
    }

    public float MeasureWidth() => ContentWidth(Flow()) + Padding.Total.X;

    public float MeasureHeight(float width) => ContentHeight(Flow(), width - Padding.Total.X) + Padding.Total.Y;

    internal void Arrange() => Arrange(Flow(), Node.Size - Padding.Total);

    protected override void OnCreate() => Node.GetOrAddComponent<LayoutItem>();

    protected abstract float ContentWidth(List<Node> children);

    protected abstract float ContentHeight(List<Node> children, float width);

    protected abstract void Arrange(List<Node> children, Vector2 room);

    /// <summary>The width of a child that has the group's whole width to itself.</summary>
    protected static float WidthIn(Node child, float room) => child.GetComponent<LayoutItem>() switch
    {
        { StretchesWidth: true } item => Math.Min(room, item.MaxWidth),
        { FitsWidth: true } => Math.Min(room, NodeLayout.Width(child)),
        _ => NodeLayout.Width(child),
    };

    /// <summary>The height of a child that has the group's whole height to itself.</summary>
    protected static float HeightIn(Node child, float width, float room) =>
        child.GetComponent<LayoutItem>() is { StretchesHeight: true } ? room : NodeLayout.Height(child, width);

    protected static float Widest(List<Node> children)
    {
        var width = 0f;
        foreach (var child in children)
            width = Math.Max(width, NodeLayout.Width(child));

        return width;
    }

    protected static float GrowOf(Node child) => child.GetComponent<LayoutItem>()?.Grow ?? 0;

    protected float Gaps(int count) => Math.Max(count - 1, 0) * Spacing;

    /// <summary>The offset from the top left at which something starts, given the room that it leaves.</summary>
    protected Vector2 Align(Vector2 spare) => spare * new Vector2(Alignment.X, 1 - Alignment.Y);

    /// <summary>Puts a child's top left corner at an offset, y downwards, from the corner inside the padding.</summary>
    protected void Place(Node child, Vector2 offset, Vector2 size)
    {
        child.AnchorMin = child.AnchorMax = Anchor.TopLeft;
        child.SizeDelta = size;
        child.AnchoredPosition = new Vector2(Padding.Left + offset.X, -Padding.Top - offset.Y - size.Y) + size * child.Pivot;
    }

    private List<Node> Flow()
    {
        _flow.Clear();
        for (var i = 0; i < Node.Children.Count; i++)
        {
            if (NodeLayout.Flows(Node.Children[i]))
                _flow.Add(Node.Children[i]);
        }

        return _flow;
    }
}
