namespace Torvane0.Outgame;

/// <summary>Positions beyond either end of any list, which the list clamps to that end.</summary>
public static class ScrollerExtension
{
    public const float ScrollPositionToTop = -900000;
    public const float ScrollPositionToBottom = 900000;
}
