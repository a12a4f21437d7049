namespace Torvane0.Database;

/// <summary>One drawn prize. The default value is a draw that found nothing.</summary>
public record struct GachaResultData(GachaDetailEntity? GachaDetail, RewardType ItemType, int ItemParam);

/// <summary>Makes prizes of prize rows.</summary>
public static class GachaResultDataExtension
{
    public static GachaResultData ToGachaResultData(this GachaDetailEntity? gachaDetail) =>
        gachaDetail is null ? default : new(gachaDetail, gachaDetail.GetItemType(), gachaDetail.item_value);

    public static GachaResultData ToGachaResultData(this GatherGachaDetailEntity gatherDetail) => new(
        MasterDatas.List<GachaDetailEntity>().FindById(gatherDetail.id),
        (RewardType)gatherDetail.item_type,
        gatherDetail.item_params.IntArray().FirstOrDefault());

    /// <summary>Turns "any skin of this rarity" into one skin; other prizes stay as they are.</summary>
    public static GachaResultData ResolveRandomSkin(this GachaResultData prize, SeededRandom? random)
    {
        if (prize.ItemType != RewardType.SkinRandom)
            return prize;

        var skin = MasterDatas.GenerateRandomSkinByRarity(RandomSkinRewardType.Common, prize.ItemParam, random);
        return prize with { ItemType = RewardType.Skin, ItemParam = skin.id };
    }
}
