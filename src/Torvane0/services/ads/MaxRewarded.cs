namespace Torvane0.Database.Service;

/// <summary>The full-screen advert that pays a reward.</summary>
public sealed class MaxRewarded(string adUnitId) : FullScreenAd(AdFormat.Rewarded, adUnitId);
