namespace Torvane0.Ingame;

/// <summary>The kind of object that blocks a cell.</summary>
public enum WallObjectType
{
    None, Pushable, TNT, FragileStatue, RendaStatue, SpinStatue, PrisonDoor, GoalDoor, Treasure, BigFlag, HideBox, BlueKeyTreasure,
    Valve, GoalGate, VirusBox, SwitchConsole, CheckedObject, Rail, Laser, LaserStatue,
}
