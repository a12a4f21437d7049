/*
 * Holds notifications in a list in the order of scheduling; an entry stays until CancelScheduled,
 * even past its fire time.
 */
namespace Torvane0.Engine;

/// <summary>Keeps the schedule and shows nothing.</summary>
internal sealed class MemoryNotifications : ILocalNotifications
{
    private readonly List<LocalNotification> _scheduled = [];

    /// <summary>
    /// The live list, not a copy, so it changes with later calls.
    /// </summary>
    public IReadOnlyList<LocalNotification> Scheduled => _scheduled;

    public void RegisterChannel(string id, string name, string description, int importance) { }

    public void Schedule(LocalNotification notification) => _scheduled.Add(notification);

    public void CancelScheduled() => _scheduled.Clear();

    public void RemoveShown() { }
}
