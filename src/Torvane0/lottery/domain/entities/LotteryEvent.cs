/*
 * Describes a lottery by its two periods, its bounds on sets and numbers, and its limits on held
 * tickets. The period checks all take the moment from the caller, so no clock is read here.
 * Services use them to pick an event and to decide whether tickets may be issued.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>One lottery: tickets are handed out in its distribution period and drawn in its presentation period.</summary>
public sealed class LotteryEvent(
    int lotteryEventId,
    LotteryPeriod distributionLotteryPeriod,
    LotteryPeriod presentationLotteryPeriod,
    LotteryMaximumLimit lotteryMaximumLimit,
    string eventDisplayName,
    PublishLimit? defaultPublishLimit,
    LotteryPublishLimitMax lotteryPublishLimitMax,
    LotteryOptionSet? lotteryOptionSet)
{
    public int LotteryEventId => lotteryEventId;
    public LotteryPeriod DistributionLotteryPeriod => distributionLotteryPeriod;
    public LotteryPeriod PresentationLotteryPeriod => presentationLotteryPeriod;
    public LotteryMaximumLimit LotteryMaximumLimit => lotteryMaximumLimit;
    /// <summary>
    /// Initializers run in order of declaration, so an empty name is reported before a missing
    /// default limit or option set.
    /// </summary>
    public string EventDisplayName { get; } = ValidationHelper.ThrowIfStringEmptyOrNull(eventDisplayName, "LotteryEvent.EventDisplayName");
    public PublishLimit DefaultPublishLimit { get; } =
        ValidationHelper.ThrowIfNull(defaultPublishLimit, "LotteryEvent.DefaultPublishLimit");
    public LotteryPublishLimitMax LotteryPublishLimitMax => lotteryPublishLimitMax;
    public LotteryOptionSet LotteryOptionSet { get; } = ValidationHelper.ThrowIfNull(lotteryOptionSet, "LotteryEvent.LotteryOptionSet");

    public bool IsWithinDistributionPeriod(DateTime at) => DistributionLotteryPeriod.IsWithin(at);

    public bool IsWithinPresentationPeriod(DateTime at) => PresentationLotteryPeriod.IsWithin(at);

    /// <summary>
    /// A moment in the gap between distribution and presentation belongs to neither period, so the
    /// event is not active then.
    /// </summary>
    public bool IsWithinActivePeriod(DateTime at) => IsWithinDistributionPeriod(at) || IsWithinPresentationPeriod(at);
}

/// <summary>Which mark each set of an event wears.</summary>
public sealed record LotteryOptionSet(int LotteryOptionSetId, IReadOnlyDictionary<int, string> LotteryOptionSets)
{
    /// <summary>
    /// Declared by hand in place of the generated properties, so that both values can be replaced
    /// after construction.
    /// </summary>
    public int LotteryOptionSetId { get; set; } = LotteryOptionSetId;
    public IReadOnlyDictionary<int, string> LotteryOptionSets { get; set; } = LotteryOptionSets;
}
