/*
 * Runs small one-screen maps through MapRules and looks at the mistakes it lists. Each grid is
 * appended to a shared legend, parsed by MapFile and judged for one MapUse, since the kind of map
 * and its task change what is demanded. Rows often come in pairs that differ in a single cell, so
 * that one rule alone decides between a clean map and a mistake.
 */
using Torvane0.Playtest;

namespace Torvane0.Tests;

public class MapRulesTests
{
    private const string Legend = """
        [legend]
        d = PrisonDoor Console=@c
        c = Floor
        e = PrisonDoor Floor=@f
        f = Floor
        a = WarpGrid WarpTargets=@a
        s = FragileStatueTile
        l = LaserStatueTile Id=1 DefaultDirection=Down
        k = SwitchConsoleTile Id=0
        [map]

        """;

    [Theory]
    [InlineData("H.DG", null)]
    [InlineData("H..G", "needs 1 DoorTile")]
    [InlineData("H#DG", "11:4: the goal cannot be reached from the start at 11:1")]
    [InlineData("HxDG", "goal")]
    [InlineData("HDG#H", "from the start at 11:5")]
    [InlineData("HDGT", "TreasureTile cannot be reached")]
    [InlineData("cHdDG", null)]
    [InlineData("HdDG\n#c##", "goal")]
    [InlineData("fPHeDG", null)]
    [InlineData("f.HeDG", "goal")]
    [InlineData("Ha#aDG", null)]
    [InlineData("===##\n=#=##\nH#.DG", null)]
    [InlineData("H~~~\n##D#\n##G#", "goal")]
    [InlineData("H~~o\n##D#\n##G#", null)]
    [InlineData("H<DG", "goal")]
    [InlineData("kH>DG", null)]
    [InlineData("H%DG", "goal")]
    [InlineData("HB.%DG", null)]
    [InlineData("HP#\n#D#\n#G#", "goal")]
    [InlineData("#l##\nH.DG", "goal")]
    public void AFloorMustLeadToItsGoal(string grid, string? mistake) => Expect(grid, new(MapKind.Tower), mistake);

    /// <summary>
    /// In the first row the barrel stands between the start and the statue; in the second it is
    /// behind the start and counts as no barrel for it.
    /// </summary>
    [Theory]
    [InlineData("GDHB..s", null)]
    [InlineData("GDBH..s", "no barrel")]
    [InlineData("GDH", "needs 1 FragileStatueTile")]
    public void ACaveNeedsBarrelsForItsStatues(string grid, string? mistake) =>
        Expect(grid, new(MapKind.Tower) { Task = TowerGameModeType.Cave }, mistake);

    [Fact]
    public void AnOnlineMapCannotCountOnBarrels() => Expect("HB.%.V", new(MapKind.Wolf), "ValveTile cannot be reached");

    /// <summary>
    /// A null mistake demands an empty list. Otherwise one message containing the text is enough,
    /// and further mistakes may stand beside it.
    /// </summary>
    private static void Expect(string grid, MapUse use, string? mistake)
    {
        var mistakes = new MapRules(MapFile.Parse(Legend + grid), use).Mistakes().ConvertAll(found => found.Message);
        if (mistake is null)
            Assert.Empty(mistakes);
        else
            Assert.Contains(mistakes, found => found.Contains(mistake));
    }
}
