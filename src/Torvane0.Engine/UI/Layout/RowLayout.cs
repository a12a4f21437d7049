/*
 * Splits a row's width among its children in two passes, then places them from left to right.
 * ShareOut fills _widths, one entry per child in the same order, and both ContentHeight and
 * Arrange call it before they read the list, since it holds only the latest result. What ShareOut
 * returns is the room nobody took, which Arrange turns into the starting x.
 */
namespace Torvane0.Engine;

/// <summary>Children from left to right. When they do not fit, those that take their width from their content give way.</summary>
public sealed class RowLayout : LayoutGroup
{
    private readonly List<float> _widths = [];

    protected override float ContentWidth(List<Node> children)
    {
        var width = Gaps(children.Count);
        foreach (var child in children)
            width += NodeLayout.Width(child);

        return width;
    }

    protected override float ContentHeight(List<Node> children, float width)
    {
        ShareOut(children, width);
        var height = 0f;
        for (var i = 0; i < children.Count; i++)
            height = Math.Max(height, NodeLayout.Height(children[i], _widths[i]));

        return height;
    }

    protected override void Arrange(List<Node> children, Vector2 room)
    {
        var x = Align(new Vector2(ShareOut(children, room.X), 0)).X;
        for (var i = 0; i < children.Count; i++)
        {
            var size = new Vector2(_widths[i], HeightIn(children[i], _widths[i], room.Y));
            Place(children[i], Align(room - size) with { X = x }, size);
            x += size.X + Spacing;
        }
    }

    private static bool GivesWay(Node child) => child.GetComponent<LayoutItem>() is { FitsWidth: true };

    /// <summary>Settles every child's width and returns the room that is left.</summary>
    private float ShareOut(List<Node> children, float room)
    {
        _widths.Clear();
        float spare = room - Gaps(children.Count), shares = 0, yielding = 0;
        foreach (var child in children)
        {
            // A child that grows starts from zero and gets only its share of the spare room,
            // though ContentWidth counts its own width.
            var width = GrowOf(child) > 0 ? 0 : NodeLayout.Width(child);
            _widths.Add(width);
            spare -= width;
            shares += GrowOf(child);
            yielding += GivesWay(child) ? width : 0;
        }

        var left = spare;
        for (var i = 0; i < children.Count; i++)
        {
            // With 100 spare, Grow values of 1 and 3 gain 25 and 75. When 30 short, yielding
            // widths of 40 and 20 lose 20 and 10; the limit of -1 keeps a width from going below
            // zero.
            var change = spare > 0 && shares > 0 ? spare * GrowOf(children[i]) / shares
                : spare < 0 && yielding > 0 && GivesWay(children[i]) ? _widths[i] * Math.Max(spare / yielding, -1)
                : 0;
            _widths[i] += change;
            left -= change;
        }

        return left;
    }
}
