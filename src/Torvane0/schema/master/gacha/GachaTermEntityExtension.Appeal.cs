/*
 * Works out how a gacha machine is advertised: its footer badge, featured skins, banner image
 * paths and news texts. The blue-ball page, which has no table row, is answered before any rule
 * type is looked at; for other machines the rule type picks the badge, the image prefix and the
 * source of the skins. A medal machine takes its skin from the player's current box in the running
 * event, not from the term's own groups.
 */
namespace Torvane0.Database;

// How a machine advertises itself: badge, prizes, banners and news.
public static partial class GachaTermEntityExtension
{
    private const int MaxAdvertisedPrizes = 5;
    private const int MaxButtonTitleLength = 6;
    private const int MaxNewsTitleLength = 7;

    private static readonly int[] BlueBallSkinIds = [133, 248, 531];

    public static GlobalBadgeType GetBadgeType(this GachaTermEntity gachaTerm)
    {
        if (gachaTerm.IsAodama())
            return BlueBallService.IsLvMax ? GlobalBadgeType.Default : GlobalBadgeType.None;

        // An arm whose condition fails falls through to None, so an Infinite machine with its free
        // play used and no affordable draw gets no badge. HighLow has no condition and keeps its
        // badge even after the day's play.
        return gachaTerm.RuleType() switch
        {
            GachaRuleType.Infinite when gachaTerm.CanPlayFree() || gachaTerm.CanDraw() => GlobalBadgeType.Infinite,
            GachaRuleType.Medal when gachaTerm.CanDraw() || GatherService.CanResetGacha(new(0)) => GlobalBadgeType.Default,
            GachaRuleType.RendaLimited or GachaRuleType.RendaAlways when gachaTerm.CanPlayFree() || gachaTerm.CanDraw() =>
                GlobalBadgeType.Renda,
            GachaRuleType.HighLow => GlobalBadgeType.HighLow,
            _ => GlobalBadgeType.None,
        };
    }

    public static int[] GetPickUpSkinIds(this GachaTermEntity gachaTerm)
    {
        // The spread builds a new array, so a caller that changes the result can't alter the
        // shared list.
        if (gachaTerm.IsAodama())
            return [.. BlueBallSkinIds];
        if (gachaTerm.RuleType() == GachaRuleType.Medal)
            return MedalBoxSkinIds();

        // Sorting comes before the cut, so with eight pick-up prizes the five with the highest
        // sort value remain.
        var groupIds = gachaTerm.PurchaseGachaGroupIds.IntArray();
        return MasterDatas.List<GachaDetailEntity>()
            .Where(prize => prize.IsPickup() && groupIds.Contains(prize.group_id))
            .OrderByDescending(prize => prize.SortOrderValue())
            .Take(MaxAdvertisedPrizes)
            .Select(prize => prize.item_value)
            .ToArray();
    }

    /// <summary>
    /// The id is padded to four digits: an Infinite machine with banner 12 ends in
    /// "GachaHikihoudaiHeader0012".
    /// </summary>
    public static string GachaTopBannerPath(this GachaTermEntity gachaTerm) =>
        $"{ResourcesData.BannerPath}{ImagePrefix(gachaTerm)}Header{gachaTerm.GachaTopBannerId:0000}";

    public static string HomeBannerPath(this GachaTermEntity gachaTerm) =>
        $"{ResourcesData.BannerPath}{ImagePrefix(gachaTerm)}Banner{gachaTerm.HomeBannerId:0000}";

    public static string GetNewsButtonTitle(this GachaTermEntity gachaTerm) =>
        gachaTerm.Title.Length > MaxButtonTitleLength ? "ガチャへ" : $"「{gachaTerm.Title}」へ";

    /// <summary>The news headline; with <paramref name="canOmit"/> a long machine name is left out.</summary>
    public static string NewsTitle(this GachaTermEntity gachaTerm, bool canOmit = false)
    {
        if (gachaTerm.IsAodama())
            return "青玉ガチャ開催！";

        var prefix = gachaTerm.IsReopen ? "復刻" : "新";
        // With canOmit, a title of 8 characters gives only "新ガチャ開催！", while one of 7 is still
        // named.
        return prefix + (canOmit && gachaTerm.Title.Length > MaxNewsTitleLength ? "ガチャ開催！" : $"ガチャ「{gachaTerm.Title}」開催！");
    }

    private static string ImagePrefix(GachaTermEntity gachaTerm) => gachaTerm.RuleType() switch
    {
        GachaRuleType.AttackNormal => "AttackGacha",
        GachaRuleType.Infinite => "GachaHikihoudai",
        GachaRuleType.RendaLimited or GachaRuleType.RendaAlways => "GachaRenda",
        _ => "Gacha",
    };

    /// <summary>The headline skin of the box that the player is on, if it has one.</summary>
    private static int[] MedalBoxSkinIds()
    {
        if (GatherEntityExtension.Current is not { } gather)
            return [];

        // Section headers carry no prize, so only rare cells are searched; the first skin in table
        // order wins, and item_params "133,1" would give skin 133.
        var headline = MasterDatas.List<GatherGachaEntity>()
            .FindAll(box => box.loop_id == gather.is_potal)
            .CalcDatas(gather, PlayerDatas.List<PlayerGatherEntity>().Get(gather.id))
            .Where(cell => cell.CellType == GatherGachaCellType.RareCell)
            .Select(cell => cell.GachaDetail)
            .FirstOrDefault(prize => prize?.item_type == (int)RewardType.Skin);
        return headline is null ? [] : [headline.item_params.IntArray()[0]];
    }
}
