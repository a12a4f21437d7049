/*
 * Base for the reward tests: it swaps the device's advert and analytics services for its own and
 * puts the earlier ones back on disposal, because Device is shared between tests.
 */
namespace Torvane0.Tests;

/// <summary>A game with the shipped rows, the house adverts and a record of its analytics events.</summary>
public abstract class RewardFlowTest : UiGameTest, IAnalytics
{
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the services as they were
    /// before the swap.
    /// </summary>
    private readonly (IAdverts, IAnalytics) _before = (Device.Adverts, Device.Analytics);

    protected RewardFlowTest()
    {
        UseShippedMasters();
        (Device.Adverts, Device.Analytics) = (new InstantAdverts(HouseAdvert.PresentAsync), this);
        RewardThumbnailEventInitializer.Init();
    }

    protected List<string> Events { get; } = [];

    public override void Dispose()
    {
        (Device.Adverts, Device.Analytics) = _before;
        base.Dispose();
    }

    void IAnalytics.LogEvent(string name, params (string Name, object Value)[] parameters) => Events.Add(name);
    void IAnalytics.LogDesignEvent(string name, float value) { }
    void IAnalytics.SetUserId(string userId) { }
    void IAnalytics.StartDesignEvents() { }
    void IAnalytics.SetDimension(int index, string value) { }

    protected static void StartAdverts()
    {
        AdService.Init();
        Run(Wait.Until(AdService.IsExistsRewardedStock));
    }

    protected static void TapAndSettle(string text)
    {
        // The first settle lets the text appear before it is tapped, the second lets the tap take
        // effect.
        Settle();
        Tap(text);
        Settle();
    }
}
