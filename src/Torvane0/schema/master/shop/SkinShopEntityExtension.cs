namespace Torvane0.Database;

/// <summary>Reads the kind of a skin shop.</summary>
public static class SkinShopEntityExtension
{
    public static SkinShopType ShopType(this SkinShopEntity shop) => (SkinShopType)shop.ShopTypeInt;
}
