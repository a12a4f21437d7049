namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for the player's limit in an event.</summary>
public interface IPlayerPublishLimitConfig
{
    int PublishLimitConfigId { get; set; }
    int LotteryEventId { get; set; }
    int PublishLimitId { get; set; }
}
