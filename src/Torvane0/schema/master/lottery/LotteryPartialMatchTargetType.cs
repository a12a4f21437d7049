namespace Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

/// <summary>The value of a ticket that a partial rule compares.</summary>
public enum LotteryPartialMatchTargetType
{
    Number = 1,
    Set = 2,
}
