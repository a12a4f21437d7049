/*
 * Joins a prize rank to its event and to the condition that decides which tickets win it.
 * Construction fails if the name is empty or if the event or condition is missing.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>One prize rank of an event.</summary>
public sealed class LotteryGrade(
    int lotteryGradeId, string gradeName, LotteryEvent? lotteryEvent, WinningCondition? winningCondition, WinningGrade winningGrade)
{
    public int LotteryGradeId => lotteryGradeId;
    public string GradeName { get; } = ValidationHelper.ThrowIfStringEmptyOrNull(gradeName, "LotteryGrade.GradeName");
    public LotteryEvent LotteryEvent { get; } = ValidationHelper.ThrowIfNull(lotteryEvent, "LotteryGrade.LotteryEvent");
    public WinningCondition WinningCondition { get; } = ValidationHelper.ThrowIfNull(winningCondition, "LotteryGrade.WinningCondition");
    public WinningGrade WinningGrade { get; set; } = winningGrade;
    /// <summary>
    /// Computed on each read, so it follows a replaced WinningGrade. The cast does not check that
    /// the number has a named enum member.
    /// </summary>
    public LotteryWinningGrade Rank => (LotteryWinningGrade)WinningGrade.Grade;
}
