namespace Torvane0.Run.Ingame;

/// <summary>The text of a stage, in cells from its bottom left corner. See docs/arcade.md.</summary>
public sealed class RunMapFile
{
    /// <summary>How far the bottom row goes on downwards, to the edge of the view.</summary>
    public const int Depth = 7;

    public const float CoinRadius = 0.5f;

    private static readonly Rect SpikeBox = new(0.2f, 0, 0.6f, 0.4f);

    /// <exception cref="MapException">The text is no stage.</exception>
    public RunMapFile(string text)
    {
        Grid = new CourseGrid(text, "#=^o123HG");
        (Start, Goal) = (Only("H"), Only("G"));
    }

    public CourseGrid Grid { get; }

    public Vector2 Start { get; }

    public Vector2 Goal { get; }

    public string Scenery => Grid.Setting("scenery") ?? "Fairground";

    public IEnumerable<Rect> Solids => Grid.Stretches("#=").Select(row => row.Y > 0 ? row : row with { Y = -Depth, Height = Depth + 1 });

    public IEnumerable<Rect> Spikes => Grid.Cells("^").Select(cell => new Rect(SpikeBox.Min + cell, SpikeBox.Size));

    public IEnumerable<Vector2> Coins => Grid.Cells("o").Select(cell => new Vector2(cell.X + 0.5f, cell.Y + 0.5f));

    public IEnumerable<(int Slot, Vector2 Feet)> Monsters => Grid.Cells("123").Select(cell => (Grid[cell.X, cell.Y] - '1', FeetIn(cell)));

    private static Vector2 FeetIn(Vector2Int cell) => new(cell.X + 0.5f, cell.Y);

    private Vector2 Only(string symbol) =>
        Grid.Cells(symbol).ToList() is [var cell] ? FeetIn(cell) : throw Grid.ErrorAt(default, $"a stage has exactly one '{symbol}'");
}
