namespace Torvane0.Engine;

/// <summary>A run of characters on one line. <paramref name="Size"/> is that of its largest character.</summary>
internal readonly record struct TextLine(int Start, int End, float Width, float Size);

/// <summary>Breaks styled characters into lines and measures them.</summary>
internal sealed class TextLayout
{
    // Layout rounds and divides sizes; a text measured to fit a box must still fit it afterwards.
    private const float Tolerance = 0.5f;

    public List<StyledChar> Chars { get; } = [];

    public List<TextLine> Lines { get; } = [];

    public bool IsParsed { get; set; }

    /// <summary>The box that the lines were last fitted to.</summary>
    public Vector2? FittedBox { get; set; }

    public float Scale { get; private set; } = 1;

    public float LineSpacing { get; private set; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    public void Break(float maxWidth, float scale, float lineSpacing)
    {
        Lines.Clear();
        (Scale, LineSpacing, Width, Height) = (scale, lineSpacing, 0, 0);
        for (var start = 0; start < Chars.Count;)
        {
            var end = FindPhraseEnd(start, maxWidth + Tolerance);
            var isHardBreak = end < Chars.Count && Chars[end].CodePoint == '\n';
            AddLine(start, end, keepsEndSpaces: isHardBreak || end == Chars.Count, maxWidth);
            start = isHardBreak ? end + 1 : end;
        }
    }

    /// <summary>The air above the first line and below the last may stick out of the box.</summary>
    public bool FitsIn(Vector2 box) => Lines.Count == 0 || (Width <= box.X + Tolerance && CountLinesIn(box.Y) == Lines.Count);

    /// <summary>How much of the source text shows in the box.</summary>
    public int CountFitting(Vector2 box)
    {
        var count = 0;
        for (var i = 0; i < CountLinesIn(box.Y); i++)
        {
            var x = 0f;
            for (var c = Lines[i].Start; c < Lines[i].End; c++)
            {
                x += Advance(c);
                if (x > box.X + Tolerance && !LineBreaks.IsSpace(Chars[c].CodePoint))
                    return count;

                count = Chars[c].SourceEnd;
            }
        }

        return count;
    }

    public float Advance(int index) => Chars[index].Advance * Scale;

    private int CountLinesIn(float height)
    {
        var used = 0f;
        for (var i = 0; i < Lines.Count; i++)
        {
            if (used + Lines[i].Size > height + Tolerance)
                return i;

            used += Lines[i].Size * LineSpacing;
        }

        return Lines.Count;
    }

    // A line gives up to half its length to end with a phrase, but never makes its paragraph longer for it.
    private int FindPhraseEnd(int start, float maxWidth)
    {
        var end = FindLineEnd(start, maxWidth);
        if (EndsParagraph(end))
            return end;

        for (var i = end; i > (start + end) / 2; i--)
        {
            var (before, after) = (Chars[i - 1].CodePoint, Chars[i].CodePoint);
            if (LineBreaks.IsAllowed(before, after) && LineBreaks.StartsPhrase(before, after))
                return CountLinesLeft(i, maxWidth) <= CountLinesLeft(end, maxWidth) ? i : end;
        }

        return end;
    }

    private int CountLinesLeft(int start, float maxWidth)
    {
        var count = 0;
        for (; !EndsParagraph(start); count++)
            start = FindLineEnd(start, maxWidth);
        return count;
    }

    private bool EndsParagraph(int index) => index == Chars.Count || Chars[index].CodePoint == '\n';

    private int FindLineEnd(int start, float maxWidth)
    {
        var x = 0f;
        var lastBreak = start;
        for (var i = start; i < Chars.Count; i++)
        {
            var codePoint = Chars[i].CodePoint;
            if (codePoint == '\n')
                return i;

            if (i > start && LineBreaks.IsAllowed(Chars[i - 1].CodePoint, codePoint))
                lastBreak = i;

            x += Advance(i);
            if (x > maxWidth && i > start && !LineBreaks.IsSpace(codePoint))
                return lastBreak > start ? lastBreak : i;
        }

        return Chars.Count;
    }

    private void AddLine(int start, int end, bool keepsEndSpaces, float maxWidth)
    {
        float width = 0, inkWidth = 0, size = Chars[start].Size;
        for (var i = start; i < end; i++)
        {
            width += Advance(i);
            inkWidth = LineBreaks.IsSpace(Chars[i].CodePoint) ? inkWidth : width;
            size = Math.Max(size, Chars[i].Size);
        }

        var line = new TextLine(start, end, keepsEndSpaces && width <= maxWidth + Tolerance ? width : inkWidth, size * Scale);
        Lines.Add(line);
        Width = Math.Max(Width, line.Width);
        Height += line.Size * LineSpacing;
    }
}
