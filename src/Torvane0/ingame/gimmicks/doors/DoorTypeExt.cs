namespace Torvane0.Ingame.Gimmick;

/// <summary>The traits of each kind of goal door.</summary>
public static class DoorTypeExt
{
    public static string Key(this DoorType type) => type.ToString().ToLowerInvariant();

    public static bool IsNeedCheckOpen(this DoorType type) => type == DoorType.Fortress;
}
