namespace Torvane0.Database;

/// <summary>The home banner of the blue-ball gacha.</summary>
public static class BlueBallGachaTermEntityExtension
{
    public static string HomeBannerPath(this BlueBallGachaTermEntity term) =>
        $"{ResourcesData.BannerPath}AodamaBanner{term.HomeBannerId:0000}";

    /// <summary>The banner opens the page after the last regular gacha.</summary>
    public static HomeBannerData ToHomeBannerData(this BlueBallGachaTermEntity term) => new(
        GachaTerm: new GachaTermEntity(),
        GachaPageIndex: GachaService.GetCurrentGachaTerms().Count,
        CanShowBadge: BlueBallService.IsLvMax,
        SortOrder: -1,
        TexturePath: term.HomeBannerPath());
}
