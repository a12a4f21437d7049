/*
 * Keeps two kinds of counter. Limited draws are counted for each pair of price and term, and that
 * count returns to 0 only when one of the reset methods is called, so reset before asking what
 * remains. Free coin draws have their own row, which is brought up to date whenever it is read
 * through GetDrawCountDrawFreeCoin.
 */
namespace Torvane0.Database.Service;

// Draw limits and free draws. Those that are daily turn at 15:00.
partial class GachaService
{
    private const int FreeCoinPriceId = 2;

    public static bool IsRemainCountNotZero(GachaPriceEntity gachaPrice, int gachaTermId) => gachaPrice.GetDrawRemainCount(gachaTermId) > 0;

    public static void IncrementDrawCount(GachaPriceEntity gachaPrice, int gachaTermId)
    {
        // The first draw of a pair has no row yet, so a new one goes from 0 to 1.
        var row = FindDrawCount(gachaPrice.id, gachaTermId) ?? new() { GachaPriceId = gachaPrice.id, GachaTermId = gachaTermId };
        row.ExecutedCount++;
        row.LastDrawDay = MWUtil.Time.GetNowDay();
        PlayerDatas.AddIfEnable(row);
    }

    public static void ResetDrawLimit(int gachaTermId, int waitDays) => ResetDrawLimits([gachaTermId], waitDays);

    /// <summary>Restores the used-up limits whose last draw lies more than so many days back. Nothing is saved.</summary>
    public static void ResetDrawLimits(IReadOnlyCollection<int> gachaTermIds, int waitDays)
    {
        foreach (var row in PlayerDatas.List<PlayerLimitedGachaCountEntity>().Where(row => gachaTermIds.Contains(row.GachaTermId)))
        {
            var limit = MasterDatas.List<GachaPriceEntity>().Get(row.GachaPriceId).LimitCount;
            // Only a used-up limit is restored: with a limit of 3, a count of 2 stays. With
            // waitDays 1 and a last draw on day 100, day 101 is too early (1 > 1 fails) and day
            // 102 restores it. Prices without a limit are passed over.
            if (limit > 0 && row.ExecutedCount >= limit && MWUtil.Time.GetNowDay() - row.LastDrawDay > waitDays)
                row.ExecutedCount = 0;
        }
    }

    public static void ResetGatherVideoGachaDrawCountIfEnable(GachaPriceEntity gachaPrice, int gachaTermId)
    {
        if (gachaPrice.ConsumeType() != GachaConsumeType.GatherVideo || GatherEntityExtension.Current is not { } gather)
            return;

        var shownAt = PlayerDatas.List<PlayerGatherEntity>().Get(gather.id).LastGachaVideoShownAt;
        // A time below 1 means that no video is on record, which clears the count just as one from
        // before the last turn does.
        if (shownAt < 1 || !MWUtil.Time.IsToday15H(shownAt))
            ClearDrawCount(gachaPrice.id, gachaTermId);
    }

    /// <summary>A paid price of the same term keeps its count, or it would have no limit until the next free draw.</summary>
    public static void ResetMultiVideoGachaDrawCountIfEnable(GachaPriceEntity gachaPrice, int gachaTermID)
    {
        var drawnAt = PlayerDatas.List<PlayerMultiVideoGachaEntity>().Get(gachaTermID).LastDrawnAt;
        // Here a time of 0 leaves the count alone, unlike the gather video above.
        if (gachaPrice._CostValue == 0 && drawnAt > 0 && !MWUtil.Time.IsToday15H(drawnAt))
            ClearDrawCount(gachaPrice.id, gachaTermID);
    }

    /// <summary>The free draws made today and allowed a day. The unlock row lists the terms and then that allowance.</summary>
    public static (int Drawn, int Allowed) GetDrawCountDrawFreeCoin(GachaTermEntity gachaTerm, int gachaPriceId)
    {
        // The last number is the allowance: 5, 7, 3 means three free draws a day on terms 5 and 7.
        // A missing unlock row, an empty list or another term gives (0, 0).
        if (gachaPriceId != FreeCoinPriceId
            || MasterDatas.GetUnlock("free_coin_gacha")?.Param.IntArray() is not [.. var termIds, var allowed]
            || !termIds.Contains(gachaTerm.id))
            return (0, 0);

        var row = PlayerDatas.List<PlayerFreeGachaEntity>().Get(gachaTerm.id, gachaPriceId);
        // Zeroed on the row and not just in the answer, since CountFreeDraw adds one without
        // looking at the day.
        if (!MWUtil.Time.IsToday15H(row.LastDrawnAt))
            row.DrawCount = 0;
        return (row.DrawCount, allowed);
    }

    public static bool CanDrawFreeCoin(GachaTermEntity gachaTerm, int gachaPriceId)
    {
        // Without an allowance this compares 0 < 0, so such a price is refused with no check of
        // its own.
        var (drawn, allowed) = GetDrawCountDrawFreeCoin(gachaTerm, gachaPriceId);
        return drawn < allowed;
    }

    /// <summary>
    /// Null until a draw of this pair has been counted.
    /// </summary>
    internal static PlayerLimitedGachaCountEntity? FindDrawCount(int priceId, int termId) =>
        PlayerDatas.List<PlayerLimitedGachaCountEntity>().Find(row => row.GachaPriceId == priceId && row.GachaTermId == termId);

    private static void ClearDrawCount(int priceId, int termId)
    {
        // A missing row or a count of 0 needs no change, which spares a save on each repeated
        // call.
        if (FindDrawCount(priceId, termId) is not { ExecutedCount: > 0 } row)
            return;

        row.ExecutedCount = 0;
        PlayerDatas.SaveAsync<PlayerLimitedGachaCountEntity>().Forget();
    }
}
