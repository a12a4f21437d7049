/*
 * Copies a prize and all that hangs from it into plain records, item by item.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>What a grade pays for each winning ticket.</summary>
public sealed record LotteryPrizeDTO(
    int LotteryPrizeId, LotteryGradeDTO LotteryGrade, LotteryEventDTO LotteryEvent, LotteryPrizeItemSetDTO LotteryPrizeItemSet)
{
    /// <summary>
    /// The event is copied twice, once here and once inside the grade, as two separate objects.
    /// </summary>
    public LotteryPrizeDTO(LotteryPrize source) : this(
        source.LotteryPrizeId,
        new LotteryGradeDTO(source.LotteryGrade),
        new LotteryEventDTO(source.LotteryEvent),
        new LotteryPrizeItemSetDTO(source.PrizeItemSet))
    {
    }
}

/// <summary>The items of a prize.</summary>
public sealed record LotteryPrizeItemSetDTO(int PrizeItemSetId, IReadOnlyList<PrizeItemDTO> PrizeItemSets)
{
    public LotteryPrizeItemSetDTO(PrizeItemSet source) : this(
        source.PrizeItemSetId,
        [.. source.PrizeItemSets.Select(item => new PrizeItemDTO(item.Type, item.Id, item.Quantity, item.OptionId, item.IsCoreReward))])
    {
    }
}

/// <summary>
/// Type, id and quantity are all int, so arguments in the wrong order would still compile.
/// </summary>
public sealed record PrizeItemDTO(int ItemType, int ItemId, int Quantity, string OptionId, bool IsCoreReward);
