namespace Torvane0.Engine;

/// <summary>What a cell of a tile map holds. Cells share tiles, which are told apart by identity.</summary>
/// <param name="sprite">Drawn with its pivot on the cell's centre; none for a tile that only marks cells.</param>
public sealed class Tile(Sprite? sprite = null)
{
    public string Name { get; init; } = sprite?.Name ?? "";
    public Sprite? Sprite => sprite;
    public Color Color { get; init; } = Color.White;
    public Shading Shading { get; init; }

    /// <summary>Shown in turn instead of the sprite.</summary>
    public IReadOnlyList<Sprite>? Frames { get; init; }
    public float FramesPerSecond { get; init; } = 8;

    /// <summary>How many cells the picture reaches beyond its own.</summary>
    internal float Overhang { get; } = sprite is { Bounds: var bounds }
        ? MathF.Max(MathF.Max(-bounds.Min.X, -bounds.Min.Y), MathF.Max(bounds.Max.X, bounds.Max.Y)) - 0.5f
        : 0;

    internal Sprite? CurrentSprite => Frames is { Count: > 0 } frames ? frames[(int)(Time.Now * FramesPerSecond) % frames.Count] : sprite;

    public override string ToString() => Name;
}
