/*
 * Keeps the image id, scales, positions and collider radius of each SkinSize in one table, which
 * the extension methods read through Of.
 */
namespace Torvane0.Database.Extension;

/// <summary>How a character of each size is named, drawn and collides.</summary>
public static class SkinSizeExtension
{
    /// <summary>
    /// The entries are indexed by the numeric value of SkinSize, so their order must match the
    /// enum, and a new size needs an entry at its own index.
    /// </summary>
    private static readonly Metrics[] BySize =
    [
        new("s", HumanScale: 0.5f, BlueScale: 0.5f, HumanX: 1, BlueX: 0.5f, HomeY: 35.5f, Radius: 0.4f),
        new("m", HumanScale: 1, BlueScale: 0.5f, HumanX: 0.5f, BlueX: 0.5f, HomeY: 110, Radius: 0.5f),
        new("l", HumanScale: 2, BlueScale: 1, HumanX: 0.25f, BlueX: 0.5f, HomeY: 235, Radius: 0.6f),
        new("ll", HumanScale: 4, BlueScale: 2, HumanX: 0.1f, BlueX: 0.25f, HomeY: 110, Radius: 0.7f),
        new("ex", HumanScale: 8, BlueScale: 4, HumanX: 0.1f, BlueX: 0.25f, HomeY: 110, Radius: 0.8f),
    ];

    public static string ObtainImageId(this SkinSize value) => Of(value).ImageId;

    public static float ObtainSize(this SkinSize value, bool isBlue) => isBlue ? Of(value).BlueScale : Of(value).HumanScale;

    /// <summary>
    /// A character on neither side gets 0 without a look at the table.
    /// </summary>
    public static float ObtainIngmeXPos(this SkinSize value, HumanOrBlue playerType) => playerType switch
    {
        HumanOrBlue.Human => Of(value).HumanX,
        HumanOrBlue.Blue => Of(value).BlueX,
        _ => 0,
    };

    public static float ObtainHomeYPos(this SkinSize value) => Of(value).HomeY;

    public static float ObtainCircleColliderRadius(this SkinSize value) => Of(value).Radius;

    /// <summary>
    /// A value with no entry throws an index error rather than falling back to some other size.
    /// </summary>
    private static Metrics Of(SkinSize size) => BySize[(int)size];

    private sealed record Metrics(string ImageId, float HumanScale, float BlueScale, float HumanX, float BlueX, float HomeY, float Radius);
}
