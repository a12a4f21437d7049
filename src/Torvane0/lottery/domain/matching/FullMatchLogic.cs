/*
 * Supplies the key by which the base class compares held tickets with winning pairs, when whole
 * values must agree.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>Compares the whole set, the whole number, or both.</summary>
public sealed class FullMatchLogic(WinningConditionLogicID logicId, WinningConditionLogicType logicType, WinningNumberSet winningNumberSet)
    : AbstractMatchLogic(logicId, logicType, winningNumberSet)
{
    /// <summary>
    /// Chosen once, so an unsuitable logic type fails at construction and not at the first match.
    /// For set 12 and number 345 the keys are 120345, 345 and 12, in the order of the cases.
    /// </summary>
    private readonly Func<int, int, int> _key = (LotteryWinningConditionLogicType)logicType.Type switch
    {
        LotteryWinningConditionLogicType.SetAndNumberFullMatch => Lottery.EncodeID,
        LotteryWinningConditionLogicType.NumberFullMatch => (_, number) => number,
        LotteryWinningConditionLogicType.SetFullMatch => (set, _) => set,
        var other => throw new InvalidOperationException($" {other} is not full match type."),
    };

    protected override int KeyOf(int set, int number) => _key(set, number);
}
