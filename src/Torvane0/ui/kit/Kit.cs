namespace Torvane0.UI;

/// <summary>The pieces that every view is built from, in scope everywhere. See docs/ui.md.</summary>
public static partial class Kit
{
    /// <summary>Children from top to bottom. Like every group it is as large as they are, and as wide as a column round it.</summary>
    public static Node Column(params ReadOnlySpan<Node?> children) => Group("Column", new ColumnLayout { Spacing = Theme.Gap }, children);

    public static Node Row(params ReadOnlySpan<Node?> children) => Group("Row", new RowLayout { Spacing = Theme.Gap }, children);

    /// <summary>Children on top of one another, the last in front.</summary>
    public static Node Layers(params ReadOnlySpan<Node?> children) => Group("Layers", new StackLayout(), children);

    public static Node GridOf(int columns, Vector2 cellSize, params ReadOnlySpan<Node?> children) =>
        Group("Grid", new GridLayout { Columns = columns, CellSize = cellSize, Spacing = Theme.Gap }, children);

    /// <summary>A box of a fixed size whose children place themselves with <c>At</c> and <c>Filling</c>.</summary>
    public static Node Box(float width, float height, params ReadOnlySpan<Node?> children) =>
        new("Box", children) { SizeDelta = new Vector2(width, height) };

    /// <summary>Covers its parent; its children place themselves.</summary>
    public static Node FullScreen(params ReadOnlySpan<Node?> children) => new Node("FullScreen", children).Filling();

    /// <summary>Takes the room that is left in a row or a column.</summary>
    public static Node Spring() => new Node("Spring").Growing();

    public static Node Space(float length) => Box(length, length).Named("Space");

    /// <summary>A raised panel round a column.</summary>
    public static Node Card(params ReadOnlySpan<Node?> children) => Surface("Card", Column(children).Gap(8).Padded(20));

    /// <summary>A sunken panel round a column.</summary>
    public static Node Well(params ReadOnlySpan<Node?> children) => Surface("Well", Column(children).Gap(8).Padded(Theme.Gap));

    /// <summary>One line of a list. Make one child <c>Growing</c> to push the rest to the right.</summary>
    public static Node ListRow(params ReadOnlySpan<Node?> children)
    {
        var row = Surface("Row", Row(children).Padded(20, 12).Aligned(Anchor.Left));
        row.GetOrAddComponent<LayoutItem>().MinHeight = Theme.ButtonHeight;
        return row;
    }

    /// <summary>A dark capsule round a row.</summary>
    public static Node Pill(params ReadOnlySpan<Node?> children) => Surface("Pill", Row(children).Gap(8).Padded(20, 0).Snug().Tall(48));

    /// <summary>Darkens its parent under a row, to show that it cannot be used yet.</summary>
    public static Node Cover(params ReadOnlySpan<Node?> children) =>
        Surface("Round", Row(children).Gap(8).Padded(8, 0)).Named("Mask").Tinted(Theme.Ink.WithAlpha(0.72f)).Filling(2);

    public static Image Divider() => Block(Theme.Rim.WithAlpha(0.45f)).Named("Divider").Tall(2).Stretched();

    private static Node Group(string name, LayoutGroup group, ReadOnlySpan<Node?> children) =>
        new Node(name, children).With(new LayoutItem { FitsWidth = true, FitsHeight = true, StretchesWidth = true }).With(group);

    private static Node Surface(string art, Node group) => group.Named(art).With(new Image { Sprite = Art.Sprite(KitArt + art) });
}
