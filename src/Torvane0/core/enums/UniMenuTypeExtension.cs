namespace Torvane0.Common.Enum;

/// <summary>The key under which a developer menu entry is remembered.</summary>
public static class UniMenuTypeExtension
{
    public static string Key(this UniMenuType menu) => menu.ToString();
}
