/*
 * Draws prizes from the rows of the given groups, singly or as a series.
 * GetGachaResultDatasFromLot picks the method for a series: by weight, or by rolling a rarity
 * first and then choosing evenly within it. In all-you-can-draw mode the blank is kept out early,
 * forced at a set position and ends the run. That mode and the run length come from
 * GachaResultMode and LastDrawedGachaParameters, so both must be set before a lot.
 */
namespace Torvane0.Database.Service;

// Picking prizes: by the rows' weights, or by a table of rarity rates.
partial class GachaService
{
    /// <summary>An all-you-can-draw run is spared the blank for so many prizes.</summary>
    private const int SafeRunLength = 30;

    private const int CheatRarity = 3;
    /// <summary>
    /// Multiplies the weight of boosted rows: a weight of 2 counts as 6000 against the unchanged
    /// others.
    /// </summary>
    private const int CheatWeightRate = 3000;

    private static bool IsInfiniteNow => GachaResultMode == GachaResultMode.InfiniteNow;

    /// <summary>
    /// Prizes of the run before the present call. It does not grow while a series is drawn, so the
    /// series adds its own index.
    /// </summary>
    private static int RunLength => LastDrawedGachaParameters.GachaHistories?.Count ?? 0;

    private static int HazureSkinId => (int)MasterDatas.GetParam("hazure_skin_id", 0);

    /// <summary>A series of single draws. It is shorter than asked when a draw finds nothing or the blank ends a run.</summary>
    public static List<GachaResultData> GetGachaResultDatasFromLot(
        int[] gachaGroupIds, int totalCount, bool isGuarantee, int gachaAppearTableId, SeededRandom? random = null)
    {
        // With the fallback of 2024 this is 2022. The blank is then forced once 2023 prizes lie
        // before it, so it is the 2024th prize at the latest.
        var lastBeforeBlank = (int)MasterDatas.GetParam("infinite_gacha_hazure_index", 2024) - 2;
        var rows = GetPrizeRows(gachaGroupIds, isGuarantee);
        // A table id below 1 means that the rows' own weights decide.
        var rates = gachaAppearTableId < 1 ? null : MasterDatas.List<PetGachaAppearTableEntity>().Get(gachaAppearTableId);
        List<GachaResultData> prizes = [];
        for (var i = 0; i < totalCount; i++)
        {
            var drawn = rates is null
                ? LotGachaResult(rows, isGuarantee, random, DebugService.Gacha.IsRateUpSsr)
                : LotEntityByAppearRateTable(gachaGroupIds, isGuarantee, random, rates.GetRarityRandom(RollPercent(random), isGuarantee));
            var prize = IsInfiniteNow && i + RunLength > lastBeforeBlank ? GetBlank() : drawn.Resolve(random);
            // A draw that found no row is skipped and the series goes on, hence the shorter list.
            if (prize.GachaDetail?.id > 0)
                prizes.Add(prize);
            // Checked after adding, so that the blank itself is in the list as its last prize.
            if (EndsRun(prize))
                break;
        }

        return prizes;
    }

    /// <summary>One prize, with a chance of its weight over the sum of the weights.</summary>
    public static GachaResultData LotGachaResult(
        IReadOnlyList<GachaDetailEntity> targetGachaDetails, bool isGuarantee, SeededRandom? random = null, bool canRareAppearCheat = false)
    {
        // Read once, as they are the same for every row of the lot. Weights of 1, 3 and 6 give
        // chances of 10, 30 and 60 percent.
        var (isInfiniteNow, isInFirst30, hazureSkinId) = (IsInfiniteNow, RunLength < SafeRunLength, HazureSkinId);
        return targetGachaDetails
            .DrawByLot(row => GetLotWeight(row, isGuarantee, isInfiniteNow, isInFirst30, hazureSkinId, canRareAppearCheat), random)
            .ToGachaResultData();
    }

    /// <summary>One prize among the rows of a rarity, all equally likely.</summary>
    public static GachaResultData LotEntityByAppearRateTable(
        int[] gachaGroupIds, bool isGuarantee, SeededRandom? random, GachaRarityType rarity)
    {
        // The blank is left out under the same condition as in GetLotWeight; -1 is used when
        // nothing is to be excluded.
        var excluded = IsInfiniteNow && RunLength < SafeRunLength ? HazureSkinId : -1;
        return GetPrizeRows(gachaGroupIds, isGuarantee)
            .GetRandom(random, row => row.appear_rarity == (int)rarity && row.item_value != excluded)
            .ToGachaResultData();
    }

    /// <summary>
    /// A guaranteed draw sees only the rows marked for it, while a normal draw sees all rows of the
    /// groups, marked ones included.
    /// </summary>
    internal static List<GachaDetailEntity> GetPrizeRows(int[] groupIds, bool isGuarantee) =>
        MasterDatas.List<GachaDetailEntity>().FindAll(row => groupIds.Contains(row.group_id) && (row.is_guarantee || !isGuarantee));

    internal static bool EndsRun(GachaResultData prize) => IsInfiniteNow && prize.ItemParam == HazureSkinId;

    private static int GetLotWeight(
        GachaDetailEntity row, bool isGuarantee, bool isInfiniteNow, bool isInFirst30, int hazureSkinId, bool canRareAppearCheat)
    {
        // A weight of 0 takes the blank out of the lot, and its share goes to the other rows.
        if (isInfiniteNow && isInFirst30 && row.item_value == hazureSkinId)
            return 0;

        var isBoosted = canRareAppearCheat && SkinService.GetSkin(row.item_value).Rarity >= CheatRarity;
        return row.Percent(isGuarantee) * (isBoosted ? CheatWeightRate : 1);
    }

    /// <summary>
    /// On a scale of 0 to 100, so a seeded 0.25 becomes 25.
    /// </summary>
    private static double RollPercent(SeededRandom? random) => random is null ? Rng.Range(0f, 100f) : random.NextDouble() * 100;

    /// <summary>
    /// Searched in the whole master, so the blank need not be in the groups being drawn.
    /// </summary>
    private static GachaResultData GetBlank() =>
        MasterDatas.List<GachaDetailEntity>().Find(row => row.item_value == HazureSkinId).ToGachaResultData();
}
