using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

/// <summary>Every grade of one event, in the order of its rows, with the tickets that won it.</summary>
public sealed record WinningLotteryHistory(
    LotteryEventDTO LotteryEvent, IReadOnlyDictionary<LotteryWinningGrade, GradeResult> WinningLotteries)
{
    public LotteryEventDTO LotteryEvent { get; set; } = LotteryEvent;

    /// <summary>True as soon as there is a grade, won or not.</summary>
    public bool HasWinningLottery => WinningLotteries.Count > 0;
}
