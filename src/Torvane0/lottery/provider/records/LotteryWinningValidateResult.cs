using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

/// <summary>Every grade of each event whose tickets were checked, by event id. An event counts even when nothing won.</summary>
public sealed record LotteryWinningValidateResult(
    IReadOnlyDictionary<int, IReadOnlyDictionary<LotteryWinningGrade, GradeResult>> WinningLotteries)
{
    public LotteryWinningValidateResult() : this(new Dictionary<int, IReadOnlyDictionary<LotteryWinningGrade, GradeResult>>()) { }

    public bool HasWinningLottery => WinningLotteries.Count > 0;

    public static LotteryWinningValidateResult Loser() => new();

    public bool HasWinningLotteryByLotteryEvent(int lotteryEventId) => WinningLotteries.ContainsKey(lotteryEventId);
}
