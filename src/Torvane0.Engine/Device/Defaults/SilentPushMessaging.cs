namespace Torvane0.Engine;

/// <summary>Reports ready. No message ever arrives.</summary>
public sealed class SilentPushMessaging : IPushMessaging
{
    public Task<PushStatus> StartAsync() => Task.FromResult(PushStatus.Available);

    public void Subscribe(string topic) { }

    public void Unsubscribe(string topic) { }
}
