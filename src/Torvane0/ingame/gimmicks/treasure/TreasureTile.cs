namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks where a treasure box stands.</summary>
public sealed class TreasureTile : TilePrefab;
