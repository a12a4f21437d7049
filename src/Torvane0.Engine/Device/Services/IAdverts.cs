/*
 * The contract between the game and an advert network: Create yields one unit per slot, whose own
 * events tell its progress, while start-up and revenue are reported here for the whole network.
 */
namespace Torvane0.Engine;

/// <summary>The advert network. Its events are raised on the main thread.</summary>
public interface IAdverts
{
    event Action? Initialized;

    event Action<AdImpression>? RevenuePaid;

    void SetUserId(string userId);

    void Initialize();

    IAdUnit Create(AdFormat format, string unitId, AdPosition position = AdPosition.Center);
}

public enum AdFormat
{
    Interstitial,
    Rewarded,
    Banner,
    Rectangle,
}

public enum AdPosition
{
    Center,
    TopCenter,
    BottomCenter,
}

public sealed record AdImpression(string UnitId, AdFormat Format, string NetworkName, double Revenue);
