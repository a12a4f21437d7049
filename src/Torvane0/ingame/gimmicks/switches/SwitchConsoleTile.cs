namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a lever that works the belts and laser statues with its id.</summary>
public sealed class SwitchConsoleTile : TilePrefab
{
    public int Id { get; set; }
    public SwitchConsoleType Type { get; set; }
    public bool IsOn { get; set; }
}
