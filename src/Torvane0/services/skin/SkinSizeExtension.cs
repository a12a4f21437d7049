namespace Torvane0.Database;

/// <summary>The size codes in the names of sprite sheets.</summary>
public static class SkinSizeExtension
{
    public static string ObtainImageId(this SkinSize size) => size switch
    {
        SkinSize.S => "s",
        SkinSize.M => "m",
        SkinSize.L => "l",
        SkinSize.LL => "ll",
        SkinSize.Ex => "ex",
        _ => throw new ArgumentOutOfRangeException(nameof(size), size, null),
    };
}
