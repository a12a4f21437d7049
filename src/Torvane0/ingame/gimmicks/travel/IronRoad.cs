namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks one cell of an iron ball's route.</summary>
public sealed class IronRoad : TilePrefab;
