/*
 * Links the player, for one event, to a limit by its id alone, and can be filled from another
 * IPlayerPublishLimitConfig by copying its three ids without checking that they refer to existing
 * rows.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of the player's limit in an event.</summary>
public sealed class SamplePlayerPublishLimitConfig() : IPlayerPublishLimitConfig
{
    public SamplePlayerPublishLimitConfig(IPlayerPublishLimitConfig source) : this()
    {
        PublishLimitConfigId = source.PublishLimitConfigId;
        LotteryEventId = source.LotteryEventId;
        PublishLimitId = source.PublishLimitId;
    }

    public int PublishLimitConfigId { get; set; }
    public int LotteryEventId { get; set; }
    public int PublishLimitId { get; set; }
}
