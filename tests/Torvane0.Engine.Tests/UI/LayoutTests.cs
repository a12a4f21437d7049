/*
 * Checks the sizes and places that columns, rows, grids and recycling lists give to their
 * children. Text is set at 20 with a line height of 30, so each Japanese character is 20 wide and
 * the expected numbers can be worked out by hand. Positions are measured from the middle of the
 * parent. `Group` builds the container, and a step or `RefreshLayout` arranges it.
 */
namespace Torvane0.Engine.Tests;

public class LayoutTests : UiTest
{
    [Fact]
    public void AColumnFitsItsWrappedTextInTheSameFrameAndFollowsChanges()
    {
        var column = Group(new ColumnLayout { Padding = 10, Spacing = 5 }, 120, 0, new() { FitsHeight = true });
        var label = Text("あいうえおかき", 0, 0, column);
        label.Node.AddComponent(new LayoutItem { FitsHeight = true, StretchesWidth = true });
        var box = Box(40, 20, column);

        // No frame is needed here. Padding leaves 100 for the text, so seven characters take two
        // lines, and the height is 10 + 60 + 5 + 20 + 10 = 105.
        column.RefreshLayout();
        Assert.Equal(new Vector2(120, 105), column.Size);
        Assert.Equal(new Vector3(0, -32.5f, 0), box.LocalPosition);

        label.Text = "あ";
        GameLoop.Step();
        Assert.Equal(75, column.Size.Y);
        // A hidden child gives up its spacing too: 10 + 30 + 10 = 50.
        box.SetActive(false);
        GameLoop.Step();
        Assert.Equal(50, column.Size.Y);
    }

    [Theory]
    [InlineData(300, 0, 100, 50)]
    [InlineData(300, 1, 200, 50)]
    [InlineData(160, 0, 60, 50)]
    public void ARowSharesSpareRoomAndTextGivesWay(float width, float grow, float textWidth, float textX)
    {
        // Contents are centred. In 300 the box and the text take 200 and start 50 in; with grow
        // the text takes the spare 100. In 160 the box keeps its 100 and the text shrinks to 60.
        var row = Group(new RowLayout(), width, 50, new());
        var box = Box(100, 20, row);
        var label = Text("あいうえお", 0, 0, row);
        label.Node.AddComponent(new LayoutItem { FitsWidth = true, FitsHeight = true, Grow = grow });
        // A floating child takes no part, otherwise its 500 would push the others aside.
        Box(500, 500, row).AddComponent(new LayoutItem { IsFloating = true });
        GameLoop.Step();
        Assert.Equal(100, box.Size.X);
        Assert.Equal(textWidth, label.Node.Size.X, 0.01f);
        Assert.Equal(textX, label.Node.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void AGridFillsRowsAndASteadyFrameCostsNothing()
    {
        var grid = Group(
            new GridLayout { Columns = 2, CellSize = new(50), Spacing = 10 }, 0, 0, new() { FitsWidth = true, FitsHeight = true });
        var cells = Enumerable.Range(0, 3).Select(_ => Text("あ", 0, 0, grid).Node).ToArray();
        Scroller<ScrollView>(Box(100, 100, Root), 500);
        Input.Queue.PointerMove(Screen.Size / 2);
        var (list, canvas) = (new DrawList(), Root.GetComponent<Canvas>()!);
        // The first run lets layouts, caches and the draw list reach their full size, so that the
        // second can be held to no arranging and no allocation.
        RunFrames();
        Assert.Equal([new(-30, 30), new(30, 30), new(-30, -30)], cells.Select(cell => cell.LocalPosition.XY));

        var before = (UiSystem.ArrangeCount, GC.GetAllocatedBytesForCurrentThread());
        RunFrames();
        var after = (UiSystem.ArrangeCount, GC.GetAllocatedBytesForCurrentThread());
        Assert.Equal(before, after);

        void RunFrames()
        {
            for (var i = 0; i < 10; i++)
            {
                GameLoop.Step();
                list.Clear();
                canvas.Draw(list);
            }
        }
    }

    [Fact]
    public void ARecyclingListKeepsOnlyTheCellsInSight()
    {
        var list = Scroller<RecyclingList>(Box(100, 100, Root), 0);
        list.Show<ListCell, int>([.. Enumerable.Range(0, 1000)], 40, (cell, item) => cell.Node.Name = $"{item}");
        Assert.Equal(["0", "1", "2"], list.ActiveCells.Select(cell => cell.Name));

        // An index past the end stops at the last full view. The content is 40000 long, so the
        // offset is 39900 and the first cell in sight is 997.
        list.JumpToDataIndex(900000);
        Assert.Equal(["997", "998", "999"], list.ActiveCells.Select(cell => cell.Name));
        // At 39830 the view reaches from inside cell 995 to inside cell 998, so four cells are
        // needed, and no others remain as children.
        list.Offset -= 70;
        GameLoop.Step();
        Assert.Equal(["995", "996", "997", "998"], list.ActiveCells.Select(cell => cell.Name));
        Assert.Equal(4, list.Content.Children.Count);
    }

    /// <summary>
    /// Returns the node and not the group, so that callers can put children into it.
    /// </summary>
    private Node Group(LayoutGroup group, float width, float height, LayoutItem item)
    {
        var node = Box(width, height, Root);
        node.AddComponent(item);
        return node.AddComponent(group);
    }
}
