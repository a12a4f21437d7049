namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for the mark of one set.</summary>
public interface ILotteryOptionSet
{
    int LotteryOptionSetId { get; }
    int LotterySet { get; }
    string OptionId { get; }
}
