namespace Torvane0.Database;

/// <summary>A tab of the shop screen.</summary>
public enum SkinShopMode
{
    SkinShop = 0,
    GemShop = 1,
}
