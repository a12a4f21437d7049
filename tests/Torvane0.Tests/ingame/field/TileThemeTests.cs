/*
 * Walks through all 512 wall patterns of a 3 by 3 neighbourhood for each listed theme and checks
 * that a fitting piece with a sprite exists.
 */
namespace Torvane0.Tests;

public sealed class TileThemeTests : GameTest
{
    [Theory]
    [InlineData(TileThemeType.Fairground)]
    [InlineData(TileThemeType.Tower)]
    [InlineData(TileThemeType.Greenhouse)]
    [InlineData(TileThemeType.Cave)]
    [InlineData(TileThemeType.Temple)]
    [InlineData(TileThemeType.Hell)]
    public void EveryNeighbourhoodHasItsPieces(TileThemeType type)
    {
        var theme = new TileTheme(type);

        for (var neighbours = 0; neighbours < 1 << 9; neighbours++)
        {
            // Gives each pattern its own cell, from -11 to 11 on both axes, so negative positions
            // are covered too.
            var cell = new Vector2Int(neighbours % 23 - 11, neighbours / 23 - 11);
            // Bit 1 is the cell below, bit 4 the cell itself. The formula holds only for offsets
            // of -1 to 1.
            bool IsWall(Vector2Int other) => (neighbours >> (other.Y - cell.Y + 1) * 3 + other.X - cell.X + 1 & 1) == 1;
            var isFace = !IsWall(cell + Vector2Int.Down);

            Assert.StartsWith(isFace ? "Face" : "Top", theme.Wall(cell, IsWall).Name);
            Assert.True(theme.WallDeco(cell, IsWall) is null || isFace);
            Assert.All([theme.Floor(cell), theme.Prop(cell), theme.Paving.At(cell, IsWall)], tile => Assert.NotNull(tile.Sprite));
        }
    }
}
