namespace Torvane0.Engine;

/// <summary>
/// Draws the graphics below it in sibling order. In overlay and camera space its node covers the screen, so world positions below it
/// are screen positions. A canvas inside another shares its space and has a sorting order of its own.
/// </summary>
public sealed class Canvas : Renderer
{
    private const float CullMargin = 64;

    internal static readonly List<Canvas> Shown = [];

    private bool _isInWorld;

    public DrawSpace RenderMode { get; set; } = DrawSpace.Overlay;

    public override DrawSpace Space => Outer?.Space ?? RenderMode;

    private Canvas? Outer => Node.Parent?.GetComponentInParent<Canvas>();

    /// <summary>A canvas on a new node.</summary>
    public static Canvas Create(string name, DrawSpace mode = DrawSpace.Overlay, int order = 0, params ReadOnlySpan<Node?> children)
    {
        var canvas = new Node(name).AddComponent(new Canvas { RenderMode = mode, SortingOrder = order });
        canvas.CoverScreen();
        canvas.Node.Add(children);
        return canvas;
    }

    public override void Draw(DrawList list)
    {
        _isInWorld = Space == DrawSpace.World;
        var alpha = 1f;
        for (var above = Node.Parent; above is not null; above = above.Parent)
            alpha *= above.GetComponent<CanvasGroup>()?.Alpha ?? 1;
        DrawTree(list, Node, alpha);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Shown.Add(this);
        CoverScreen();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Shown.Remove(this);
    }

    private void DrawTree(DrawList list, Node node, float alpha)
    {
        alpha *= node.GetComponent<CanvasGroup>()?.Alpha ?? 1;
        if (alpha <= 0)
            return;

        list.Transform = node.LocalToWorld;
        if (node.GetComponent<Graphic>() is { Enabled: true } graphic && !IsClippedAway(list, node))
            graphic.Draw(list, node.Rect, alpha);

        var mask = node.GetComponent<Mask>() is { Enabled: true } found ? found : null;
        mask?.Push(list, node.Rect);
        for (var i = 0; i < node.Children.Count; i++)
        {
            if (node.Children[i] is { Active: true } child && child.GetComponent<Canvas>() is null)
                DrawTree(list, child, alpha);
        }
        mask?.Pop(list);
    }

    // Spares a long scrolled list its hidden rows. The margin allows for outlines, and for text that runs out of its box.
    private bool IsClippedAway(DrawList list, Node node)
    {
        if (_isInWorld)
            return false;
        var (a, b) = (node.ToWorld(node.Rect.Min.WithZ(0)).XY, node.ToWorld(node.Rect.Max.WithZ(0)).XY);
        return !new Rect((a + b) / 2, Vector2.Zero).Inflate(Vector2.Distance(a, b) / 2 + CullMargin).Overlaps(list.Clip);
    }

    private void CoverScreen()
    {
        if (RenderMode == DrawSpace.World || Outer is not null)
            return;
        Node.AnchorMin = Node.AnchorMax = Node.Pivot = Anchor.Center;
        Node.SizeDelta = Screen.Size;
        Node.Position = (Screen.Size / 2).WithZ(0);
    }
}
