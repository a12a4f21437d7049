using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of the rule by which a ticket wins.</summary>
public sealed class SampleLotteryWinningCondition : ILotteryWinningCondition
{
    public int LotteryWinningConditionId { get; set; }
    public int WinningConditionLogicType { get; set; }
    public int WinningConditionLogicId { get; set; }
    public int LotteryWinningNumberSetId { get; set; }
    public string DisplayExplain { get; set; } = "";
}
