namespace Torvane0.Tests;

public sealed class RoadSearchTests
{
    [Theory]
    [InlineData("S.#.G/..#../.....", 800, RoadResult.Found, 8)]
    [InlineData("S..../....X", 800, RoadResult.Found, 5)]
    [InlineData("S.#.G/..#..", 800, RoadResult.NoRoad, 1)]
    [InlineData("S........G", 4, RoadResult.GaveUp, 3)]
    public void ARoadGoesRoundWallsOrAsNearAsItCan(string rows, int limit, RoadResult expected, int length)
    {
        var map = new Map(rows.Split('/'));
        var search = new RoadSearch();
        var road = new Stack<GridCell>();

        // The second search must not be misled by what the first left in the table.
        search.Search(map.Find("GX"), map.Find("S"), Vector2Int.One, map.Size, limit, map);
        Assert.Equal(expected, search.Search(map.Find("S"), map.Find("GX"), Vector2Int.One, map.Size, limit, map));
        search.CopyRoadTo(road);

        Assert.Equal(length, road.Count);
        Assert.Equal(search.FirstStep, road.Peek().Position);
        Assert.DoesNotContain(road.SkipLast(1), cell => map.Blocks(cell.Position));
    }

    /// <summary>S is the start, G the goal and X a goal inside a wall.</summary>
    private sealed class Map(string[] rows) : IRoadRules
    {
        public Vector2Int Size => new(rows[0].Length, rows.Length);

        public bool Blocks(Vector2Int cell) => rows[cell.Y - 1][cell.X - 1] is '#' or 'X';

        public Vector2Int Find(string marks) =>
            rows.Select((row, y) => new Vector2Int(row.IndexOfAny([.. marks]) + 1, y + 1)).First(cell => cell.X > 0);
    }
}
