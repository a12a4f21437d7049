namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a floor switch.</summary>
public sealed class TileFloorSwitch : TilePrefab
{
    public int DoorId { get; set; }
    public bool IsHidden { get; set; }
}
