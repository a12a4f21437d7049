/*
 * Binds a set of items to one grade of one event. Construction fails when the event or grade is
 * null, which lets a failed lookup be passed straight in and reported here.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>What a grade pays for each winning ticket.</summary>
public sealed class LotteryPrize(int lotteryPrizeId, LotteryEvent? lotteryEvent, LotteryGrade? lotteryGrade, PrizeItemSet prizeItemSet)
{
    public int LotteryPrizeId => lotteryPrizeId;
    public LotteryEvent LotteryEvent { get; } = ValidationHelper.ThrowIfNull(lotteryEvent, "LotteryPrize.LotteryEvent");
    public LotteryGrade LotteryGrade { get; } = ValidationHelper.ThrowIfNull(lotteryGrade, "LotteryPrize.LotteryGrade");
    public PrizeItemSet PrizeItemSet => prizeItemSet;
}

/// <summary>The items of a prize.</summary>
public sealed record PrizeItemSet(int PrizeItemSetId, IReadOnlyList<PrizeItem> PrizeItemSets);

/// <summary>
/// Compared by value: two items are equal when all five members are, including the core reward
/// flag.
/// </summary>
public readonly record struct PrizeItem(ItemType Type, ItemID Id, ItemQuantity Quantity, ItemOptionID OptionId, bool IsCoreReward);
