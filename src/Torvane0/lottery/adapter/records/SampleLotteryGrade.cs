using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of a grade of an event.</summary>
public sealed class SampleLotteryGrade : ILotteryGrade
{
    public int LotteryGradeId { get; set; }
    public int LotteryEventId { get; set; }
    public int LotteryWinningConditionId { get; set; }
    public int WinningGrade { get; set; }
    public string GradeDisplayName { get; set; } = "";
}
