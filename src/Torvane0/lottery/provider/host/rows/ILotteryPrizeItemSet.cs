namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for one item of a prize.</summary>
public interface ILotteryPrizeItemSet
{
    int LotteryPrizeItemSetId { get; }
    int ItemType { get; }
    int ItemId { get; }
    int ItemQuantity { get; }
    string OptionId { get; }
    bool IsCoreReward { get; }
}
