namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for a grade of an event.</summary>
public interface ILotteryGrade
{
    int LotteryGradeId { get; }
    int LotteryEventId { get; }
    int LotteryWinningConditionId { get; }
    int WinningGrade { get; }
    string GradeDisplayName { get; }
}
