namespace Torvane0.Debugging;

/// <summary>The pieces that the debug tools' views share.</summary>
public static class DebugKit
{
    public const string TemplateFolder = "Prefabs/MWDebugMenu/";

    /// <summary>Over the game's popups, and under the loading overlay and the adverts.</summary>
    private const int LowestOrder = 1000;

    public static Canvas DebugLayer(int order, params ReadOnlySpan<Node?> children)
    {
        var canvas = Canvas.Create("DebugLayer", DrawSpace.Overlay, LowestOrder + order, children);
        canvas.SortingLayer = SortingLayer.Popup;
        return canvas;
    }

    /// <summary>A tab on the screen's left edge; the slots go downwards.</summary>
    public static Button EdgeTab(string icon, int slot) => Tappable(Box(
            48, Theme.TouchSize,
            Sliced("UI/Kit/Row").Tinted(Color.White.WithAlpha(0.85f)).Filling(new Insets(-24, 4, 2, 4)),
            Icon("UI/Debug/" + icon, 34).At(Anchor.Center, -4)))
        .At(Anchor.Left, 0, -112 - slot * Theme.TouchSize);

    /// <summary>A whole opaque page: a bar with a button and a title, over a body.</summary>
    public static Node Sheet(Button close, Label title, Label? subTitle, Node body) => FullScreen(
        Blocker(Theme.Night),
        Block(Theme.Ink).Across(Anchor.Top, Theme.HeaderHeight).Holding(Block(Theme.Rim).Across(Anchor.Bottom, 3)),
        Row(close, Column(title, subTitle).Gap(0).Aligned(Anchor.Left).Wide(0).Growing())
            .Padded(Theme.Margin, 0).Across(Anchor.Top, Theme.HeaderHeight),
        Column(body.Stretched().Growing()).Padded(Theme.Margin, 0).Filling(new Insets(0, Theme.HeaderHeight, 0, 0)));

    public static Node MenuRow(params ReadOnlySpan<Node?> children)
    {
        var row = ListRow(children).Gap(12).Padded(20, 8);
        row.GetOrAddComponent<LayoutItem>().MinHeight = Theme.TouchSize;
        return row;
    }

    /// <summary>Takes the room that is left in a row, and wraps.</summary>
    public static Label RowText(string text = "", float size = Theme.TextBody)
    {
        var label = Paragraph(text, size).Named("Text").Aligned(Anchor.Left).Wide(0).Growing();
        label.LineSpacing = 1.2f;
        return label;
    }

    /// <summary>Lets a field hold more than it can show.</summary>
    public static void ClipLongText(InputField field) =>
        field.With(new Mask()).GetComponentsInChildren<Label>().ForEach(label => label.AllowsOverflow = true);

    public static void OnTap(Button button, Action action, int throttle = 500) =>
        button.OnClickAsObservableWithSE(throttle).Subscribe(_ => Log.Guard(action));

    public static T Instantiate<T>(Node parent) where T : Component =>
        MWResourceLoad.Load<Template>(TemplateFolder + typeof(T).Name, AssetLoadType.Builtin)!.Instantiate<T>(parent);
}
