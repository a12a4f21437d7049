namespace Torvane0.UI;

/// <summary>Sizes and places a node or a component inside a layout. Each returns what it was given, so they chain.</summary>
public static class Placement
{
    extension<T>(T item) where T : SceneObject
    {
        /// <summary>For clips, paths and scripts to find it by.</summary>
        public T Named(string name) => Change(item, node => node.Name = name);

        public T Hidden() => Change(item, node => node.Active = false);

        public T Sized(float width, float height) => item.Wide(width).Tall(height);

        public T Sized(float side) => item.Sized(side, side);

        public T Wide(float width) => Flow(item, flow =>
        {
            (flow.FitsWidth, flow.StretchesWidth, flow.MinWidth) = (false, false, 0);
            flow.Node.SizeDelta = flow.Node.SizeDelta with { X = width };
        });

        public T Tall(float height) => Flow(item, flow =>
        {
            (flow.FitsHeight, flow.StretchesHeight, flow.MinHeight) = (false, false, 0);
            flow.Node.SizeDelta = flow.Node.SizeDelta with { Y = height };
        });

        /// <summary>As tall as its content, but no taller than this: for a list in a dialog.</summary>
        public T UpTo(float height) => Flow(item, flow => (flow.FitsHeight, flow.Grow, flow.MaxHeight) = (true, 0, height));

        /// <summary>Takes the whole width of its column.</summary>
        public T Stretched() => Flow(item, flow => flow.StretchesWidth = true);

        /// <summary>Takes only the width that its content needs.</summary>
        public T Snug() => Flow(item, flow => (flow.FitsWidth, flow.StretchesWidth, flow.MinWidth) = (true, false, 0));

        /// <summary>Takes a share of the room left along its row or column.</summary>
        public T Growing(float share = 1) => Flow(item, flow => flow.Grow = share);

        /// <summary>Out of the flow: its own <paramref name="anchor"/> point sits on its parent's, moved right by x and up by y.</summary>
        public T At(Vector2 anchor, float x = 0, float y = 0) => Flow(item, flow =>
        {
            flow.IsFloating = true;
            flow.Node.AnchorMin = flow.Node.AnchorMax = flow.Node.Pivot = anchor;
            flow.Node.AnchoredPosition = new Vector2(x, y);
        });

        /// <summary>Out of the flow, covering its parent less a margin.</summary>
        public T Filling(Insets margin = default) => Flow(item, flow =>
        {
            flow.IsFloating = true;
            (flow.Node.AnchorMin, flow.Node.AnchorMax) = (Vector2.Zero, Vector2.One);
            flow.Node.SetOffsets(new Vector2(margin.Left, margin.Bottom), new Vector2(-margin.Right, -margin.Top));
        });

        /// <summary>Out of the flow: a band across its parent at the top, the centre or the bottom, moved up by y.</summary>
        public T Across(Vector2 edge, float height, float y = 0) => Change(item.At(edge, 0, y).Sized(0, height), node =>
            (node.AnchorMin, node.AnchorMax) = (edge with { X = 0 }, edge with { X = 1 }));

        /// <summary>The space between the children of a row, a column or a grid.</summary>
        public T Gap(float spacing) => Change(item, node => GroupOf(node).Spacing = spacing);

        public T Padded(Insets padding) => Change(item, node => GroupOf(node).Padding = padding);

        public T Padded(float horizontal, float vertical) => item.Padded(new Insets(horizontal, vertical));

        /// <summary>Where a label's text or a group's children go; see <see cref="Anchor"/>.</summary>
        public T Aligned(Vector2 anchor) => Change(item, node =>
        {
            if (node.GetComponent<Label>() is { } label)
                label.Alignment = anchor;
            else
                GroupOf(node).Alignment = anchor;
        });

        public T Tinted(Color color) => Change(item, node => node.GetComponent<Graphic>()!.Color = color);

        /// <summary>Adds children, such as a badge placed with <c>At</c>.</summary>
        public T Holding(params Node?[] children) => Change(item, node => node.Add(children));

        /// <summary>Adds a behaviour to its node.</summary>
        public T With(Component component) => Change(item, node => node.AddComponent(component));
    }

    private static LayoutGroup GroupOf(Node node) =>
        (node.GetComponent<ScrollView>()?.Content ?? node).GetComponent<LayoutGroup>()
        ?? throw new InvalidOperationException($"{node} is no row, column or grid.");

    private static T Flow<T>(T item, Action<LayoutItem> change) where T : SceneObject =>
        Change(item, node => change(node.GetOrAddComponent<LayoutItem>()));

    private static T Change<T>(T item, Action<Node> change) where T : SceneObject
    {
        change(item is Component component ? component.Node : (Node)(SceneObject)item);
        return item;
    }
}
