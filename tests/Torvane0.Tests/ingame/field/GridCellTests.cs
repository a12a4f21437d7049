/*
 * Pins the value rules of grid cells and their text forms: rounding, the choice of heading, and
 * parsing that puts up with bad parts.
 */
namespace Torvane0.Tests;

public class GridCellTests
{
    [Fact]
    public void HalvesRoundToEvenAndTheOriginIsNoCell()
    {
        // Halves go to the even neighbour: 2.5 gives 2 and -3.5 gives -4. Likewise 0.4 and -0.4
        // both round to 0, and (0, 0) counts as invalid.
        Assert.Equal(new GridCell(2, -4, Direction.Up), new GridCell(2.5f, -3.5f, Direction.Up));
        Assert.False(new GridCell(0.4f, -0.4f).IsValid);
    }

    [Theory]
    [InlineData(5, 5, Direction.Up, Direction.Right)]
    [InlineData(5, 2, Direction.Right, Direction.Down)]
    [InlineData(2, 0, Direction.Down, Direction.Left)]
    [InlineData(2, 2, Direction.None, Direction.None)]
    public void HeadsAlongTheLongerAxisFirst(int x, int y, Direction first, Direction second)
    {
        // From (2, 2) to (5, 5) both axes differ by 3, and the tie goes to the vertical: Up first,
        // Right second.
        var (target, from) = (new GridCell(x, y), new GridCell(2, 2));
        Assert.Equal((first, second), (target.CalcDirectionSimple(from), target.CalcDirectionSimple(from, isSecondAnswer: true)));
    }

    [Fact]
    public void CellsAndCountersTravelAsTextAndSurviveABadOne()
    {
        List<GridCell> road = [new(3, 4, Direction.Left), new(-1, 0)];
        Assert.Equal("3,4,-1,0", road.ToPhotonStreamSource());
        // The unreadable x becomes 0, and the 9 is dropped because it has no partner.
        Assert.Equal([new(3, 4), new(0, 2)], GridCellExtension.CreateList("3,4,x,2,9"));
        // The pair with key -1 is dropped, and the later 1,7 replaces 1,2.
        Assert.Equal("1,7,3,4", TorvaneExtension.ToDictionary("1,2,-1,5,3,4,1,7").ToCombinedText());
        Assert.Empty(TorvaneExtension.ToDictionary("7"));
    }
}
