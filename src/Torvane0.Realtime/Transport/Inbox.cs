using System.Buffers;

namespace Torvane0.Realtime;

internal enum ArrivalKind { Opened, Message, Closed }

/// <summary>Something that happened on a connection. Disposing it gives its bytes back to the pool.</summary>
internal readonly record struct Arrival(ArrivalKind Kind, object? Source, byte[]? Buffer, int Length, DisconnectCause Cause) : IDisposable
{
    public ReadOnlyMemory<byte> Message => Buffer.AsMemory(0, Length);

    public void Dispose()
    {
        if (Buffer is not null)
            ArrayPool<byte>.Shared.Return(Buffer);
    }
}

/// <summary>Hands arrivals from the network's threads to the one thread that acts on them, in order.</summary>
public sealed class Inbox
{
    /// <summary>With this many waiting, messages that may be lost are.</summary>
    private const int Backlog = 8192;

    private readonly Queue<Arrival> _arrivals = new();

    /// <summary>The bytes of all the messages that have come in.</summary>
    public long BytesReceived { get; private set; }

    internal int Count
    {
        get
        {
            lock (_arrivals)
                return _arrivals.Count;
        }
    }

    internal void PostOpened(object? source = null) => Post(new(ArrivalKind.Opened, source, null, 0, default));

    internal void PostClosed(DisconnectCause cause, object? source = null) => Post(new(ArrivalKind.Closed, source, null, 0, cause));

    internal void PostMessage(ReadOnlySpan<byte> message, bool isReliable, object? source = null)
    {
        if (!isReliable && Count >= Backlog)
            return;
        var buffer = ArrayPool<byte>.Shared.Rent(message.Length);
        message.CopyTo(buffer);
        Post(new(ArrivalKind.Message, source, buffer, message.Length, default));
    }

    internal bool TryTake(out Arrival arrival, TimeSpan patience = default)
    {
        lock (_arrivals)
        {
            if (_arrivals.Count == 0 && patience > TimeSpan.Zero)
                Monitor.Wait(_arrivals, patience);
            return _arrivals.TryDequeue(out arrival);
        }
    }

    internal void Post(Arrival arrival)
    {
        lock (_arrivals)
        {
            _arrivals.Enqueue(arrival);
            BytesReceived += arrival.Length;
            Monitor.Pulse(_arrivals);
        }
    }
}
