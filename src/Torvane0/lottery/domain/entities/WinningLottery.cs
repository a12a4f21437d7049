/*
 * Records that a ticket won a grade and which prize belongs to it. GrantPrize only sets the flag,
 * which cannot be cleared again, and hands out no items itself.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>A ticket's win of one grade.</summary>
public sealed class WinningLottery(
    int winningLotteryId, Lottery lottery, LotteryGrade lotteryGrade, LotteryPrize lotteryPrize, bool isGrantedPrize)
{
    public int WinningLotteryId => winningLotteryId;
    public Lottery Lottery => lottery;
    public LotteryGrade LotteryGrade => lotteryGrade;
    public LotteryPrize LotteryPrize => lotteryPrize;
    public bool IsGrantedPrize { get; private set; } = isGrantedPrize;

    public void GrantPrize() => IsGrantedPrize = true;
}
