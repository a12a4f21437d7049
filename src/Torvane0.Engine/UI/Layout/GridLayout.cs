/*
 * Gives each child the same CellSize whatever size it asks for, so the measures rest on the cell
 * size, the spacing, Columns and the child count.
 */
namespace Torvane0.Engine;

/// <summary>Children in equal cells, row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    public int Columns { get; set; } = 1;

    public Vector2 CellSize { get; set; } = new(100);

    public override int ContentVersion => HashCode.Combine(base.ContentVersion, Columns, CellSize);

    protected override float ContentWidth(List<Node> children) => Columns * CellSize.X + Gaps(Columns);

    protected override float ContentHeight(List<Node> children, float width)
    {
        // Rounds up, so 7 children in 3 columns give (7 + 2) / 3 = 3 rows, and no children give
        // none.
        var rows = (children.Count + Columns - 1) / Columns;
        return rows * CellSize.Y + Gaps(rows);
    }

    protected override void Arrange(List<Node> children, Vector2 room)
    {
        var origin = Align(room - new Vector2(ContentWidth(children), ContentHeight(children, room.X)));
        for (var i = 0; i < children.Count; i++)
        {
            Place(children[i], origin + new Vector2(i % Columns, i / Columns) * (CellSize + new Vector2(Spacing)), CellSize);
        }
    }
}
