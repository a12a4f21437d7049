namespace Torvane0.Engine;

/// <summary>Messages pushed to the device by topic.</summary>
public interface IPushMessaging
{
    Task<PushStatus> StartAsync();

    void Subscribe(string topic);

    void Unsubscribe(string topic);
}

public enum PushStatus
{
    Available,
    Unavailable,
}
