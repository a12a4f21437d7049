namespace Torvane0.Database.Service;

/// <summary>The strip advert at an edge of the screen.</summary>
public sealed class MaxBanner(string adUnitId, AdPosition position) : OverlayAd(AdFormat.Banner, adUnitId, position);
