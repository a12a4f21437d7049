namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a barrel, which only a player who is alone meets.</summary>
public sealed class TNTTile : TilePrefab;
