/*
 * Picks the title banner, skin shop and news path from the master tables; banner and shop must be
 * unlocked and fall back to a blank row, not null.
 */
namespace Torvane0.Database;

partial class MasterDatas
{
    /// <summary>Draws the banner of the title screen.</summary>
    public static TopBannerEntity GetActiveTopBannerRandom() => List<TopBannerEntity>().Where(IsUnlock).DrawByLot(row => row.Lot) ?? new();

    public static SkinShopEntity GetActiveSkinShop(SkinShopType shopType) =>
        List<SkinShopEntity>().Find(row => row.ShopType() == shopType && IsUnlock(row)) ?? new();

    public static string GetInformationPath(int id) => ResourcesData.InformationPath + List<InfoNewsEntity>().Get(id).FileName;
}
