/*
 * Draws a label's fitted text as distance-shaded glyph quads and finds caret positions in it. Draw
 * runs DrawPass once for the outline, if there is one, and once for the fill; each pass walks the
 * lines of Fitted and hands every character to DrawGlyph. CaretPosition walks the same lines with
 * the same Top and LineStart, so a change to either helper moves the caret and the glyphs
 * together.
 */
namespace Torvane0.Engine;

/// <summary>The colours at the four corners of each character.</summary>
public readonly record struct TextGradient(Color TopLeft, Color TopRight, Color BottomLeft, Color BottomRight)
{
    public TextGradient(Color top, Color bottom) : this(top, top, bottom, bottom)
    {
    }
}

public sealed partial class Label
{
    // The field ends here; a wider outline would show the glyph's box.
    private const float LowestEdge = 0.06f;

    /// <summary>In ems, up to about 0.18.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>Multiplies <see cref="Graphic.Color"/>. Characters inside a colour tag keep their colour.</summary>
    public TextGradient? Gradient { get; set; }

    /// <summary>The middle of the gap before a character of <see cref="Text"/>, in the node's own space.</summary>
    public Vector2 CaretPosition(int index)
    {
        var (layout, rect) = (Fitted, Node.Rect);
        // Used when the layout has no lines: the middle of a single line of FontSize, aligned in
        // the box. A height of 100 and a size of 24, centred, give 38 + 12 = 50 above the bottom.
        var caret = new Vector2(rect.X + rect.Width * Alignment.X, rect.Y + (rect.Height - FontSize) * Alignment.Y + FontSize / 2);
        var top = Top(layout, rect);
        foreach (var line in layout.Lines)
        {
            caret = LineStart(line, rect, ref top);
            for (var i = line.Start; i < line.End; i++)
            {
                // The first character ending past the index has the wanted gap before it; an index
                // beyond the last character falls through to the end of the last line.
                if (layout.Chars[i].SourceEnd > index)
                    return caret;

                caret.X += layout.Advance(i);
            }
        }

        return caret;
    }

    protected internal override void Draw(DrawList list, Rect rect, float alpha)
    {
        // All outlines go first, or each would bite into the character before it.
        if (OutlineWidth > 0)
            DrawPass(list, rect, alpha * Color.A, isOutline: true);

        DrawPass(list, rect, alpha * Color.A, isOutline: false);
    }

    /// <summary>
    /// Y grows upwards, so this is the upper edge of the text block: a 40 high block centred in a
    /// box from 0 to 100 gives 30 + 40 = 70.
    /// </summary>
    private float Top(TextLayout layout, Rect rect) => rect.Y + (rect.Height - layout.Height) * Alignment.Y + layout.Height;

    /// <summary>
    /// Lowers top by one line height on every call, so call it once per line, in order. It returns
    /// the line's left end at mid-height.
    /// </summary>
    private Vector2 LineStart(TextLine line, Rect rect, ref float top)
    {
        var height = line.Size * LineSpacing;
        top -= height;
        return new Vector2(rect.X + (rect.Width - line.Width) * Alignment.X, top + height / 2);
    }

    private void DrawPass(DrawList list, Rect rect, float alpha, bool isOutline)
    {
        var layout = Fitted;
        var top = Top(layout, rect);
        // 0.5 is the glyph's own edge; a lower threshold moves the edge outwards and so thickens
        // the shape for the outline.
        var shading = Shading.Distance(isOutline ? Math.Max(0.5f - OutlineWidth * GlyphAtlas.ValuePerEm, LowestEdge) : 0.5f);
        foreach (var line in layout.Lines)
        {
            var pen = LineStart(line, rect, ref top) - new Vector2(0, line.Size * Font.BaselineDrop);
            for (var i = line.Start; i < line.End; i++)
            {
                var character = layout.Chars[i];
                // Color's alpha already arrives in the alpha argument, so it is set to 1 here;
                // otherwise 0.5 would count twice and give 0.25.
                var color = isOutline ? OutlineColor : character.Color ?? Color with { A = 1 };
                var gradient = isOutline || character.Color is not null ? null : Gradient;
                DrawGlyph(list, character.Glyph.Image, pen, character.Size * layout.Scale,
                    color with { A = color.A * alpha }, gradient, shading);
                pen.X += layout.Advance(i);
            }
        }
    }

    private static void DrawGlyph(
        DrawList list, GlyphImage glyph, Vector2 pen, float size, Color color, TextGradient? gradient, Shading shading)
    {
        // A glyph without a page draws nothing, but the caller still advances the pen past it.
        if (glyph.Page is null)
            return;

        var box = new Rect(pen.X + glyph.Bounds.X * size, pen.Y + glyph.Bounds.Y * size,
            glyph.Bounds.Width * size, glyph.Bounds.Height * size);
        if (gradient is not { } corners)
        {
            list.Quad(glyph.Page, box, glyph.Uv, color, shading);
            return;
        }

        list.Quad(
            glyph.Page, Corner(0, 0, corners.BottomLeft), Corner(0, 1, corners.TopLeft), Corner(1, 1, corners.TopRight),
            Corner(1, 0, corners.BottomRight), shading);

        Vertex Corner(int x, int y, Color tint) =>
            new(new Vector2(box.X + box.Width * x, box.Y + box.Height * y), glyph.Uv.At(x, y), color * tint);
    }
}
