namespace Torvane0.Database.Service;

/// <summary>The large rectangular advert.</summary>
public sealed class MaxRectangle(string adUnitId, AdPosition position) : OverlayAd(AdFormat.Rectangle, adUnitId, position);
