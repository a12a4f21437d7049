namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks the panel that opens the goal gate with its id.</summary>
public sealed class GatePanelTile : TilePrefab
{
    public int Id { get; set; }
}
