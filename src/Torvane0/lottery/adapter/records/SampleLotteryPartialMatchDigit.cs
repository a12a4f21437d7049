using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of how many digits a partial rule compares.</summary>
public sealed class SampleLotteryPartialMatchDigit : ILotteryPartialMatchDigit
{
    public int LotteryPartialMatchDigitId { get; set; }
    public int PartialMatchDigitCount { get; set; }
}
