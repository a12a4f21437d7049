namespace Torvane0.Jump;

/// <summary>A floor or an enemy of a block: its middle, its width, and how far it sways to each side.</summary>
public readonly record struct JumpPiece(Vector2 Position, float Width, float Sway = 0, bool Breaks = false);

/// <summary>The text of one block of the course, in units from the middle of its bottom edge. See docs/arcade.md.</summary>
public sealed class JumpBlockFile(string text)
{
    public const int Width = 10;

    private const float FloorSway = 1;
    private const float EnemySway = 1.5f;

    public CourseGrid Grid { get; } = new(text, "#=%~eEcgF");

    public IEnumerable<JumpPiece> Grounds => Stretches("#");

    public IEnumerable<JumpPiece> Floors =>
    [
        .. Stretches("="),
        .. Stretches("%").Select(floor => floor with { Breaks = true }),
        .. Stretches("~").Select(floor => floor with { Sway = FloorSway }),
    ];

    public IEnumerable<JumpPiece> Enemies => [.. Stretches("e"), .. Stretches("E").Select(enemy => enemy with { Sway = EnemySway })];

    public IEnumerable<JumpPiece> Stretches(string symbol) =>
        Grid.Stretches(symbol).Select(cells => new JumpPiece(new Vector2(cells.Center.X - Width / 2f, cells.Y), cells.Width));
}
