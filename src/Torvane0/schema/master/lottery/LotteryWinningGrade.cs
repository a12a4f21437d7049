namespace Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

/// <summary>The prize grades of a lottery.</summary>
public enum LotteryWinningGrade
{
    First = 1,
    Second = 2,
    Third = 3,
    Fourth = 4,
    Fifth = 5,
    Sixth = 6,
}
