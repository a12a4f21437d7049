namespace Torvane0.Database.Service;

/// <summary>Whether an interstitial is due. The home screen treats anything above <see cref="Normal"/> as due.</summary>
public enum StateReadyToShowInterstitial
{
    Normal,
    Ready,
    Preparing,
    Showing,
}
