using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of the mark of one set.</summary>
public sealed class SampleLotteryOptionSet : ILotteryOptionSet
{
    public int LotteryOptionSetId { get; set; }
    public int LotterySet { get; set; }
    public string OptionId { get; set; } = "";
}
