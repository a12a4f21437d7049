using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

public interface IMatchLogic
{
    /// <summary>The tickets that win, in the order given.</summary>
    IReadOnlyList<PossessionLottery> FilterByMatch(IReadOnlyList<PossessionLottery> lotteries);
}

/// <summary>A rule by which a ticket wins when its key is that of a winning pair.</summary>
public abstract class AbstractMatchLogic(
    WinningConditionLogicID logicId, WinningConditionLogicType logicType, WinningNumberSet winningNumberSet) : IMatchLogic
{
    private readonly WinningConditionLogicID _logicId = logicId;
    private readonly WinningConditionLogicType _logicType = logicType;
    private readonly WinningNumberSet _winningNumberSet = winningNumberSet;

    public WinningConditionLogicID LogicId => _logicId;
    public WinningConditionLogicType LogicType => _logicType;
    public WinningNumberSet WinningNumberSet => _winningNumberSet;

    public IReadOnlyList<PossessionLottery> FilterByMatch(IReadOnlyList<PossessionLottery> lotteries)
    {
        var winningKeys = WinningNumberSet.WinningNumbers.Select(pair => KeyOf(pair.Set, pair.Number)).ToHashSet();
        return [.. lotteries.Where(held => winningKeys.Contains(KeyOf(held.Lottery.LotterySet, held.Lottery.LotteryNumber)))];
    }

    /// <summary>The part of a set and number that the rule compares.</summary>
    protected abstract int KeyOf(int set, int number);
}
