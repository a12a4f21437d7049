/*
 * Carries a draw from its price and term to prizes, history rows and payment. ExecuteGachaAsync
 * picks the prize groups and hands over to ExecuteGachaWithParamsAsync, which draws, builds the
 * rows, awaits ConsumeAsync and then grants or holds the prizes. The state between draws lives in
 * GachaService: GachaResults has the latest prizes, and LastDrawedGachaParameters lets the next
 * draw continue a run or give up held prizes. That order matters, since the last parameters must
 * still describe the previous draw until the new one is settled.
 */
namespace Torvane0.Database;

// The draw engine: prizes first, then the payment, and only then anything that lasts.
partial class GachaPriceEntityExtension
{
    public static Task<GachaResultType> ExecuteGachaAsync(
        this GachaPriceEntity gachaPrice,
        GachaTermEntity gachaTerm,
        SeededRandom? random = null,
        bool isFreeCoin = false,
        CancellationToken cancellationToken = default)
    {
        var groupIds = GachaService.GetGachaGroupIds(gachaPrice, gachaTerm);
        return gachaPrice.ExecuteGachaWithParamsAsync(
            gachaTerm, groupIds, isFreeCoin, random, AdditionalVideoGachaType.NotVideo, cancellationToken);
    }

    /// <summary>Draws, pays and grants. The prizes are left in <see cref="GachaService.GachaResults"/>.</summary>
    public static async Task<GachaResultType> ExecuteGachaWithParamsAsync(
        this GachaPriceEntity gachaPrice,
        GachaTermEntity gachaTerm,
        int[] gachaGroupIds,
        bool isFreeCoin = false,
        SeededRandom? random = null,
        AdditionalVideoGachaType lastDrawedGachaType = AdditionalVideoGachaType.NotVideo,
        CancellationToken cancellationToken = default)
    {
        // Cancelling works here and while a video is awaited. Nothing is awaited after the payment
        // returns, so a paid draw goes on to its prizes.
        cancellationToken.ThrowIfCancellationRequested();
        if (gachaGroupIds.Length == 0)
            return GachaResultType.GachaIdZero;

        // Must come before the payment: a medal draw is sized by the tokens owned, and paying
        // first would change that number. The list is replaced even when the payment is then
        // refused, so callers must check the result before showing it.
        GachaService.GachaResults = gachaPrice.GetGachaResults(gachaTerm, gachaGroupIds, random);
        var newRows = gachaPrice.GenerateGachaHistories(gachaTerm.id, lastDrawedGachaType, GachaService.GachaResults, random);
        var isRun = gachaPrice.GetGachaPriceType() == GachaPriceType.Infinite;
        // A run goes on filling the list of the previous pull, while any other draw starts an
        // empty one. drawParams refers to this same list, so rows added later are seen through it
        // too.
        var histories = (isRun ? GachaService.LastDrawedGachaParameters.GachaHistories : null) ?? [];
        var drawParams = new GachaDrawParameters(gachaPrice, gachaGroupIds, gachaTerm, isFreeCoin, histories);

        var payment = await ConsumeAsync(drawParams, random, cancellationToken);
        if (!payment.IsSuccess())
            return payment;

        // Added only after the payment, so a refused pull leaves no rows in the list of the run.
        histories.AddRange(newRows);
        // Reads LastDrawedGachaParameters, which is still the previous draw here; it would miss
        // that draw's held rows after the assignment below.
        if (gachaPrice.ConsumeType() == GachaConsumeType.AdditionalVideo)
            GachaService.DiscardHeldPrizes();
        if (!IsDelayApply(drawParams))
            GachaService.ApplyRewardsAndHistories(drawParams, random);
        if (gachaPrice.CanRedraw())
            GachaService.Hold(histories);
        GachaService.LastDrawedGachaParameters = drawParams;
        return GachaResultType.Ok;
    }

