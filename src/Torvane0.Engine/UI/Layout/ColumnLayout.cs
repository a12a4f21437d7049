/*
 * Stacks children downwards, giving those that grow a share of the height left by the gaps and the
 * fixed children. Each height is measured at the child's own width, in ContentHeight and Arrange
 * alike.
 */
namespace Torvane0.Engine;

/// <summary>Children from top to bottom.</summary>
public sealed class ColumnLayout : LayoutGroup
{
    protected override float ContentWidth(List<Node> children) => Widest(children);

    protected override float ContentHeight(List<Node> children, float width)
    {
        var height = Gaps(children.Count);
        foreach (var child in children)
            height += NodeLayout.Height(child, WidthIn(child, width));

        return height;
    }

    protected override void Arrange(List<Node> children, Vector2 room)
    {
        float spare = room.Y - Gaps(children.Count), shares = 0;
        foreach (var child in children)
        {
            shares += GrowOf(child);
            spare -= GrowOf(child) > 0 ? 0 : NodeLayout.Height(child, WidthIn(child, room.X));
        }

        // Growing children use up the spare height, so the column is aligned as a block only when
        // none grows.
        var y = shares > 0 ? 0 : Align(new Vector2(0, spare)).Y;
        foreach (var child in children)
        {
            var width = WidthIn(child, room.X);
            // With 200 spare and growth of 1 and 3, the heights are 50 and 150; a negative spare
            // gives 0.
            var height = GrowOf(child) > 0 ? Math.Max(spare, 0) * GrowOf(child) / shares : NodeLayout.Height(child, width);
            Place(child, Align(new Vector2(room.X - width, 0)) with { Y = y }, new Vector2(width, height));
            y += height + Spacing;
        }
    }
}
