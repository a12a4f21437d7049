using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of one item of a prize.</summary>
public sealed class SampleLotteryPrizeItemSet : ILotteryPrizeItemSet
{
    public int LotteryPrizeItemSetId { get; set; }
    public int ItemType { get; set; }
    public int ItemId { get; set; }
    public int ItemQuantity { get; set; }
    public string OptionId { get; set; } = "";
    public bool IsCoreReward { get; set; }
}
