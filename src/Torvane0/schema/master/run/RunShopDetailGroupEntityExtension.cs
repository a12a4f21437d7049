namespace Torvane0.Database;

/// <summary>Tells the main prizes of the running game's shop.</summary>
public static class RunShopDetailGroupEntityExtension
{
    public static bool IsMain(this RunShopDetailGroupEntity detail) => detail.is_main > 0;
}
