/*
 * Sorts eggs into hatching classes and picks their shop texts, the title by that class but the
 * description by IsGolden alone.
 */
namespace Torvane0.Database.Extension;

/// <summary>How each egg hatches and how the shop offers it.</summary>
public static partial class EggTypeExtension
{
    /// <summary>
    /// Rainbow is tested first, so it keeps its own class whatever IsGolden answers for it.
    /// </summary>
    public static GachaEggType ToGachaEggType(this EggType type) =>
        type == EggType.Rainbow ? GachaEggType.Rainbow : type.IsGolden() ? GachaEggType.Gold : GachaEggType.Normal;

    /// <summary>0 for no limit.</summary>
    public static int GetPurchaseLimit(this EggType type) =>
        type == EggType.Normal ? (int)MasterDatas.GetParam("egg_purchase_limit_normal", 5) : 0;

    public static string GetTitle(this EggType type) => type.ToGachaEggType() switch
    {
        GachaEggType.Gold => MasterDatas.GetWord("title_skin_shop_egg_gold_fragment", "金のたまご"),
        GachaEggType.Rainbow => MasterDatas.GetWord("title_skin_shop_egg_rainbow", "虹のたまご"),
        _ => MasterDatas.GetWord("title_skin_shop_egg_normal", "青のたまご"),
    };

    /// <summary>
    /// Has two texts for three classes, so a rainbow egg shares one of them.
    /// </summary>
    public static string GetDescription(this EggType type) =>
        MasterDatas.GetWord(type.IsGolden() ? "desc_skin_shop_egg_gold" : "desc_skin_shop_egg_normal");
}
