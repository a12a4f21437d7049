namespace Torvane0.Ingame;

/// <summary>Where a command widget holds on to its side of the screen.</summary>
public static class CommandPositionExtension
{
    public static CommandPosition Reverse(this CommandPosition cp) =>
        cp == CommandPosition.Right ? CommandPosition.Left : CommandPosition.Right;

    public static Vector2 Pivot(this CommandPosition cp) => cp == CommandPosition.Right ? Anchor.Right : Anchor.Left;

    public static Vector2 AnchorMin(this CommandPosition cp) => cp.Pivot();

    public static Vector2 AnchorMax(this CommandPosition cp) => cp.Pivot();
}
