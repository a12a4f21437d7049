namespace Torvane0.Database;

/// <summary>A banner of the home screen and the gacha page that it opens.</summary>
public sealed record HomeBannerData(
    GachaTermEntity GachaTerm,
    int GachaPageIndex,
    bool CanShowBadge,
    int SortOrder,
    string TexturePath);
