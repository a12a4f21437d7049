/*
 * Copies the game's master and player tables into the adapter's record lists. ResetData runs the
 * loads in a fixed order: the masters, then the player's rows, which are filtered by the events
 * just loaded and, for holdings and wins, by the tickets just loaded. Fill does each copy. The
 * pair in _loadedFrom remembers which source lists the copy came from, so that IsLoaded can tell
 * when either has been replaced.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class SampleAdapter
{
    /// <summary>
    /// Both halves are null until the first ResetData, so they match no list that exists.
    /// </summary>
    private (object? Masters, object? Player) _loadedFrom;

    /// <summary>False before the first load, and after the game has read its master rows or its save again.</summary>
    public bool IsLoaded => _loadedFrom == Sources;

    /// <summary>
    /// The parts are typed object, so == compares list references, not rows: a row added to the
    /// same list leaves IsLoaded true, while a new list in either place makes it false.
    /// </summary>
    private static (object?, object?) Sources => (MasterDatas.List<LotteryEventEntity>(), PlayerDatas.List<PlayerLotteryTicketEntity>());

    /// <summary>Drops all that the adapter holds and copies the tables in anew.</summary>
    public void ResetData()
    {
        (LastPublishLottery, LastAnnouncedLotteryEvent) = (default, null);
        LastWinningLotteryDTOs.Clear();
        _unpaidWins.Clear();
        LoadEvents();
        LoadPrizes();
        LoadConditions();
        LoadPlayerRows();
        _loadedFrom = Sources;
    }

    /// <summary>Past events leave the calendar. Their rows stay in the save but are not loaded, as nothing could resolve them.</summary>
    private void LoadPlayerRows()
    {
        // Needs LoadEvents to have run, since an empty set here would drop all the player's rows.
        var events = SampleLotteryEvents.Select(each => each.LotteryEventId).ToHashSet();
        Fill(SamplePlayerPublishLimits, Rows<PlayerPublishLimitConfigEntity>(row => events.Contains(row.LotteryEventId)), row => new()
        {
            PublishLimitConfigId = row.PublishLimitConfigId,
            LotteryEventId = row.LotteryEventId,
            PublishLimitId = row.PublishLimitId,
        });
        Fill(SamplePlayerLotteries, Rows<PlayerLotteryTicketEntity>(row => events.Contains(row.LotteryEventId)), row => new()
        {
            LotteryId = row.LotteryId,
            LotteryEventId = row.LotteryEventId,
            Set = row.SetValue,
            Number = row.NumberValue,
        });
        var participations = Rows<PlayerParticipatedLotteryEventEntity>(row => events.Contains(row.LotteryEventId));
        Fill(SamplePlayerParticipatedLotteryEvents, participations, row => new()
        {
            ParticipatedLotteryEventId = row.ParticipatedLotteryEventId,
            LotteryEventId = row.LotteryEventId,
            IsAnnouncedWinning = row.IsAnnouncedWinning,
        });

        // Holdings and wins are matched through their ticket, so the tickets must be filled first.
        // With tickets 4 and 9 loaded, a holding of ticket 6 is left out.
        var tickets = SamplePlayerLotteries.Select(ticket => ticket.LotteryId).ToHashSet();
        Fill(SamplePlayerPossessionLotteries, Rows<PlayerPossessionLotteryEntity>(row => tickets.Contains(row.LotteryId)), row => new()
        {
            PossessionLotteryId = row.PossessionLotteryId,
            LotteryId = row.LotteryId,
            IsValidateWinning = row.IsValidateWinning,
            CampaignId = row.CampaignId,
            AcquireDateAt = row.AcquireDateAt,
            AttachedInfo = row.AttachedInfo,
        });
        Fill(SamplePlayerWinningLotteries, Rows<PlayerWinningLotteryEntity>(row => tickets.Contains(row.LotteryId)), row => new()
        {
            WinningLotteryId = row.WinningLotteryId,
            LotteryId = row.LotteryId,
            GradeId = row.GradeId,
            PrizeId = row.PrizeId,
            IsGrantedPrize = row.IsGrantedPrize,
        });
    }

    private static List<T> Rows<T>(Predicate<T> isKnown) where T : CommonPlayerEntity => PlayerDatas.List<T>().FindAll(isKnown);

    private static void Fill<TRecord, TRow>(List<TRecord> records, List<TRow> rows, Func<TRow, TRecord> copy)
    {
        // The list object stays the same, so the read-only properties over it show the new rows
        // without being set again.
        records.Clear();
        records.AddRange(rows.Select(copy));
    }
}
