namespace Torvane0.Ingame.IngameData;

/// <summary>Something that lies round a cell for a time: a pool of venom, a boss's snare.</summary>
/// <param name="TimeAppearAt">By <see cref="MWUtil.Time.GetUtcNow"/>.</param>
public readonly record struct MapEffectInfo(double TimeAppearAt, float TimeLimit, GridCell CurGrid)
{
    public bool Covers(GridCell cell) => Math.Abs(cell.X - CurGrid.X) <= 1 && Math.Abs(cell.Y - CurGrid.Y) <= 1;
}
