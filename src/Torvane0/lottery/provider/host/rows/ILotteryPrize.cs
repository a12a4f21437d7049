namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for a grade's prize.</summary>
public interface ILotteryPrize
{
    int LotteryPrizeId { get; }
    int LotteryEventId { get; }
    int LotteryGradeId { get; }
    int LotteryPrizeItemSetId { get; }
}
