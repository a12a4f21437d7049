/*
 * The contract for notifications handed over ahead of time: each names a channel by its id, and
 * pending ones are cancelled separately from those already shown.
 */
namespace Torvane0.Engine;

/// <summary>Notifications that the device shows by itself at a set time.</summary>
public interface ILocalNotifications
{
    IReadOnlyList<LocalNotification> Scheduled { get; }

    void RegisterChannel(string id, string name, string description, int importance);

    void Schedule(LocalNotification notification);

    void CancelScheduled();

    void RemoveShown();
}

public sealed record LocalNotification(string ChannelId, string Title, string Text, DateTime FireTime)
{
    public int Number { get; init; }

    public string SmallIcon { get; init; } = "";

    public string LargeIcon { get; init; } = "";
}
