/*
 * Holds a ticket's win as the ids of ticket, grade and prize plus a flag for the granted prize,
 * and can be filled from another IPlayerWinningLottery by copying, after which the two objects
 * change independently.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of a ticket that won a grade.</summary>
public sealed class SamplePlayerWinningLottery() : IPlayerWinningLottery
{
    public SamplePlayerWinningLottery(IPlayerWinningLottery source) : this()
    {
        WinningLotteryId = source.WinningLotteryId;
        LotteryId = source.LotteryId;
        GradeId = source.GradeId;
        PrizeId = source.PrizeId;
        IsGrantedPrize = source.IsGrantedPrize;
    }

    public int WinningLotteryId { get; set; }
    public int LotteryId { get; set; }
    public int GradeId { get; set; }
    public int PrizeId { get; set; }
    public bool IsGrantedPrize { get; set; }
}
