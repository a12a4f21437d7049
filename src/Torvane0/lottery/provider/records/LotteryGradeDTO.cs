/*
 * Copies a grade with its event and winning condition, the entity's Rank becoming WinningGrade.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>One prize rank of an event.</summary>
public sealed record LotteryGradeDTO(
    int LotteryGradeId,
    string GradeName,
    LotteryEventDTO LotteryEvent,
    WinningConditionDTO WinningCondition,
    LotteryWinningGrade WinningGrade)
{
    /// <summary>
    /// Settable after construction, unlike the other properties; a change alters equality, so avoid
    /// it while the record is a dictionary key.
    /// </summary>
    public LotteryWinningGrade WinningGrade { get; set; } = WinningGrade;

    public LotteryGradeDTO(LotteryGrade source) : this(
        source.LotteryGradeId,
        source.GradeName,
        new LotteryEventDTO(source.LotteryEvent),
        new WinningConditionDTO(source.WinningCondition),
        source.Rank)
    {
    }
}
