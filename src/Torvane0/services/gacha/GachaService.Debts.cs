namespace Torvane0.Database.Service;

// What a paid draw still owes while its screens show. It is saved with the price, so closing the game loses none of it.
partial class GachaService
{
    private const int StampedDrawCount = 10;

    /// <summary>The pulls of an all-you-can-draw play that has not ended, oldest first.</summary>
    public static List<PlayerGachaHistoryEntity> RunningPlay =>
        PlayerDatas.List<PlayerGachaHistoryEntity>().FindAll(row => row is { IsHeld: true, IsHidden: true });

    /// <summary>The stamp that a draw at this price earns, if any.</summary>
    public static GachaStampDetailEntity? GetNextStamp(GachaPriceEntity price, GachaTermEntity term)
    {
        var card = MasterDatas.List<GachaStampEntity>().Get(term.GachaStampId);
        var isStamped = (card.with_single > 0 || price.DrawCount() == StampedDrawCount)
            && (price.ConsumeType() == GachaConsumeType.Purchase || CanShowFreeStampIcon(price, term));
        return isStamped ? card.GetDetails().ElementAtOrDefault(PlayerDatas.List<PlayerGachaStampEntity>().Get(term.id).Progress) : null;
    }

    /// <summary>A stamp's reward. "Any skin of this rarity" is drawn here.</summary>
    public static GachaResultData DrawStampReward(GachaStampDetailEntity stamp) =>
        new GachaResultData(null, (RewardType)stamp.item_type, stamp.item_params.IntArray().FirstOrDefault()).Resolve(null);

    /// <summary>Nothing is saved: this is the receipt of the stamp's reward.</summary>
    public static void StampCard(GachaPriceEntity price, GachaTermEntity term)
    {
        var card = PlayerDatas.GetOrAdd<PlayerGachaStampEntity>(term.id);
        card.FreeDrawnCount += price.ConsumeType() == GachaConsumeType.Coin ? 1 : 0;
        card.Progress++;
        card.OwedPriceId = 0;
        AnaLogType.get_gacha_stamp.LogEvent(term.id, card.Progress);
    }

    /// <summary>At launch, grants the prizes and the stamps of draws whose screens the player never finished.</summary>
    public static void SettleInterruptedDraws()
    {
        var (prices, terms) = (MasterDatas.List<GachaPriceEntity>(), MasterDatas.List<GachaTermEntity>());
        foreach (var draw in PlayerDatas.List<PlayerGachaHistoryEntity>().FindAll(row => row is { IsHeld: true, IsHidden: false }).GroupBy(row => row.Time))
        {
            var first = draw.First();
            GachaResults = [.. draw.Select(PrizeOf)];
            ApplyRewardsAndHistories(new(prices.Get(first.GachaPriceId), null, terms.Get(first.GachaTermId), GachaHistories: [.. draw]));
        }

        foreach (var card in PlayerDatas.List<PlayerGachaStampEntity>().FindAll(row => row.OwedPriceId > 0))
        {
            // A machine that has gone since had the same card as the one in its place.
            var term = terms.FindById(card.GachaTermId)
                ?? new() { id = card.GachaTermId, GachaStampId = terms.Select(row => row.GachaStampId).DefaultIfEmpty().Max() };
            SettleStamp(card, prices.Get(card.OwedPriceId), term);
        }
    }

    internal static GachaResultData PrizeOf(PlayerGachaHistoryEntity row) => new(null, row.ItemType, row.ItemParam);

    /// <summary>Records a draw that may be redrawn or goes on, without granting it.</summary>
    internal static void Hold(List<PlayerGachaHistoryEntity> rows)
    {
        rows.ForEach(row => row.IsHeld = true);
        AddHistories(rows);
        RewardService.SaveData();
    }

    /// <summary>Gives up the prizes of the last draw, if they were only held.</summary>
    internal static void DiscardHeldPrizes()
    {
        foreach (var row in LastDrawedGachaParameters.GachaHistories?.FindAll(row => row.IsHeld) ?? [])
            (row.IsHeld, row.IsHidden) = (false, true);
    }

    private static void SettleStamp(PlayerGachaStampEntity card, GachaPriceEntity price, GachaTermEntity term)
    {
        card.OwedPriceId = 0;
        if (GetNextStamp(price, term) is { } stamp)
        {
            var (_, type, value) = DrawStampReward(stamp);
            StampCard(price, term);
            PlayerDatas.ApplyReward((int)type, value);
        }

        RewardService.SaveData();
    }
}
