/*
 * Tells from a condition's logic type whether the set and each digit matter, which SlotView uses
 * to open or close its reels. For a partial match CountsDigit counts from the side that the
 * direction names: with DigitCount 2, First takes places 0 and 1, the other direction 2 and 3. A
 * partial match without its logic counts no digit.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>Which parts of a ticket a condition looks at.</summary>
public static class WinningConditionExtension
{
    public static bool CountsSet(this WinningConditionDTO condition) => condition.WinningConditionLogicType
        is LotteryWinningConditionLogicType.SetAndNumberFullMatch or LotteryWinningConditionLogicType.SetFullMatch;

    /// <param name="place">From 0, the thousands, to 3.</param>
    public static bool CountsDigit(this WinningConditionDTO condition, int place) => condition.WinningConditionLogicType switch
    {
        LotteryWinningConditionLogicType.SetAndNumberFullMatch or LotteryWinningConditionLogicType.NumberFullMatch => true,
        LotteryWinningConditionLogicType.NumberPartialMatch when condition.PartialMatchLogic is { } logic =>
            (logic.DirectionType == LotteryPartialMatchDirectionType.First ? place : TicketFace.Digits - 1 - place) < logic.DigitCount,
        _ => false,
    };
}
