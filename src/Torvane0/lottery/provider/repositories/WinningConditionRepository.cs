/*
 * Assembles a winning condition from up to four tables: the condition, its winning pairs and, for
 * a partial kind, the match rule and its digit count. FetchWinningCondition checks the kind and
 * chooses the branch; FetchWinningConditionHasPartial follows the ids from rule to digit count. A
 * missing condition gives null, but one that exists with an unknown kind, rule or digit row
 * throws.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads a condition with its winning pairs and, for a partial one, its rule.</summary>
internal static class WinningConditionRepository
{
    public static WinningCondition? FetchWinningCondition(int winningConditionId)
    {
        var row = ExternalDataProvider.WinningConditions.FirstOrDefault(each => each.LotteryWinningConditionId == winningConditionId);
        if (row is null)
            return null;

        var kind = (LotteryWinningConditionLogicType)row.WinningConditionLogicType;
        // The cast accepts any number, so without this check an unknown kind would be taken for a
        // non-partial one below.
        if (!Enum.IsDefined(kind))
            throw new LotteryDataMismatchException($" WinningConditionLogicType is not defined. WinningConditionId:{winningConditionId}");

        var logicType = new WinningConditionLogicType(row.WinningConditionLogicType);
        // A number set without rows comes back as null; an empty set takes its place, so missing
        // pairs are not an error.
        var numbers = WinningNumberSetRepository.FetchWinningNumberSet(row.LotteryWinningNumberSetId)
            ?? new WinningNumberSet(row.LotteryWinningNumberSetId, []);
        // The two partial kinds use the logic id as a key into PartialMatches. For other kinds it
        // is passed on without a lookup.
        return kind is LotteryWinningConditionLogicType.NumberPartialMatch or LotteryWinningConditionLogicType.SetPartialMatch
            ? FetchWinningConditionHasPartial(row, logicType, numbers)
            : new WinningCondition(winningConditionId, logicType, new(row.WinningConditionLogicId), numbers, row.DisplayExplain);
    }

    private static WinningCondition FetchWinningConditionHasPartial(
        ILotteryWinningCondition winningConditionEntity, WinningConditionLogicType logicType, WinningNumberSet numbers)
    {
        var (conditionId, ruleId) = (winningConditionEntity.LotteryWinningConditionId, winningConditionEntity.WinningConditionLogicId);
        var rule = ExternalDataProvider.PartialMatches.FirstOrDefault(each => each.LotteryPartialMatchLogicId == ruleId)
            ?? throw new LotteryDataMismatchException(
                $" PartialMatch is not found. LotteryWinningConditionId:{conditionId}, WinningConditionLogicId:{ruleId}");
        var target = new PartialMatchTargetType(Defined<LotteryPartialMatchTargetType>(rule.PartialMatchTargetType, ruleId));
        var direction = new PartialMatchDirectType(Defined<LotteryPartialMatchDirectionType>(rule.PartialMatchDirectionType, ruleId));
        // The rule holds the id of a digit row, not the count. If the rule says digit id 2 and
        // that row has a count of 4, the condition gets 4.
        var digit = ExternalDataProvider.PartialMatchDigit
            .FirstOrDefault(each => each.LotteryPartialMatchDigitId == rule.LotteryPartialMatchDigitId)
            ?? throw new LotteryDataMismatchException($" PartialMatchDigit is not found. PartialMatchLogicId:{ruleId}");
        return new WinningCondition(
            conditionId, logicType, new(ruleId), numbers, winningConditionEntity.DisplayExplain,
            target, direction, new PartialMatchDigitCount(digit.PartialMatchDigitCount));
    }

    /// <summary>
    /// Returns the value it has checked, so it can be used inside the constructor calls. Passing an
    /// int to IsDefined works only for enums based on int; with another base type it would throw.
    /// </summary>
    private static int Defined<T>(int value, int ruleId) where T : struct, Enum => Enum.IsDefined(typeof(T), value)
        ? value
        : throw new LotteryDataMismatchException($" {typeof(T).Name} is not defined. PartialMatchLogicId:{ruleId}, value:{value}");
}
