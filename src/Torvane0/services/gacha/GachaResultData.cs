namespace Torvane0.Database;

/// <summary>One drawn prize. The default value is a draw that found nothing.</summary>
public record struct GachaResultData(GachaDetailEntity? GachaDetail, RewardType ItemType, int ItemParam)
{
    /// <summary>Granting it gave the player a skin for the first time.</summary>
    public bool WasNew { get; init; }
}

/// <summary>Makes prizes of prize rows.</summary>
public static class GachaResultDataExtension
{
    public static GachaResultData ToGachaResultData(this GachaDetailEntity? gachaDetail) =>
        gachaDetail is null ? default : new(gachaDetail, gachaDetail.GetItemType(), gachaDetail.item_value);

    /// <summary>The id is what takes a drawn prize out of its box, so it is kept even where no prize row shares it.</summary>
    public static GachaResultData ToGachaResultData(this GatherGachaDetailEntity gatherDetail) => new(
        MasterDatas.List<GachaDetailEntity>().Get(gatherDetail.id),
        (RewardType)gatherDetail.item_type,
        gatherDetail.item_params.IntArray().FirstOrDefault());

    /// <summary>Whether the prize is a skin that the player did not own before it, granted yet or not.</summary>
    public static bool IsNewSkin(this GachaResultData prize) =>
        prize.WasNew || (prize.ItemType is RewardType.Skin or RewardType.SkinRandom && SkinService.IsNewSkin(prize.ItemParam));

    /// <summary>Turns "any skin of this rarity" into one skin, and an egg that hatches at once into its pet, so that the player sees it.</summary>
    public static GachaResultData Resolve(this GachaResultData prize, SeededRandom? random)
    {
        if (prize.ItemType == RewardType.SkinRandom)
        {
            var skin = MasterDatas.GenerateRandomSkinByRarity(RandomSkinRewardType.Common, prize.ItemParam, random);
            return prize with { ItemType = RewardType.Skin, ItemParam = skin.id };
        }

        var (type, values) = RewardService.Hatch((prize.ItemType, [prize.ItemParam]));
        return prize with { ItemType = type, ItemParam = values[0] };
    }
}
