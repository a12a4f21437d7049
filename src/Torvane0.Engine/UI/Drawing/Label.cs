namespace Torvane0.Engine;

/// <summary>Text in a rectangle: wrapped, with size and colour tags, shrinking to fit when allowed to.</summary>
public sealed partial class Label : Graphic, ILayoutContent
{
    private const float ShrinkStep = 0.04f;

    private readonly TextLayout _layout = new();
    private float? _naturalWidth;
    private (float Width, float Height)? _measured;

    public string Text { get; set => Change(ref field, value ?? ""); } = "";

    public float FontSize { get; set => Change(ref field, value); } = 24;

    /// <summary>The size down to which the text may shrink to fit its box; 0 never shrinks it.</summary>
    public float MinFontSize { get; set => Change(ref field, value); }

    public float LineSpacing { get; set => Change(ref field, value); } = 1.35f;

    public bool Wraps { get; set => Change(ref field, value); } = true;

    /// <summary>Turn it off for text that players wrote.</summary>
    public bool IsRichText { get; set => Change(ref field, value); } = true;

    /// <summary>Where the text sits in the box; see <see cref="Anchor"/>.</summary>
    public Vector2 Alignment { get; set; } = Anchor.Center;

    /// <summary>For text that is meant to run out of its box, such as a ticker.</summary>
    public bool AllowsOverflow { get; set; }

    /// <summary>The text as a player reads it, without tags.</summary>
    public string PlainText => string.Concat(Parsed.Chars.Select(c => char.ConvertFromUtf32(c.CodePoint)));

    public bool Overflows => !AllowsOverflow && !Fitted.FitsIn(Node.Size);

    /// <summary>The height that the text needs at the label's width, at any moment.</summary>
    public float PreferredHeight
    {
        get
        {
            Node.RefreshLayout();
            return MeasureHeight(Node.Size.X);
        }
    }

    public int ContentVersion { get; private set; }

    private TextLayout Parsed
    {
        get
        {
            if (!_layout.IsParsed)
            {
                RichText.Parse(Text, FontSize, IsRichText, _layout.Chars);
                _layout.IsParsed = true;
            }

            return _layout;
        }
    }

    private TextLayout Fitted
    {
        get
        {
            var box = Node.Size;
            if (_layout.FittedBox != box)
            {
                Fit(Parsed, box);
                _layout.FittedBox = box;
            }

            return _layout;
        }
    }

    /// <summary>How many characters of <paramref name="text"/> this label would show.</summary>
    public int CountFitting(string text)
    {
        Node.RefreshLayout();
        var layout = new TextLayout();
        RichText.Parse(text, FontSize, IsRichText, layout.Chars);
        Fit(layout, Node.Size);
        return layout.FitsIn(Node.Size) ? text.Length : layout.CountFitting(Node.Size);
    }

    public float MeasureWidth() => _naturalWidth ??= Measure(float.PositiveInfinity).Width;

    public float MeasureHeight(float width)
    {
        if (_measured?.Width != width)
            _measured = (width, Measure(width).Height);

        return _measured.Value.Height;
    }

    private TextLayout Measure(float width)
    {
        _layout.FittedBox = null;
        Fit(Parsed, new Vector2(width, float.PositiveInfinity));
        return _layout;
    }

    private void Fit(TextLayout layout, Vector2 box)
    {
        var width = Wraps ? box.X : float.PositiveInfinity;
        var smallest = MinFontSize > 0 ? Math.Min(MinFontSize / FontSize, 1) : 1;
        layout.Break(width, 1, LineSpacing);
        while (layout.Scale > smallest && !layout.FitsIn(box))
            layout.Break(width, Math.Max(layout.Scale - ShrinkStep, smallest), LineSpacing);
    }

    private void Change<T>(ref T setting, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(setting, value))
        {
            setting = value;
            (_layout.IsParsed, _layout.FittedBox, _naturalWidth, _measured) = (false, null, null, null);
            ContentVersion++;
        }
    }
}
