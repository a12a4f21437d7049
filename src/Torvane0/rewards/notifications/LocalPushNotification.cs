namespace Torvane0.Core;

/// <summary>Notifications that the device raises by itself.</summary>
public static partial class LocalPushNotification
{
    public static void Init()
    {
        // TODO(rewards): register the notification channel
    }
}
