namespace Torvane0.Database;

/// <summary>A banner of the home screen and the gacha page that it opens.</summary>
public readonly record struct HomeBannerData(
    GachaTermEntity GachaTerm,
    int GachaPageIndex,
    bool CanShowBadge,
    int SortOrder,
    string TexturePath);
