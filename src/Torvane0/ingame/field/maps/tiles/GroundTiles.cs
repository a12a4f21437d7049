namespace Torvane0.Ingame;

/// <summary>The tiles of the special layers. They look the same in every theme, so that a player learns them once.</summary>
public sealed class GroundTiles
{
    private const string Folder = "Tiles/Ground/";
    private const float BeltFramesPerSecond = 16;

    public JoinedTiles Ice { get; } = new(Folder + "Ice");
    public JoinedTiles Hole { get; } = new(Folder + "Hole");
    public JoinedTiles Venom { get; } = new(Folder + "Venom");
    public JoinedTiles Goal { get; } = new(Folder + "Goal");
    public JoinedTiles Roof { get; } = new(Folder + "Roof");
    public JoinedTiles LastSpurt { get; } = new(Folder + "LastSpurt");
    public JoinedTiles Death { get; } = new(Folder + "Death");

    /// <summary>A single track: it has bends and ends, but no forks.</summary>
    public JoinedTiles Race { get; } = new(Folder + "Race");

    /// <inheritdoc cref="Race"/>
    public JoinedTiles Rail { get; } = new(Folder + "Rail");

    public Tile Spider { get; } = new(Art.Sprite(Folder + "Spider"));

    /// <summary>By <see cref="Direction"/>: none, up, down, left, right.</summary>
    public Tile[] Belts { get; } =
        [TileTheme.Marker, Belt(Direction.Up), Belt(Direction.Down), Belt(Direction.Left), Belt(Direction.Right)];

    /// <summary>Spikes that are off, about to rise, and deadly.</summary>
    public Tile[] DeathInterval { get; } = TileTheme.TilesOf(Folder + "Spikes");

    /// <summary>A snare that is open, closing, and shut.</summary>
    public Tile[] Capture { get; } = TileTheme.TilesOf(Folder + "Capture");

    private static Tile Belt(Direction direction)
    {
        var frames = Art.Sheet($"{Folder}Belt{direction}");
        return new Tile(frames[0]) { Frames = frames, FramesPerSecond = BeltFramesPerSecond };
    }
}
