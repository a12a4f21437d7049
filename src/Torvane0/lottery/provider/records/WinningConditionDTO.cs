/*
 * Turns a winning condition and what hangs from it into plain records, with enums in place of
 * wrapped type numbers and int pairs in place of value objects. Building a WinningConditionDTO
 * also builds the pairs and, where there is one, the partial rule. The enum casts check nothing
 * themselves; for conditions read by WinningConditionRepository, that check is done there.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>The winning pairs of a grade and its rule. Only a partial rule has a <see cref="PartialMatchLogic"/>.</summary>
public sealed record WinningConditionDTO(
    int WinningConditionId,
    LotteryWinningConditionLogicType WinningConditionLogicType,
    int WinningConditionLogicID,
    WinningNumberSetDTO WinningNumberSet,
    PartialMatchLogicDTO? PartialMatchLogic,
    string DisplayExplain)
{
    /// <summary>
    /// A condition without a partial rule gives null for PartialMatchLogic, so readers must test it
    /// first.
    /// </summary>
    public WinningConditionDTO(WinningCondition source) : this(
        source.WinningConditionId,
        (LotteryWinningConditionLogicType)source.LogicType.Type,
        source.LogicId,
        new WinningNumberSetDTO(source.WinningNumberSet),
        source.FetchMatchLogic<PartialMatchLogic>() is { } partial ? new PartialMatchLogicDTO(partial) : null,
        source.DisplayExplain)
    {
    }
}

/// <summary>The pairs that were drawn for a condition.</summary>
public sealed record WinningNumberSetDTO(int WinningNumberSetId, IReadOnlyList<(int Set, int Number)> WinningNumbers)
{
    /// <summary>
    /// Copies the pairs into a new list, in order and with repeats kept.
    /// </summary>
    public WinningNumberSetDTO(WinningNumberSet source)
        : this(source.WinningNumberSetId, [.. source.WinningNumbers.Select(pair => (pair.Set.Value, pair.Number.Value))])
    {
    }
}

/// <summary>Which digits a partial rule compares.</summary>
public sealed record PartialMatchLogicDTO(
    int PartialMatchLogicId, LotteryPartialMatchTargetType TargetType, LotteryPartialMatchDirectionType DirectionType, int DigitCount)
{
    public PartialMatchLogicDTO(PartialMatchLogic source) : this(
        source.PartialMatchLogicId,
        (LotteryPartialMatchTargetType)source.TargetType.Type,
        (LotteryPartialMatchDirectionType)source.DirectType.Type,
        source.DigitCount)
    {
    }
}
