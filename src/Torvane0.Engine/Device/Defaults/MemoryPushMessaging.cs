/*
 * Push messaging held in memory: topics form a set, so subscribing twice counts once and one
 * Unsubscribe removes the topic.
 */
namespace Torvane0.Engine;

/// <summary>Reports ready and remembers its topics. No message ever arrives.</summary>
public sealed class MemoryPushMessaging : IPushMessaging
{
    private readonly HashSet<string> _topics = [];

    /// <summary>
    /// Handlers are accepted and dropped, since neither event is ever raised.
    /// </summary>
    public event Action<string>? TokenReceived { add { } remove { } }

    public event Action<string>? MessageReceived { add { } remove { } }

    public IReadOnlySet<string> Topics => _topics;

    public Task<PushStatus> StartAsync() => Task.FromResult(PushStatus.Available);

    public void Subscribe(string topic) => _topics.Add(topic);

    public void Unsubscribe(string topic) => _topics.Remove(topic);
}
