/*
 * Measures and places each child on its own against the full room, so no child's size or position
 * affects another's.
 */
namespace Torvane0.Engine;

/// <summary>Children on top of one another; the group is as large as the largest.</summary>
public sealed class StackLayout : LayoutGroup
{
    protected override float ContentWidth(List<Node> children) => Widest(children);

    protected override float ContentHeight(List<Node> children, float width)
    {
        var height = 0f;
        // Heights are taken at the width Arrange will give for this room, since a child's height
        // can depend on its width.
        foreach (var child in children)
            height = Math.Max(height, NodeLayout.Height(child, WidthIn(child, width)));

        return height;
    }

    protected override void Arrange(List<Node> children, Vector2 room)
    {
        foreach (var child in children)
        {
            var width = WidthIn(child, room.X);
            var size = new Vector2(width, HeightIn(child, width, room.Y));
            Place(child, Align(room - size), size);
        }
    }
}
