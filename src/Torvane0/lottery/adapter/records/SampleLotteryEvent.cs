/*
 * Carries one event from the master table, copied by LoadEvents; its id decides which of the
 * player's rows are loaded.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of an event.</summary>
public sealed class SampleLotteryEvent : ILotteryEvent
{
    public int LotteryEventId { get; set; }
    public string EventDisplayName { get; set; } = "";
    /// <summary>
    /// The times stay text in the table's form; empty text is no valid date, so ToDateTime would
    /// log it and answer default.
    /// </summary>
    public string DistributionStartDateTime { get; set; } = "";
    public string DistributionEndDateTime { get; set; } = "";
    public string PresentationStartDateTime { get; set; } = "";
    public string PresentationEndDateTime { get; set; } = "";
    public int MaxSet { get; set; }
    public int MaxNumber { get; set; }
    public int DefaultPublishLimitId { get; set; }
    public int LotteryPublishMaxLimit { get; set; }
    public int LotteryOptionSetId { get; set; }
}
