/*
 * Turns the running gacha terms into banner data for one strip. Home takes the terms that carry a
 * banner id and adds the blue-ball term, while the other strips take the ids that master data
 * names for them. The list comes back unsorted; HomeBanners orders it by SortOrder.
 */
namespace Torvane0.Outgame;

/// <summary>Where a banner strip stands, which decides the gachas on it.</summary>
public enum HomeBannersType
{
    Home = 0,
    GatherPortal = 1,
    Scratch = 2,
}

/// <summary>Picks the banners of a strip from the running gachas.</summary>
public static class HomeBannerTypeExtensions
{
    public static List<HomeBannerData> GetHomeBannerDatas(this HomeBannersType type)
    {
        var terms = GachaService.GetCurrentGachaTerms();
        // Intersecting with the running terms drops a named id whose gacha is not running.
        if (type != HomeBannersType.Home)
            return terms.IntersectBy(NamedTermIds(type), term => term.id).ToHomeBannerDatas();

        var banners = terms.Where(term => term.HomeBannerId > 0).ToHomeBannerDatas();
        // The pattern also rejects a null term, so no blue-ball banner is added between terms.
        if (BlueBallService.GetCurrentTerm() is { HomeBannerId: > 0 } blueBall)
            banners.Add(blueBall.ToHomeBannerData());
        return banners;
    }

    public static List<HomeBannerData> ToHomeBannerDatas(this IEnumerable<GachaTermEntity> terms) =>
    [
        .. terms.Select(term => new HomeBannerData(
            term, term.PageIndex(), term.GetBadgeType() != GlobalBadgeType.None, term.PriorityOrder, term.HomeBannerPath())),
    ];

    /// <summary>
    /// GatherPortal without a current gather falls through to the empty list, which leaves the
    /// strip without banners.
    /// </summary>
    private static IEnumerable<int> NamedTermIds(HomeBannersType type) => type switch
    {
        HomeBannersType.Scratch => GachaService.GroupIds(MasterDatas.FirstUnlocked<ScratchTermEntity>()?.gacha_term_ids),
        HomeBannersType.GatherPortal when GatherEntityExtension.Current is { } gather => MasterDatas.List<GatherLimitedTimeParamEntity>()
            .Where(row => row.gather_id == gather.id && row.ParamType() == GatherLimitedTimeParamType.Gacha && MasterDatas.IsUnlock(row))
            .Select(row => row.param_value),
        _ => [],
    };
}
