namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for how a partial rule compares digits.</summary>
public interface ILotteryPartialMatchLogic
{
    int LotteryPartialMatchLogicId { get; }
    int PartialMatchTargetType { get; }
    int PartialMatchDirectionType { get; }
    int LotteryPartialMatchDigitId { get; }
}
