/*
 * Pairs a grade's winning numbers with a matching rule and applies that rule to held tickets. The
 * choice of public constructor decides between whole and partial comparison, and both lead to one
 * private constructor. GetMatchLottery first makes sure that all tickets belong to the given
 * event, then leaves the filtering to the rule.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>The winning pairs of a grade and the rule that compares tickets with them. Without pairs nothing wins.</summary>
public sealed class WinningCondition
{
    /// <summary>
    /// For whole comparison. A logic type meant for partial matching makes FullMatchLogic throw, so
    /// the condition is never built.
    /// </summary>
    public WinningCondition(
        int winningConditionId, WinningConditionLogicType logicType, WinningConditionLogicID logicId, WinningNumberSet winningNumberSet,
        string displayExplain)
        : this(winningConditionId, displayExplain, new FullMatchLogic(logicId, logicType, winningNumberSet))
    {
    }

    /// <summary>
    /// For comparison of some digits. Here a logic type meant for full matching throws, so the
    /// caller must pick the constructor that suits the type.
    /// </summary>
    public WinningCondition(
        int winningConditionId, WinningConditionLogicType logicType, WinningConditionLogicID logicId, WinningNumberSet winningNumberSet,
        string displayExplain, PartialMatchTargetType targetType, PartialMatchDirectType directType, PartialMatchDigitCount digitCount)
        : this(winningConditionId, displayExplain,
            new PartialMatchLogic(logicId, logicType, winningNumberSet, targetType, directType, digitCount))
    {
    }

    /// <summary>
    /// Reads the type, id and pairs back from the rule, so that the condition and its rule cannot
    /// start out with different values.
    /// </summary>
    private WinningCondition(int winningConditionId, string displayExplain, AbstractMatchLogic logic)
    {
        (WinningConditionId, DisplayExplain, MatchLogic) = (winningConditionId, displayExplain, logic);
        (LogicType, LogicId, WinningNumberSet) = (logic.LogicType, logic.LogicId, logic.WinningNumberSet);
    }

    public int WinningConditionId { get; }
    public WinningConditionLogicType LogicType { get; }
    public WinningConditionLogicID LogicId { get; }
    public WinningNumberSet WinningNumberSet { get; }
    public string DisplayExplain { get; }
    public IMatchLogic MatchLogic { get; }

    /// <summary>
    /// Answers null when the rule is of another class, so a caller can ask for PartialMatchLogic to
    /// find out whether digit details exist.
    /// </summary>
    public T? FetchMatchLogic<T>() where T : class, IMatchLogic => MatchLogic as T;

    /// <summary>The tickets that win. All of them must be of the given event.</summary>
    public IReadOnlyList<PossessionLottery> GetMatchLottery(LotteryEvent targetEvent, IReadOnlyList<PossessionLottery> lotteries) =>
        lotteries.All(held => held.Lottery.PublisherEvent.LotteryEventId == targetEvent.LotteryEventId)
            ? MatchLogic.FilterByMatch(lotteries)
            : throw new InvalidOperationException(
                $"lotteries is dirty request, contain other event lottery. request event id is {targetEvent.LotteryEventId}");
}

/// <summary>The pairs that were drawn for a condition.</summary>
public sealed record WinningNumberSet(int WinningNumberSetId, IReadOnlyList<(LotterySet Set, LotteryNumber Number)> WinningNumbers);
