namespace Torvane0.Database;

/// <summary>Tells the shop items that wait for the one before them.</summary>
public static class RunShopDetailEntityExtension
{
    public static bool IsDependent(this RunShopDetailEntity detail) => detail.is_dependent > 0;
}
