/*
 * Holds the adapter's tables in memory and shows them to the lottery through its interfaces. Each
 * list is created once, then filled in place by ResetData; the player's lists are also changed by
 * Put when something is saved. The second group of properties gives the same lists as read-only
 * interface types. The GetNext methods work out free ids for new player records, mainly from the
 * stored rows, because the lists here leave out rows of past events.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class SampleAdapter : IExternalDataProvider
{
    /// <summary>
    /// The lists have no setter, so a reload must empty and refill them. Code that keeps a
    /// reference to one goes on seeing current rows.
    /// </summary>
    public List<SampleLotteryEvent> SampleLotteryEvents { get; } = [];
    public List<SampleLotteryPublishCampaign> SamplePublishCampaigns { get; } = [];
    public List<SampleLotteryPrize> SampleLotteryPrizes { get; } = [];
    public List<SampleLotteryPrizeItemSet> SampleLotteryPrizeItemSets { get; } = [];
    public List<SampleLotteryGrade> SampleLotteryGrades { get; } = [];
    public List<SampleLotteryOptionSet> SampleLotteryOptionSets { get; } = [];
    public List<SampleLotteryPublishLimit> SamplePublishLimits { get; } = [];
    public List<SampleLotteryWinningCondition> SampleLotteryWinningConditions { get; } = [];
    public List<SampleLotteryWinningNumberSet> SampleLotteryWinningConditionSetNumbers { get; } = [];
    public List<SampleLotteryPartialMatchLogic> SamplePartialMatchLogics { get; } = [];
    public List<SampleLotteryPartialMatchDigit> SamplePartialMatchDigits { get; } = [];
    /// <summary>
    /// Put removes a saved record and adds it at the end, so the player's lists are not in id
    /// order: saving 2 in 1, 2, 3 leaves 1, 3, 2.
    /// </summary>
    public List<SamplePlayerPublishLimitConfig> SamplePlayerPublishLimits { get; } = [];
    public List<SamplePlayerWinningLottery> SamplePlayerWinningLotteries { get; } = [];
    public List<SamplePlayerPossessionLottery> SamplePlayerPossessionLotteries { get; } = [];
    public List<SamplePlayerLottery> SamplePlayerLotteries { get; } = [];
    public List<SamplePlayerParticipatedLotteryEvent> SamplePlayerParticipatedLotteryEvents { get; } = [];

    /// <summary>
    /// These are the live lists, not copies; the conversion works because IReadOnlyList is
    /// covariant and the records are classes. A save made while one of the player's lists is being
    /// enumerated ends that loop with an InvalidOperationException, so copy the list first.
    /// </summary>
    public IReadOnlyList<ILotteryPublishLimit> PublishLimits => SamplePublishLimits;
    public IReadOnlyList<ILotteryEvent> LotteryEvents => SampleLotteryEvents;
    public IReadOnlyList<ILotteryPublishCampaign> Campaigns => SamplePublishCampaigns;
    public IReadOnlyList<ILotteryPrize> Prizes => SampleLotteryPrizes;
    public IReadOnlyList<ILotteryPrizeItemSet> PrizeItemSets => SampleLotteryPrizeItemSets;
    public IReadOnlyList<ILotteryGrade> Grades => SampleLotteryGrades;
    public IReadOnlyList<ILotteryOptionSet> OptionSets => SampleLotteryOptionSets;
    public IReadOnlyList<ILotteryWinningCondition> WinningConditions => SampleLotteryWinningConditions;
    public IReadOnlyList<ILotteryWinningNumberSet> WinningNumberSets => SampleLotteryWinningConditionSetNumbers;
    public IReadOnlyList<ILotteryPartialMatchLogic> PartialMatches => SamplePartialMatchLogics;
    public IReadOnlyList<ILotteryPartialMatchDigit> PartialMatchDigit => SamplePartialMatchDigits;
    public IReadOnlyList<IPlayerPublishLimitConfig> PlayerPublishLimits => SamplePlayerPublishLimits;
    public IReadOnlyList<IPlayerLottery> PlayerLotteries => SamplePlayerLotteries;
    public IReadOnlyList<IPlayerPossessionLottery> PlayerPossessionLotteries => SamplePlayerPossessionLotteries;
    public IReadOnlyList<IPlayerParticipatedLotteryEvent> PlayerParticipatedLotteryEvents => SamplePlayerParticipatedLotteryEvents;
    public IReadOnlyList<IPlayerWinningLottery> PlayerWinningLotteries => SamplePlayerWinningLotteries;

    // Counted from the stored rows, which include those of events that have left the calendar.
    public int GetNextPlayerPublishLimitId() => After(Stored<PlayerPublishLimitConfigEntity>(row => row.PublishLimitConfigId));

    /// <summary>
    /// Asking does not reserve the id: two calls with no save between them give the same number.
    /// </summary>
    public int GetNextPlayerWinningLotteryId() => After(Stored<PlayerWinningLotteryEntity>(row => row.WinningLotteryId));

    public int GetNextPlayerParticipatedLotteryEventId() =>
        After(Stored<PlayerParticipatedLotteryEventEntity>(row => row.ParticipatedLotteryEventId));

    // A test ticket is never stored, but the rows that its draw stored still name it.
    public int GetNextPlayerLotteryId() => After(Stored<PlayerLotteryTicketEntity>(row => row.LotteryId)
        .Concat(Stored<PlayerPossessionLotteryEntity>(row => row.LotteryId))
        .Concat(SamplePlayerLotteries.Select(ticket => ticket.LotteryId)));

    /// <summary>
    /// Holdings in memory are counted beside the stored ones, so an id that is in either place is
    /// not given out again.
    /// </summary>
    public int GetNextPlayerPossessionLotteryId() => After(Stored<PlayerPossessionLotteryEntity>(row => row.PossessionLotteryId)
        .Concat(SamplePlayerPossessionLotteries.Select(held => held.PossessionLotteryId)));

    /// <summary>
    /// Reads the game's rows afresh at each call and without the filter of LoadPlayerRows. Counting
    /// the filtered lists could hand out the id of a row that is still in the save, and Put would
    /// then overwrite it.
    /// </summary>
    private static IEnumerable<int> Stored<T>(Func<T, int> id) where T : CommonPlayerEntity => PlayerDatas.List<T>().Select(id);

    /// <summary>
    /// DefaultIfEmpty supplies a 0 when there are no ids, where Max alone would throw, so the first
    /// id is 1. Ids 3, 7 and 5 give 8; gaps are not filled.
    /// </summary>
    private static int After(IEnumerable<int> ids) => ids.DefaultIfEmpty().Max() + 1;
}
