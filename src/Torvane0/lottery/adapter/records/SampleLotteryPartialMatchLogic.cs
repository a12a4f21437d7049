using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of how a partial rule compares digits.</summary>
public sealed class SampleLotteryPartialMatchLogic : ILotteryPartialMatchLogic
{
    public int LotteryPartialMatchLogicId { get; set; }
    public int PartialMatchTargetType { get; set; }
    public int PartialMatchDirectionType { get; set; }
    public int LotteryPartialMatchDigitId { get; set; }
}
