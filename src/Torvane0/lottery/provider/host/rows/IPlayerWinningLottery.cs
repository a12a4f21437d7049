namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for a ticket that won a grade.</summary>
public interface IPlayerWinningLottery
{
    int WinningLotteryId { get; set; }
    int LotteryId { get; set; }
    int GradeId { get; set; }
    int PrizeId { get; set; }
    bool IsGrantedPrize { get; set; }
}
