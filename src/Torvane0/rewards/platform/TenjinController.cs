/*
 * Connects attribution and subscribes to ad impressions in production, and does both again each
 * time OnApplicationPause reports that the application is back in front.
 */
namespace Torvane0.Core;

/// <summary>Connects install attribution in production builds.</summary>
public static class TenjinController
{
    public static void ConnectTenjin()
    {
        if (!ApplicationExtension.IsPrd)
            return;
        Device.Attribution.Connect(ServerSettings.Current.AttributionKey);
        Device.Attribution.SubscribeToAdImpressions();
    }

    public static void OnApplicationPause(bool isBackground)
    {
        if (!isBackground)
            ConnectTenjin();
    }
}
