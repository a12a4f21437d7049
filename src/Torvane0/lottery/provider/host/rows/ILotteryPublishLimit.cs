namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for a limit on held tickets.</summary>
public interface ILotteryPublishLimit
{
    int LotteryPublishLimitId { get; }
    int PublishLimitQuantity { get; }
}
