namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a big flag of the team battle.</summary>
public sealed class BigFlagTile : TilePrefab
{
    public int BigFlagId { get; set; }
}
