namespace Torvane0.Lottery;

public interface IMatchLogic
{
    /// <summary>The tickets that win, in the order given.</summary>
    IReadOnlyList<PossessionLottery> FilterByMatch(IReadOnlyList<PossessionLottery> lotteries);
}

/// <summary>A rule by which a ticket wins when its key is that of a winning pair.</summary>
public abstract class AbstractMatchLogic(
    WinningConditionLogicID logicId, WinningConditionLogicType logicType, WinningNumberSet winningNumberSet) : IMatchLogic
{
    public WinningConditionLogicID LogicId => logicId;
    public WinningConditionLogicType LogicType => logicType;
    public WinningNumberSet WinningNumberSet => winningNumberSet;

    public IReadOnlyList<PossessionLottery> FilterByMatch(IReadOnlyList<PossessionLottery> lotteries)
    {
        var winningKeys = WinningNumberSet.WinningNumbers.Select(pair => KeyOf(pair.Set, pair.Number)).ToHashSet();
        return [.. lotteries.Where(held => winningKeys.Contains(KeyOf(held.Lottery.LotterySet, held.Lottery.LotteryNumber)))];
    }

    /// <summary>The part of a set and number that the rule compares.</summary>
    protected abstract int KeyOf(int set, int number);
}
