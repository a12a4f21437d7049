namespace Torvane0.Core;

/// <summary>Notifications that the device raises by itself.</summary>
public static partial class LocalPushNotification
{
    public static void Init()
    {
        // TODO(rewards): register the notification channel
    }

    public static void AllClear()
    {
        // TODO(rewards): cancel the scheduled notifications and remove the shown ones
    }
}
