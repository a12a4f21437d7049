using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>What the host does for the lottery: its log, its date texts, showing the results and paying the prizes.</summary>
public interface IExternalLotteryModel
{
    /// <summary>Without one, nothing is logged.</summary>
    Action<LogLevel, string>? Logger { get; }

    DateTime ToDateTime(string dateTimeString);

    string ToDateTimeString(DateTime dateTime);

    Task AnnounceWinnerLottery(
        LotteryEventDTO dto, IReadOnlyDictionary<LotteryWinningGrade, GradeResult> winningLotteryDTOs, CancellationToken cancellationToken);

    /// <summary>The wins count as granted once this has finished without an error.</summary>
    Task GrantPrize(
        LotteryEventDTO eventDTO, LotteryWinningGrade winningGrade, IReadOnlyList<WinningLotteryDTO> winningLotteryDTOs,
        CancellationToken cancellationToken);
}
