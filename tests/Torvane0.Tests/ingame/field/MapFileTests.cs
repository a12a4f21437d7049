/*
 * Checks how map text becomes cells and how a mistake in it is reported. Parse either returns a
 * map or throws a MapException that carries a line and column, both counted from 1, and a problem
 * text. A parsed map still knows where each cell stood in the text, so later checks can point
 * there too.
 */
namespace Torvane0.Tests;

public class MapFileTests
{
    [Theory]
    [InlineData("theme = Moon\n[map]\n.", 1, 9, "Fairground")]
    [InlineData("[map]\n###\n#Z#", 3, 2, "'Z'")]
    [InlineData("[map]\n###\n##", 3, 3, "3 cells wide")]
    [InlineData("[map]\n..\n[overlay]\nRR\nRR", 5, 3, "1 high")]
    [InlineData("[overlay]\n..", 1, 1, "[map]")]
    [InlineData("[legend]\na = Valv", 2, 5, "Valv")]
    [InlineData("[legend]\na = ValveTile Number=1", 2, 15, "it has: Id")]
    [InlineData("[legend]\na = ValveTile Id=one", 2, 18, "whole number")]
    [InlineData("[legend]\na = TilemapBelt Id=1", 2, 5, "direction")]
    [InlineData("[legend]\na = Ice\na = Hole", 3, 1, "twice")]
    [InlineData("[legend]\na = WarpGrid WarpTargets=@T\n[map]\naT", 2, 26, "WarpGrid")]
    public void AMistakeIsNamedByLineAndColumn(string text, int line, int column, string hint)
    {
        var mistake = Assert.Throws<MapException>(() => MapFile.Parse(text));
        Assert.Equal((line, column), (mistake.Line, mistake.Column));
        Assert.Contains(hint, mistake.Problem);
    }

    [Fact]
    public void OverlaysAddToCellsAndALandmarkBlocksSix()
    {
        var map = MapFile.Parse("origin = -2 5\n[map]\n....\n.1.~\n[overlay]\n#..R\n   R");

        Assert.Equal(Terrain.Ice | Terrain.Roof, map[new(1, 5)]);
        Assert.Equal(6, map.Cells().Count(cell => map.Has(cell, Terrain.Solid)));
        Assert.Equal(Terrain.Wall, map[new(2, 5)]);
        Assert.Equal("4:4: here", map.ErrorAt(new(1, 5), "here").Message);
    }
}
