/*
 * Wraps the device's notification calls for one default channel. Init registers the channel that
 * AddSchedule posts to, so it has to run before anything is scheduled.
 */
namespace Torvane0.Core;

/// <summary>Notifications that the device raises by itself.</summary>
public static class LocalPushNotification
{
    public const string ChannelId = "torvane0";

    private const int HighImportance = 4;

    public static void Init() => RegisterChannel(ChannelId, ServerSettings.Current.ProductTitle, ChannelId);

    public static void RegisterChannel(string channelId, string title, string description) =>
        Device.Notifications.RegisterChannel(channelId, title, description, HighImportance);

    /// <summary>
    /// Removes both the pending notifications and those already on display, so a caller that
    /// schedules again starts from an empty list.
    /// </summary>
    public static void AllClear()
    {
        Device.Notifications.CancelScheduled();
        Device.Notifications.RemoveShown();
    }

    /// <summary>
    /// The delay is in seconds from the moment of the call: 3600 raises the notification an hour
    /// later.
    /// </summary>
    public static void AddSchedule(string title, string message, int badgeCount, int elapsedTime) => Device.Notifications.Schedule(
        new(ChannelId, title, message, WallClock.Now.AddSeconds(elapsedTime))
        {
            Number = badgeCount,
            SmallIcon = "icon_small",
            LargeIcon = "icon_large",
        });

    /// <summary>This platform needs no permission.</summary>
    public static Task RequestAuthorization() => Wait.Frames(1);

    public static bool IsPermitted() => ApplicationExtension.IsAndroid;
}
