/*
 * Builds the room in which the gimmick tests run and turns key presses into steps and actions.
 * Play, or PlayTower for a tower floor, has to come first; Walk and Act then move time forward as
 * well as pressing keys, so a test must count their seconds too.
 */
namespace Torvane0.Tests;

/// <summary>Works gimmicks with the keys, in a room whose top row is y = 4 and whose first column is x = 2.</summary>
public abstract class GimmickTest : MatchTest
{
    protected static Vector2Int Here => Me.CurGrid.Position;

    protected static void Play(
        string top, string middle, string legend = "", VorgelGameMode mode = VorgelGameMode.Vs100,
        OfflineMapType type = OfflineMapType.None, string tag = "")
    {
        // The rows are written from the top down, from y = 5 to y = 1. A row may hold at most 12
        // characters; shorter ones are filled up with floor, but a longer one would push its right
        // wall out of line.
        string[] rows = [new('#', 12), top, middle, "...........M", new('#', 12)];
        var grid = string.Join('\n', rows.Select(row => $"#{row.PadRight(12, '.')}#"));
        var map = new MapEntity(TestMapId)
        {
            BlueAppearTimes = [],
            BarrierTime = 0,
            TimeLimit = 300,
            MapType = mode.IsRace() ? $"{mode}" : tag,
            LastVersionAndroid = "99.0.0",
        };
        StartMatch($"[legend]\n{legend}\n[map]\n{grid}", mode, type, row: map);
        Seconds(0.6);
    }

    protected static void PlayTower(TowerGameModeType kind, string top, string middle, string legend = "")
    {
        // The tower must be selected before the match starts, since Play itself passes only the
        // map type.
        TowerService.SelectedTower = AddMaster(new TowerEntity { id = 900, GameModeType = kind });
        Play(top, middle, legend, type: OfflineMapType.TowerNormal);
    }

    /// <summary>One cell for each key, or a turn towards what is in the way.</summary>
    protected static void Walk(params Key[] keys)
    {
        foreach (var key in keys)
        {
            HoldKey(key, 0.1);
            Seconds(0.4);
        }
    }

    protected static void Act(double seconds = 0.1)
    {
        HoldKey(Key.Space, seconds);
        Seconds(0.1);
    }

    protected static bool IsWall(int x, int y) => Field.IsExistsWall(new GridCell(x, y));

    protected static void OnlyTreasure(TreasureType type)
    {
        // Clearing first leaves the given type as the only one in the table. Present boxes have a
        // table of their own, which is not cleared here.
        TreasureService.ProbabilityDict.Clear();
        TreasureService.Initialize(type, 1, 1);
    }
}
