/*
 * Keeps the state of one run in static members, so a new run overwrites the last. Init must come
 * before coins are counted, and TotalCoin then joins the separate coin counts into the payout. For
 * the course map, GenerateDatas picks the mode's group ids, SelectMaps finds their maps, and
 * ToRunMapRowDatas lays them out, calling back to GroupOf for each. CanShowBadge builds that same
 * layout just to look for a badge.
 */
namespace Torvane0.Database.Service;

/// <summary>The running game: its course map, and the coins of the run being played.</summary>
public static class RunGameService
{
    private static bool _isNow;

    public static int Coin { get; set; }
    public static int MaxCoin { get; set; }
    public static int SkinBonusCoin { get; set; }
    public static int CompleteBonusCoin { get; set; }
    public static int VideoBonusRate { get; set; }
    public static RunMapData MapData { get; set; }

    /// <summary>Stays set after a run, until the run menu has reopened.</summary>
    public static bool IsNow
    {
        // Setting false has no visible effect while the Run scene is current, because the scene
        // check alone keeps this true.
        get => _isNow || SceneType.Run.IsNow();
        set => _isNow = value;
    }

    public static void Init()
    {
        Coin = MaxCoin = SkinBonusCoin = CompleteBonusCoin = 0;
        VideoBonusRate = 1;
        _isNow = true;
        AdService.ShowHeaderBanner();
        AdService.HideFooterBanner();
    }

    /// <summary>
    /// With 100 coins, bonuses of 20 and 30 and a rate of 2, this gives 300. A rate of 0, as before
    /// the first Init, counts as 1.
    /// </summary>
    public static int TotalCoin() => (Coin + SkinBonusCoin + CompleteBonusCoin) * Math.Max(VideoBonusRate, 1);

    /// <summary>
    /// The map's own bonus wins if positive, then its group's; no map or no group gives 0.
    /// </summary>
    public static int GetCompleteBonus(RunMapEntity? map) =>
        map == null ? 0 : map.complete_bonus > 0 ? map.complete_bonus : GroupOf(map)?.complete_bonus ?? 0;

    public static RunMapRowData[] GenerateDatas(RunEntity run, RunSelectMode mode)
    {
        var groupIds = mode == RunSelectMode.Hard ? run.hard_map_group_ids : run.normal_map_group_ids;
        return [.. SelectMaps(groupIds.IntArray()).ToRunMapRowDatas(run, mode)];
    }

    /// <summary>
    /// Maps come in master list order, not in the order of groupIds, and stage numbers follow from
    /// it.
    /// </summary>
    public static List<RunMapEntity> SelectMaps(int[] groupIds) =>
        MasterDatas.List<RunMapEntity>().FindAll(map => groupIds.Contains(map.group_id));

    public static bool CanShowBadge(RunEntity run, RunSelectMode mode) =>
        (mode != RunSelectMode.Hard || MWUtil.Time.HasPassed(run.start_date_hard))
        && GenerateDatas(run, mode).SelectMany(row => row.Datas).Any(stage => stage.HasBadged);

    internal static RunMapGroupEntity? GroupOf(RunMapEntity map) => MasterDatas.List<RunMapGroupEntity>().FindById(map.group_id);
}
