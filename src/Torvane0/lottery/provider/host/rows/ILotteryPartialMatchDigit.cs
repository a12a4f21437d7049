namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for how many digits a partial rule compares.</summary>
public interface ILotteryPartialMatchDigit
{
    int LotteryPartialMatchDigitId { get; }
    int PartialMatchDigitCount { get; }
}
