/*
 * Flattens an event entity into plain values: its two periods become four dates and its maximum
 * limit two numbers. The option set becomes a nested record.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>An event, as the game and the views see it.</summary>
public sealed record LotteryEventDTO(
    int LotteryEventId,
    DateTime DistributionLotteryStartAt,
    DateTime DistributionLotteryEndAt,
    DateTime PresentationLotteryStartAt,
    DateTime PresentationLotteryEndAt,
    string EventDisplayName,
    int MaxSetValue,
    int MaxNumberValue,
    LotteryOptionSetDTO LotteryOptionSet)
{
    public LotteryEventDTO(LotteryEvent source) : this(
        source.LotteryEventId,
        source.DistributionLotteryPeriod.StartAt,
        source.DistributionLotteryPeriod.EndAt,
        source.PresentationLotteryPeriod.StartAt,
        source.PresentationLotteryPeriod.EndAt,
        source.EventDisplayName,
        source.LotteryMaximumLimit.MaxSetValue,
        source.LotteryMaximumLimit.MaxNumberValue,
        new LotteryOptionSetDTO(source.LotteryOptionSet))
    {
    }
}

/// <summary>Each set's option: the id of its mark, as text.</summary>
public sealed record LotteryOptionSetDTO(int LotteryOptionSetId, IReadOnlyDictionary<int, string> LotteryOptionSets)
{
    /// <summary>
    /// Declared by hand to be settable, where a positional property would be init-only. Setting it
    /// changes the record's equality and hash code.
    /// </summary>
    public int LotteryOptionSetId { get; set; } = LotteryOptionSetId;
    public IReadOnlyDictionary<int, string> LotteryOptionSets { get; set; } = LotteryOptionSets;

    /// <summary>
    /// Hands on the dictionary it reads from the source without copying it. Record equality
    /// compares an ordinary dictionary by reference, not by its entries.
    /// </summary>
    public LotteryOptionSetDTO(LotteryOptionSet source) : this(source.LotteryOptionSetId, source.LotteryOptionSets) { }
}
