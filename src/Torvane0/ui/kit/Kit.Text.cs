namespace Torvane0.UI;

partial class Kit
{
    private const float SmallestText = 14;
    private const float RibbonTextHeight = 56;

    /// <summary>One line, as wide as its text; it shrinks where that does not fit.</summary>
    public static Label Line(string text = "", float size = Theme.TextBody) => new Node("Text")
        .With(new LayoutItem { FitsWidth = true, FitsHeight = true })
        .AddComponent(new Label
        {
            Text = text,
            FontSize = size,
            MinFontSize = Math.Min(size, SmallestText),
            Wraps = false,
            Color = Theme.Cream,
            OutlineColor = Theme.Ink,
        });

    /// <summary>A line with a dark edge, which reads on any picture.</summary>
    public static Label Outlined(string text = "", float size = Theme.TextBody)
    {
        var label = Line(text, size);
        label.OutlineWidth = Theme.TextOutline;
        return label;
    }

    public static Label Heading(string text = "") => Outlined(text, Theme.TextTitle).Named("Title");

    /// <summary>A small, quiet line.</summary>
    public static Label Caption(string text = "") => Line(text, Theme.TextSmall).Tinted(Theme.Muted);

    /// <summary>A line in gold, for ranks, scores and prizes.</summary>
    public static Label GoldText(string text = "", float size = Theme.TextHuge)
    {
        var label = Outlined(text, size).Tinted(Color.White);
        label.Gradient = Theme.Gold;
        return label;
    }

    /// <summary>A line that a player wrote, shown with no tags read.</summary>
    public static Label PlayerText(string text = "", float size = Theme.TextBody)
    {
        var label = Outlined(text, size);
        label.IsRichText = false;
        return label;
    }

    /// <summary>Wrapped text, as wide as its column and as tall as it needs.</summary>
    public static Label Paragraph(string text = "", float size = Theme.TextBody)
    {
        var label = Line(text, size).Named("Description").Stretched();
        (label.Wraps, label.LineSpacing) = (true, 1.5f);
        return label;
    }

    /// <summary>A number that runs up to each new value.</summary>
    public static RunningNumber Counter(float size = Theme.TextBody, Func<long, string>? format = null)
    {
        var label = Outlined("", size);
        return label.Node.AddComponent(new RunningNumber(label, format ?? (number => $"{number:N0}")));
    }

    /// <summary>A heading between the parts of a list.</summary>
    public static Node Section(string text) => Row(Outlined(text).Tinted(Theme.Amber), Divider().Growing()).Padded(8, 0).Named("Section");

    /// <summary>A small coloured tag, such as "NEW".</summary>
    public static Node Chip(Label text, Color color) => Surface("Tag", Row(text).Padded(12, 0).Snug().Tall(32)).Tinted(color);

    public static Node Chip(string text, Color color) => Chip(Outlined(text, Theme.TextSmall), color);

    /// <summary>The amber banner that carries a title. One of two lines shrinks to its height.</summary>
    public static Node Ribbon(Label title) => Surface("Ribbon", Row(title.Tall(RibbonTextHeight)).Padded(new Insets(52, 2, 52, 18)).Sized(456, 88));
}
