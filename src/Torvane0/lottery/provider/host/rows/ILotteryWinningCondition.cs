namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for the rule by which a ticket wins.</summary>
public interface ILotteryWinningCondition
{
    int LotteryWinningConditionId { get; }
    int WinningConditionLogicType { get; }
    int WinningConditionLogicId { get; }
    int LotteryWinningNumberSetId { get; }
    string DisplayExplain { get; }
}
