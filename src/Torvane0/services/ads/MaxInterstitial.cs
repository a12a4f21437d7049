namespace Torvane0.Database.Service;

/// <summary>The full-screen advert that pays nothing.</summary>
public sealed class MaxInterstitial(string adUnitId) : FullScreenAd(AdFormat.Interstitial, adUnitId);
