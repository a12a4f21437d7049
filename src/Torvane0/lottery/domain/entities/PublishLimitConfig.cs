/*
 * Keeps the player's limit for an event within the maximum that the event allows. The constructor
 * and later updates go through the same check.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using Fenmoor.SharedOutGame.Lottery.Scripts.Repository;
using System.Diagnostics.CodeAnalysis;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>The limit that holds for the player in one event.</summary>
public sealed class PublishLimitConfig
{
    public PublishLimitConfig(int publishLimitConfigId, int lotteryEventId, PublishLimit? limit)
    {
        (PublishLimitConfigId, LotteryEventId) = (publishLimitConfigId, lotteryEventId);
        // The event id must be assigned before this call, which uses it to look the event up in
        // the repository.
        UpdateLimitConfig(ValidationHelper.ThrowIfNull(limit, "PublishLimitConfig.PublishLimit"));
    }

    public int PublishLimitConfigId { get; }
    public int LotteryEventId { get; }
    public PublishLimit PublishLimit { get; private set; }

    [MemberNotNull(nameof(PublishLimit))]
    public void UpdateLimitConfig(PublishLimit publishLimit)
    {
        // A limit equal to the maximum passes: with a maximum of 100, 100 is accepted and 101
        // throws. The throw comes before the assignment, so a refused update keeps the earlier
        // limit.
        if (LotteryEventRepository.GetLotteryEvent(LotteryEventId).LotteryPublishLimitMax.Value < publishLimit.Limit.Value)
        {
            throw new LotteryDataMismatchException(
                $"Settings cannot exceed the maximum publication limit set for the event. EventId:{LotteryEventId}");
        }

        PublishLimit = publishLimit;
    }
}
