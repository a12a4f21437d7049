/*
 * Describes one event to the lottery, with its two periods as text that must be parsed before
 * dates can be compared, and other rows named by id.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for an event.</summary>
public interface ILotteryEvent
{
    int LotteryEventId { get; }
    string EventDisplayName { get; }
    string DistributionStartDateTime { get; }
    string DistributionEndDateTime { get; }
    string PresentationStartDateTime { get; }
    string PresentationEndDateTime { get; }
    int MaxSet { get; }
    int MaxNumber { get; }
    int DefaultPublishLimitId { get; }
    int LotteryPublishMaxLimit { get; }
    int LotteryOptionSetId { get; }
}
