namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks where a virus box may appear in a party battle.</summary>
public sealed class VirusBoxTile : TilePrefab
{
    /// <summary>The box is out from the start.</summary>
    public bool IsDefault { get; set; }
}
