/*
 * Runs a draw from a price row to its result code. The machine, video and tower draws look up a
 * price and term, then hand over to the price's own execute methods. The blue-ball draw has its
 * whole sequence here: clear the old prizes, check the price, draw the guaranteed and normal
 * prizes, pay, grant, record and save. That order matters, because the groups depend on the balls
 * that the payment takes.
 */
namespace Torvane0.Database.Service;

// The draws that the screens start. Each leaves its prizes in GachaResults.
partial class GachaService
{
    /// <summary>
    /// An unknown price id gives InvalidGachaPriceId before the term is looked up.
    /// </summary>
    public static async Task<GachaResultType> ExecuteGachaAsync(
        int priceId, int termId, SeededRandom? random = null, CancellationToken cancellationToken = default) =>
        MasterDatas.List<GachaPriceEntity>().FindById(priceId) is { } price
            ? await price.ExecuteGachaAsync(MasterDatas.List<GachaTermEntity>().Get(termId), random, isFreeCoin: false, cancellationToken)
            : GachaResultType.InvalidGachaPriceId;

    /// <summary>The extra draw that the result screen offers for a video, from the same machine and groups.</summary>
    public static async Task<GachaResultType> ExecuteAdditionalVideoGachaAsync(
        GachaDrawParameters drawParams, CancellationToken cancellationToken = default)
    {
        // The first draw's price only points to the extra draw's price. The video type below is
        // read from that second price.
        var price = MasterDatas.List<GachaPriceEntity>().Get(drawParams.GachaPrice.GetAdditionalVideoGachaParam().gacha_price_id);
        var term = drawParams.GachaTerm ?? new();
        var videoType = price.GetAdditionalVideoGachaParam().GachaType();
        var result = await price.ExecuteGachaWithParamsAsync(
            term, drawParams.GachaGroupIds ?? [], drawParams.IsFreeCoin, random: null, videoType, cancellationToken);
        if (term.RuleType() == GachaRuleType.AttackNormal)
            AnaLogType.EVW_AttackGacha_PlusOne.LogEvent();

        if (CommonLoading.I is { } loading)
            await loading.HideAsync(cancellationToken);
        // The draw has already run here, so a late cancellation gives the caller an exception in
        // place of the result.
        cancellationToken.ThrowIfCancellationRequested();
        return result;
    }

    public static Task<GachaResultType> ExecuteTowerDailyPieceGacha(TowerDailyEntity towerDaily) =>
        ExecuteTowerDailyGacha(towerDaily, GachaConsumeType.TowerDailyPiece);

    public static Task<GachaResultType> ExecuteTowerDailyVideoGacha(TowerDailyEntity towerDaily) =>
        ExecuteTowerDailyGacha(towerDaily, GachaConsumeType.TowerDailyVideo);

    public static bool CanDrawBallGacha() => BlueBallService.GetCurrentLv(BlueBallService.BallCount) > 0;

    /// <summary>Spends every blue ball on the groups of the level they reach. Guaranteed prizes come on top of the draw count.</summary>
    public static GachaResultType DrawBlueBallGacha(SeededRandom? random = null)
    {
        // Cleared before the checks, so that a refused draw does not leave the previous prizes on
        // show.
        GachaResults.Clear();
        if (MasterDatas.List<GachaPriceEntity>().FindById(BlueBallService.GetGachaPriceId()) is not { } price)
            return GachaResultType.InvalidGachaPriceId;

        // Blue balls belong to no machine, so the limit and the history both use term 0.
        var check = CanConsume(price, isFreeCoin: false, gachaTermId: 0, random);
        if (!check.IsSuccess())
            return check;

        // Read before the payment: with the balls spent the level would be 0, which has no groups.
        var groupIds = BlueBallService.GetGachaGroupIds();
        // Set before the lots, which read the run length from it.
        LastDrawedGachaParameters = new(price, GachaGroupIds: null, new GachaTermEntity());
        // With a GuaranteeCount of 1 and a draw count of 10 the player gets 11 prizes. Either lot
        // can fail, and as nothing is paid yet the balls are kept.
        if (!TryAddResults(groupIds, price.GuaranteeCount, isGuarantee: true, random))
            return GachaResultType.NoBlueBallPickupDetail;
        if (!TryAddResults(groupIds, price.DrawCount(random), isGuarantee: false, random))
            return GachaResultType.NoBlueBallNormalDetail;

        // Paid first, so that balls among the prizes are not spent with the rest. A currency is taken at once.
        GachaPriceEntityExtension.ConsumeAsync(LastDrawedGachaParameters, random).Forget();
        GrantResults();
        AddHistories(price.GenerateGachaHistories(gachaTermId: 0, AdditionalVideoGachaType.NotVideo, GachaResults, random));
        RewardService.SaveData();
        AnalyticsService.SendGachaTotalCount(price.id);
        return GachaResultType.Ok;
    }

    /// <summary>
    /// False at the first draw that finds no row; prizes added before it stay in GachaResults. A
    /// count of 0 succeeds even without rows. The rows are not used up, so a prize can come twice.
    /// </summary>
    private static bool TryAddResults(int[] groupIds, int count, bool isGuarantee, SeededRandom? random)
    {
        var rows = GetPrizeRows(groupIds, isGuarantee);
        for (var i = 0; i < count; i++)
        {
            var prize = LotGachaResult(rows, isGuarantee, random, DebugService.Gacha.IsRateUpSsr);
            if (prize.GachaDetail is null)
                return false;
            GachaResults.Add(prize.Resolve(random));
        }

        return true;
    }

    private static async Task<GachaResultType> ExecuteTowerDailyGacha(TowerDailyEntity towerDaily, GachaConsumeType consumeType)
    {
        // The first price row of the consume type is used, so its position in the master decides
        // if there are several.
        if (MasterDatas.List<GachaPriceEntity>().Find(row => row.ConsumeType() == consumeType) is not { } price)
            return GachaResultType.InvalidGachaPriceId;

        var kind = consumeType == GachaConsumeType.TowerDailyPiece ? TowerDailyGachaType.Piece : TowerDailyGachaType.Video;
        var term = new GachaTermEntity(kind.GachaTermId());
        // The groups come from the tower day passed in, whereas GetGachaGroupIds would take the
        // current one.
        return await price.ExecuteGachaWithParamsAsync(term, GroupIds(towerDaily.gacha_group_ids));
    }
}
