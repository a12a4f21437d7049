namespace Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

/// <summary>The end of a value that a partial rule compares.</summary>
public enum LotteryPartialMatchDirectionType
{
    First = 1,
    Last = 2,
}
