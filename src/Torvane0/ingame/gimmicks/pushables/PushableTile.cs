namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a statue that can be pushed.</summary>
public sealed class PushableTile : TilePrefab;
