namespace Torvane0.Realtime;

/// <summary>A connection to a hub on the same thread, with no network in between: the offline mode, and tests.</summary>
public sealed class LocalLink : ILink
{
    private readonly RelayHub _hub;
    private readonly Session _session;

    public LocalLink(RelayHub hub, Inbox inbox)
    {
        _hub = hub;
        _session = new Session(new ClientEnd(inbox));
        inbox.PostOpened();
    }

    public void Send(ReadOnlySpan<byte> message, bool isReliable = true) => _hub.Receive(_session, message.ToArray());

    public void Close() => _hub.Close(_session);

    public void Flush() { }

    private sealed class ClientEnd(Inbox inbox) : IOutlet
    {
        public void Send(ReadOnlySpan<byte> message, bool isReliable) => inbox.PostMessage(message, isReliable);

        public void Close() => inbox.PostClosed(DisconnectCause.ClosedByRelay);
    }
}
