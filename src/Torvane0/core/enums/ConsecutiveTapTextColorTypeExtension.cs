/*
 * Looks up four HTML colour codes per tap colour and turns them into a text gradient. Each corner
 * method reads its own code from the table and parses it, and ColorGradient gathers the four.
 */
namespace Torvane0.Common.Enum;

/// <summary>The four corner colours of the tapping game's counter.</summary>
public static class ConsecutiveTapTextColorTypeExtension
{
    /// <summary>
    /// Codes run top left, top right, bottom left, bottom right. Blue, Green and Red share a pale
    /// top and differ in the bottom pair, which gives a vertical fade; Rainbow has four different
    /// corners.
    /// </summary>
    private static readonly Dictionary<ConsecutiveTapTextColorType, Corners> ByType = new()
    {
        [ConsecutiveTapTextColorType.Normal] = new("#FFFFFF", "#FFFFFF", "#FFFFFF", "#FFFFFF"),
        [ConsecutiveTapTextColorType.Blue] = new("#DAF4FF", "#DAF4FF", "#6CD4FF", "#6CD4FF"),
        [ConsecutiveTapTextColorType.Green] = new("#DAF4FF", "#DAF4FF", "#59FF38", "#59FF38"),
        [ConsecutiveTapTextColorType.Red] = new("#DAF4FF", "#DAF4FF", "#FF9999", "#FF9999"),
        [ConsecutiveTapTextColorType.Rainbow] = new("#FFFF00", "#FF0000", "#005AFF", "#00FF00"),
    };

    /// <summary>
    /// A type whose lookup yields null gives a transparent corner; End has no row in the table.
    /// </summary>
    public static Color TopLeftColor(this ConsecutiveTapTextColorType type) => ByType.Safe(type)?.TopLeft.ToColor() ?? Color.Clear;
    public static Color TopRightColor(this ConsecutiveTapTextColorType type) => ByType.Safe(type)?.TopRight.ToColor() ?? Color.Clear;
    public static Color BottomLeftColor(this ConsecutiveTapTextColorType type) => ByType.Safe(type)?.BottomLeft.ToColor() ?? Color.Clear;
    public static Color BottomRightColor(this ConsecutiveTapTextColorType type) => ByType.Safe(type)?.BottomRight.ToColor() ?? Color.Clear;

    public static TextGradient ColorGradient(this ConsecutiveTapTextColorType type) =>
        new(type.TopLeftColor(), type.TopRightColor(), type.BottomLeftColor(), type.BottomRightColor());

    private sealed record Corners(string TopLeft, string TopRight, string BottomLeft, string BottomRight);
}
