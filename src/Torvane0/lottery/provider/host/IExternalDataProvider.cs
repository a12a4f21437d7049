namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>
/// The host's tables. A look-up takes the first row that fits. The ids after a next id are free too. A save gets only the new or
/// changed records, and the lists show them when it returns.
/// </summary>
public interface IExternalDataProvider
{
    IReadOnlyList<ILotteryPublishLimit> PublishLimits { get; }
    IReadOnlyList<ILotteryEvent> LotteryEvents { get; }
    IReadOnlyList<ILotteryPublishCampaign> Campaigns { get; }
    IReadOnlyList<ILotteryPrize> Prizes { get; }
    IReadOnlyList<ILotteryPrizeItemSet> PrizeItemSets { get; }
    IReadOnlyList<ILotteryGrade> Grades { get; }
    IReadOnlyList<ILotteryOptionSet> OptionSets { get; }
    IReadOnlyList<ILotteryWinningCondition> WinningConditions { get; }
    IReadOnlyList<ILotteryWinningNumberSet> WinningNumberSets { get; }
    IReadOnlyList<ILotteryPartialMatchLogic> PartialMatches { get; }
    IReadOnlyList<ILotteryPartialMatchDigit> PartialMatchDigit { get; }
    IReadOnlyList<IPlayerPublishLimitConfig> PlayerPublishLimits { get; }
    IReadOnlyList<IPlayerLottery> PlayerLotteries { get; }
    IReadOnlyList<IPlayerPossessionLottery> PlayerPossessionLotteries { get; }
    IReadOnlyList<IPlayerParticipatedLotteryEvent> PlayerParticipatedLotteryEvents { get; }
    IReadOnlyList<IPlayerWinningLottery> PlayerWinningLotteries { get; }

    int GetNextPlayerPublishLimitId();
    int GetNextPlayerLotteryId();
    int GetNextPlayerPossessionLotteryId();
    int GetNextPlayerWinningLotteryId();
    int GetNextPlayerParticipatedLotteryEventId();

    void SavePublishLimit(IPlayerPublishLimitConfig entity);
    void SaveLotteries(IReadOnlyList<IPlayerLottery> lotteries);
    void SavePossessionLotteries(IReadOnlyList<IPlayerPossessionLottery> lotteries);
    void SaveParticipatedLotteryEvents(IReadOnlyList<IPlayerParticipatedLotteryEvent> events);
    void SaveWinningLotteries(IReadOnlyList<IPlayerWinningLottery> lotteries);
}
