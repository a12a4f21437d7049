using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>Compares the first or the last few digits of the number, or of the set.</summary>
public sealed class PartialMatchLogic(
    WinningConditionLogicID logicId,
    WinningConditionLogicType logicType,
    WinningNumberSet winningNumberSet,
    PartialMatchTargetType targetType,
    PartialMatchDirectType directType,
    PartialMatchDigitCount digitCount) : AbstractMatchLogic(logicId, logicType, winningNumberSet)
{
    private readonly int _digitValue = (int)Math.Pow(10, Math.Clamp(digitCount.Count, 0, LotteryNumber.MaxDigit));

    private readonly bool _comparesSet = (LotteryWinningConditionLogicType)logicType.Type switch
    {
        LotteryWinningConditionLogicType.NumberPartialMatch => false,
        LotteryWinningConditionLogicType.SetPartialMatch => true,
        var other => throw new InvalidOperationException($" {other} is not partial match type."),
    };

    public int PartialMatchLogicId => LogicId;

    /// <summary>For display only: the logic type decides what is compared.</summary>
    public PartialMatchTargetType TargetType => targetType;

    public PartialMatchDirectType DirectType => directType;
    public PartialMatchDigitCount DigitCount { get; } = digitCount;

    /// <summary>The compared digits. The first digits are counted without leading zeros.</summary>
    public int GetCompareSource(int value, PartialMatchDirectType direct)
    {
        if ((LotteryPartialMatchDirectionType)direct.Type == LotteryPartialMatchDirectionType.Last)
            return value % _digitValue;

        while (value >= _digitValue)
            value /= 10;
        return value;
    }

    protected override int KeyOf(int set, int number) => GetCompareSource(_comparesSet ? set : number, DirectType);
}
