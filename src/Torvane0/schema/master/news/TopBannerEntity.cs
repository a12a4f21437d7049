namespace Torvane0.Database;

/// <summary>A banner on the title screen.</summary>
[Table("top_banner")]
public sealed class TopBannerEntity : CommonUnlockEntity
{
    /// <summary>Banner image address on iOS.</summary>
    [Column("url_ios")] public string UrlIos { get; init; } = "";

    /// <summary>Banner image address on Android.</summary>
    [Column("url_android")] public string UrlAndroid { get; init; } = "";

    [Column("lot")] public int Lot { get; init; }

    public string Url => UrlAndroid;
}
