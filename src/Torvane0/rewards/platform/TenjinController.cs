namespace Torvane0.Core;

/// <summary>Connects install attribution in production builds.</summary>
public static class TenjinController
{
    public static void ConnectTenjin()
    {
        // TODO(rewards): connect Device.Attribution and subscribe it to advert impressions
    }

    public static void OnApplicationPause(bool isBackground)
    {
        if (!isBackground)
        {
            ConnectTenjin();
        }
    }
}
