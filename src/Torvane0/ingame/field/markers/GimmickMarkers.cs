namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a treasure box.</summary>
public sealed class TreasureTile : TilePrefab;

/// <summary>Marks a barrel of explosives, for a player who is alone.</summary>
public sealed class TNTTile : TilePrefab;

/// <summary>Marks a virus box of the party battle.</summary>
public sealed class VirusBoxTile : TilePrefab
{
    /// <summary>The box is there from the start.</summary>
    public bool IsDefault { get; set; }
}

/// <summary>Marks a big flag of a team event.</summary>
public sealed class BigFlagTile : TilePrefab
{
    public int BigFlagId { get; set; }
}
