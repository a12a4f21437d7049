namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for one winning pair.</summary>
public interface ILotteryWinningNumberSet
{
    int LotteryWinningNumberSetId { get; }
    int LotterySet { get; }
    int LotteryNumber { get; }
}
