namespace Torvane0.Engine;

/// <summary>Measures nodes and lays them out. The loop does so once a step, for whatever changed.</summary>
public static class NodeLayout
{
    /// <summary>Lays out everything round this node now, so that its size and place can be read in the frame they were changed.</summary>
    public static void RefreshLayout(this Node node)
    {
        var top = node;
        for (var above = node.Parent; above is not null; above = above.Parent)
            top = Content(above) is null ? top : above;

        Arrange(top);
    }

    /// <summary>The topmost node whose arrangement depends on this one's size.</summary>
    internal static Node FlowRoot(Node node)
    {
        while (node.Parent is { } parent && IsSizedWith(node, parent))
            node = parent;

        return node;
    }

    internal static bool Flows(Node child) => child.Active && child.GetComponent<LayoutItem>() is not { IsFloating: true };

    internal static float Width(Node node)
    {
        var item = node.GetComponent<LayoutItem>();
        if (item is null)
            return node.Size.X;

        var width = item.FitsWidth ? Content(node)?.MeasureWidth() ?? 0 : node.Size.X;
        return Math.Max(Math.Min(width, item.MaxWidth), item.MinWidth);
    }

    internal static float Height(Node node, float width)
    {
        var item = node.GetComponent<LayoutItem>();
        if (item is null)
            return node.Size.Y;

        var height = item.FitsHeight ? Content(node)?.MeasureHeight(width) ?? 0 : node.Size.Y;
        return Math.Max(Math.Min(height, item.MaxHeight), item.MinHeight);
    }

    /// <summary>Sizes a node that no group places, then arranges all below it.</summary>
    internal static void Arrange(Node node)
    {
        var item = node.GetComponent<LayoutItem>();
        if (item is not null && (item.IsFloating || node.Parent?.GetComponent<LayoutGroup>() is not { Enabled: true }))
            FitToContent(node, item);

        if (node.GetComponent<LayoutGroup>() is { Enabled: true } group)
            group.Arrange();

        item?.TakeChange();
        for (var i = 0; i < node.Children.Count; i++)
        {
            if (node.Children[i].Active)
                Arrange(node.Children[i]);
        }
    }

    private static ILayoutContent? Content(Node node) => node.GetComponent<ILayoutContent>();

    private static bool IsSizedWith(Node node, Node parent) =>
        (parent.GetComponent<LayoutGroup>() is not null && Flows(node)) || parent.GetComponent<ScrollView>()?.Content == node;

    // Anchors that stretch the node win over its content.
    private static void FitToContent(Node node, LayoutItem item)
    {
        var stretch = node.AnchorMax - node.AnchorMin;
        if (item.FitsWidth && stretch.X == 0)
            node.SizeDelta = node.SizeDelta with { X = Width(node) };

        if (item.FitsHeight && stretch.Y == 0)
            node.SizeDelta = node.SizeDelta with { Y = Height(node, node.Size.X) };
    }
}
