using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of one winning pair.</summary>
public sealed class SampleLotteryWinningNumberSet : ILotteryWinningNumberSet
{
    public int LotteryWinningNumberSetId { get; set; }
    public int LotterySet { get; set; }
    public int LotteryNumber { get; set; }
}
