namespace Torvane0.Common.Enum;

/// <summary>The banners of a team battle.</summary>
public enum ZurezovBannerType
{
    ZurezovBanner,
    ZurezovGachaBanner,
    ZurezovGachaHeader,
}
