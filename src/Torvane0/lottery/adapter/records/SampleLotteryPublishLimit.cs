using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of a limit on held tickets.</summary>
public sealed class SampleLotteryPublishLimit : ILotteryPublishLimit
{
    public int LotteryPublishLimitId { get; set; }
    public int PublishLimitQuantity { get; set; }
}
