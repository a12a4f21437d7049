namespace Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

/// <summary>How a ticket is compared with the winning pairs.</summary>
public enum LotteryWinningConditionLogicType
{
    SetAndNumberFullMatch = 1,
    NumberFullMatch = 2,
    SetFullMatch = 3,
    NumberPartialMatch = 4,
    SetPartialMatch = 5,
}
