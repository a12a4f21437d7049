using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class SampleAdapter
{
    private readonly HashSet<Type> _changedTables = [];

    /// <summary>Granted, but with items still to come. The save calls them ungranted, so a kill during the draw loses nothing.</summary>
    private readonly HashSet<int> _unpaidWins = [];

    public void SavePublishLimit(IPlayerPublishLimitConfig entity)
    {
        var row = Put<SamplePlayerPublishLimitConfig, PlayerPublishLimitConfigEntity>(
            SamplePlayerPublishLimits, new(entity), each => each.PublishLimitConfigId);
        (row.LotteryEventId, row.PublishLimitId) = (entity.LotteryEventId, entity.PublishLimitId);
    }

    public void SaveLotteries(IReadOnlyList<IPlayerLottery> lotteries)
    {
        foreach (var ticket in lotteries)
        {
            var row = Put<SamplePlayerLottery, PlayerLotteryTicketEntity>(SamplePlayerLotteries, new(ticket), each => each.LotteryId);
            (row.LotteryEventId, row.SetValue, row.NumberValue) = (ticket.LotteryEventId, ticket.Set, ticket.Number);
        }
    }

    public void SavePossessionLotteries(IReadOnlyList<IPlayerPossessionLottery> lotteries)
    {
        foreach (var held in lotteries)
        {
            var row = Put<SamplePlayerPossessionLottery, PlayerPossessionLotteryEntity>(
                SamplePlayerPossessionLotteries, new(held), each => each.PossessionLotteryId);
            (row.LotteryId, row.IsValidateWinning, row.CampaignId) = (held.LotteryId, held.IsValidateWinning, held.CampaignId);
            (row.AcquireDateAt, row.AttachedInfo) = (held.AcquireDateAt, held.AttachedInfo);
        }
    }

    public void SaveParticipatedLotteryEvents(IReadOnlyList<IPlayerParticipatedLotteryEvent> events)
    {
        foreach (var part in events)
        {
            var row = Put<SamplePlayerParticipatedLotteryEvent, PlayerParticipatedLotteryEventEntity>(
                SamplePlayerParticipatedLotteryEvents, new(part), each => each.ParticipatedLotteryEventId);
            (row.LotteryEventId, row.IsAnnouncedWinning) = (part.LotteryEventId, part.IsAnnouncedWinning);
        }
    }

    public void SaveWinningLotteries(IReadOnlyList<IPlayerWinningLottery> lotteries)
    {
        foreach (var win in lotteries)
        {
            var row = Put<SamplePlayerWinningLottery, PlayerWinningLotteryEntity>(
                SamplePlayerWinningLotteries, new(win), each => each.WinningLotteryId);
            (row.LotteryId, row.GradeId, row.PrizeId) = (win.LotteryId, win.GradeId, win.PrizeId);
            row.IsGrantedPrize = win.IsGrantedPrize && !_unpaidWins.Contains(win.WinningLotteryId);
        }
    }

    /// <summary>Settles the granted wins: their items are being paid right now, or else the next draw is to offer them again.</summary>
    public void SettleGrantedPrizes(bool isPaid)
    {
        var wins = SamplePlayerWinningLotteries.FindAll(win => _unpaidWins.Contains(win.WinningLotteryId));
        _unpaidWins.Clear();
        wins.ForEach(win => win.IsGrantedPrize = isPaid);
        SaveWinningLotteries(wins);
    }

    /// <summary>Puts a record in place of the one with its id, and answers the player's row that is to take its fields.</summary>
    private TRow Put<TRecord, TRow>(List<TRecord> records, TRecord record, Func<TRecord, int> idOf) where TRow : CommonPlayerEntity, new()
    {
        var id = idOf(record);
        records.RemoveAll(each => idOf(each) == id);
        records.Add(record);
        if (_changedTables.Add(typeof(TRow)) && _changedTables.Count == 1)
            StoreAsync().Forget();
        return PlayerDatas.GetOrAdd<TRow>(id);
    }

    /// <summary>One commit a frame, so a ticket and its holding, or a win and its check, are never stored apart.</summary>
    private async Task StoreAsync()
    {
        await Wait.EndOfFrame();
        Type[] tables = [.. _changedTables];
        _changedTables.Clear();
        await PlayerDatas.SaveAsync(tables);
    }
}
