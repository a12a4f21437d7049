namespace Torvane0.UI;

partial class Kit
{
    /// <summary>A column that scrolls. It takes the room left in its own column; in a dialog, limit it with <c>UpTo</c>.</summary>
    public static ScrollView ScrollColumn(params ReadOnlySpan<Node?> children) =>
        Scrolling(new ScrollView(), Column(children).Gap(8).Padded(0, 8).Aligned(Anchor.Top));

    /// <summary>A row that scrolls sideways.</summary>
    public static ScrollView ScrollRow(float height, params ReadOnlySpan<Node?> children) =>
        Scrolling(new ScrollView { IsHorizontal = true }, Row(children).Aligned(Anchor.Left)).Tall(height).Growing(0);

    /// <summary>A long list, which builds only the cells in sight. In a dialog, give it a height with <c>Fixed</c>.</summary>
    public static RecyclingList ScrollList(float spacing = 8) =>
        Scrolling(new RecyclingList { Spacing = spacing, Padding = new Insets(0, 8) }, new Node());

    /// <summary>Fills the room under a collection that has only begun. It starts hidden.</summary>
    public static Node ListHint(string picture, string text) =>
        Column(Icon(picture, 112), Line(text).Tinted(Theme.Muted)).Snug().At(Anchor.Center, 0, -104).Hidden();

    /// <summary>Gives a scroll view a height of its own in place of the room that is left.</summary>
    public static T Fixed<T>(this T view, float height) where T : ScrollView => view.Tall(height).Growing(0);

    /// <summary>Puts a scroll view of any class round its content, with a mask and a position mark.</summary>
    public static T Scrolling<T>(T view, Node content) where T : ScrollView
    {
        content.Name = "Content";
        content.AnchorMin = view.IsHorizontal ? Anchor.BottomLeft : Anchor.TopLeft;
        content.AnchorMax = view.IsHorizontal ? Anchor.TopLeft : Anchor.TopRight;
        content.Pivot = Anchor.TopLeft;
        view.Content = content;
        Touchable(new Node("Scroll", content)).Stretched().Growing()
            .With(new Mask { SideRoom = view.IsHorizontal ? 0 : Theme.Margin }).With(view);
        if (view.IsHorizontal)
            return view;

        var thumb = Sliced(KitArt + "Round").Named("Thumb").Sized(6, 0).At(Anchor.TopRight, 14);
        return view.Holding(thumb).With(new ScrollLook(view, thumb));
    }
}