    /// <summary>The prizes of one draw, the guaranteed ones first.</summary>
    public static List<GachaResultData> GetGachaResults(
        this GachaPriceEntity gachaPrice, GachaTermEntity gachaTerm, int[] gachaGroupIds, SeededRandom? random = null)
    {
        if (gachaPrice.GetGachaPriceType() == GachaPriceType.GatherGacha)
        {
            // The count is the smallest of three limits. With 10 prizes in the price, 7 left in
            // the box and 27 tokens at 5 each, it is 5.
            var count = gachaPrice.DrawCountWithTokenCount(OwnedGatherTokens(), random);
            return [.. GatherService.GetDrawnGachaDetails(count, random).Select(prize => prize.Resolve(random))];
        }

        var tableId = gachaTerm.AppearTableId(gachaPrice.ConsumeType());
        // A negative guarantee counts as none. With 10 prizes and a guarantee of 1, one prize
        // comes from the guaranteed lot and 9 from the normal one.
        var guaranteed = Math.Max(gachaPrice.GuaranteeCount, 0);
        return
        [
            .. GachaService.GetGachaResultDatasFromLot(gachaGroupIds, guaranteed, isGuarantee: true, tableId, random),
            .. GachaService.GetGachaResultDatasFromLot(
                gachaGroupIds, gachaPrice.GetItemCount(gachaTerm, random) - guaranteed, isGuarantee: false, tableId, random),
        ];
    }

    /// <summary>One row for each prize, not yet appended. The blank ends the rows of an all-you-can-draw run.</summary>
    public static List<PlayerGachaHistoryEntity> GenerateGachaHistories(
        this GachaPriceEntity gachaPrice,
        int gachaTermId,
        AdditionalVideoGachaType additionalVideoGachaType,
        IReadOnlyCollection<GachaResultData> results,
        SeededRandom? random = null)
    {
        // A medal draw is as long as the medals and the box allowed, which the price does not know.
        var continueCount = gachaPrice.GetGachaPriceType() == GachaPriceType.GatherGacha
            ? results.Count
            : gachaPrice.GetItemCount(MasterDatas.List<GachaTermEntity>().Get(gachaTermId), random);
        // Read once, so that the rows of one draw share their time. SettleInterruptedDraws groups
        // held rows by it to find which belong together.
        var time = MWUtil.Time.GetNow();
        List<PlayerGachaHistoryEntity> rows = [];
        foreach (var prize in results)
        {
            rows.Add(new()
            {
                ContinueCount = continueCount,
                GachaPriceId = gachaPrice.id,
                Time = time,
                ConsumeType = gachaPrice.ConsumeType(),
                ItemParam = prize.ItemParam,
                ItemType = prize.ItemType,
                GachaTermId = gachaTermId,
                AdditionalVideoGachaType = additionalVideoGachaType,
            });
            // Tested after the row is added, so the blank itself is recorded and the prizes behind
            // it get no row.
            if (GachaService.EndsRun(prize))
                break;
        }

        return rows;
    }

    /// <summary>Whether the prizes wait for the player to keep or confirm them.</summary>
    public static bool IsDelayApply(GachaDrawParameters gachaParams) =>
        gachaParams.GachaPrice.CanRedraw() || gachaParams.GachaTerm?.RuleType() == GachaRuleType.Infinite;

    /// <summary>
    /// Without a price, the row with id 1 is used.
    /// </summary>
    public static AdditionalVideoGachaParamEntity GetAdditionalVideoGachaParam(this GachaPriceEntity? gachaPrice) =>
        MasterDatas.List<AdditionalVideoGachaParamEntity>().Get(gachaPrice?.AdditionalVideoGachaParamId ?? 1);

    private static bool CanRedraw(this GachaPriceEntity? gachaPrice) =>
        gachaPrice.GetAdditionalVideoGachaParam().GachaType() == AdditionalVideoGachaType.Redraw;
}
