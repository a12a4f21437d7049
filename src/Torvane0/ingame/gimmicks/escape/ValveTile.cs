namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a valve. Valves with the same id share their progress.</summary>
public sealed class ValveTile : TilePrefab
{
    public int Id { get; set; }
}
