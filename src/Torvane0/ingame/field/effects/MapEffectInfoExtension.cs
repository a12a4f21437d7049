namespace Torvane0.Ingame.Grid;

/// <summary>The block of three by three that an effect or an explosion covers.</summary>
public static class MapEffectInfoExtension
{
    private static readonly GridCell[] Around =
    [
        new(0, 1, Direction.Up), new(0, -1, Direction.Down), new(-1, 0, Direction.Left), new(1, 0, Direction.Right),
        new(1, 1, Direction.Right), new(-1, 1, Direction.Left), new(1, -1, Direction.Right), new(-1, -1, Direction.Left),
    ];

    public static List<GridCell> GenerateAroundCells(this GridCell center) =>
        [center, .. Around.Select(step => step with { Position = center.Position + step.Position })];

    /// <summary>Nine for each centre, so shared cells come more than once.</summary>
    public static List<GridCell> GenerateAroundCells(this IEnumerable<GridCell> centers) => [.. centers.SelectMany(GenerateAroundCells)];

    public static List<GridCell> GenerateAroundCells(this IEnumerable<MapEffectInfo> effects) =>
        effects.Select(effect => effect.CurGrid).GenerateAroundCells();
}
