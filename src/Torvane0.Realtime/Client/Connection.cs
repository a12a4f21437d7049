/*
 * Buffers what a link delivers and tracks whether the relay has caught up with what was sent.
 * Arrivals go from the inbox straight to TryTake, or through a second queue when Settle has to
 * block for them; the flags for open, closed and sync change as an arrival leaves the inbox. After
 * a goodbye, the owner keeps taking arrivals until HasParted.
 */
using System.Diagnostics;

namespace Torvane0.Realtime;

/// <summary>A link with the arrivals that wait for dispatch, and the knowledge of whether the relay still owes an answer.</summary>
internal sealed class Connection
{
    private static readonly TimeSpan GoodbyePatience = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan SettleSlice = TimeSpan.FromMilliseconds(20);
    private static readonly byte[] SyncMessage = new MessageWriter().Begin(Op.Sync).Written.ToArray();

    private readonly Inbox _inbox = new();
    /// <summary>
    /// Arrivals that Settle took while it waited. They are older than what is in the inbox, so
    /// TryTake empties this first to keep the order.
    /// </summary>
    private readonly Inbox _held = new();
    private bool _isOpen;
    private bool _isClosed;
    private bool _hasSaidHello;
    private bool _hasSentSinceSync;
    private bool _awaitsSync;
    private long? _goodbyeAt;

    public Connection(Func<Inbox, ILink> dial) => Link = dial(_inbox);

    public ILink Link { get; }

    public bool IsOffline { get; init; }

    public int Waiting => _held.Count + _inbox.Count;

    /// <summary>After a goodbye: the relay has closed the link, or is not worth waiting for.</summary>
    public bool HasParted => _goodbyeAt is { } start && (_isClosed || !_hasSaidHello || Stopwatch.GetElapsedTime(start) > GoodbyePatience);

    private bool IsSettled => _isClosed || (_goodbyeAt is null ? _isOpen && !_awaitsSync : HasParted);

    public void Send(MessageWriter message)
    {
        Link.Send(message.Written);
        _hasSentSinceSync = true;
    }

    public void SayHello(MessageWriter writer, string channel)
    {
        if (!_hasSaidHello)
            Send(writer.Begin(Op.Hello).Write(channel));
        _hasSaidHello = true;
    }

    public void SayGoodbye(MessageWriter writer)
    {
        if (_hasSaidHello)
            Link.Send(writer.Begin(Op.Goodbye).Written);
        // If no hello was said, nothing was sent above and HasParted is true at once.
        _goodbyeAt = Stopwatch.GetTimestamp();
    }

    public bool TryTake(out Arrival arrival) => _held.TryTake(out arrival) || TryReceive(out arrival, TimeSpan.Zero);

    /// <summary>Blocks until all that was sent has been answered. The link's own time-outs bound the wait.</summary>
    public void Settle(bool alwaysAsk)
    {
        // Asks if something was sent since the last sync, or on request once hello was said and
        // the link is not closed. After a goodbye there is no sync to wait for, and parting ends
        // the wait instead.
        if ((_hasSentSinceSync || (alwaysAsk && _hasSaidHello && !_isClosed)) && _goodbyeAt is null)
        {
            Link.Send(SyncMessage);
            (_hasSentSinceSync, _awaitsSync) = (false, true);
        }

        while (!IsSettled)
        {
            Link.Flush();
            if (TryReceive(out var arrival, SettleSlice))
                _held.Post(arrival);
        }
    }

    private bool TryReceive(out Arrival arrival, TimeSpan patience)
    {
        if (!_inbox.TryTake(out arrival, patience))
            return false;
        _isOpen |= arrival.Kind == ArrivalKind.Opened;
        _isClosed |= arrival.Kind == ArrivalKind.Closed;
        // The relay's answer is recognised by being byte for byte the message that asked. It is
        // still passed on, and the client's dispatch has no case for it.
        _awaitsSync &= !arrival.Message.Span.SequenceEqual(SyncMessage);
        return true;
    }
}
