using LiteNetLib;

namespace Torvane0.Realtime;

/// <summary>The relay's end of a UDP connection, which keeps one peer from filling the relay's memory or time.</summary>
internal sealed class RemotePeer(LiteNetPeer peer, RelayOptions options) : IOutlet
{
    /// <summary>A tiny message costs the relay about as much work as one of this size.</summary>
    private const int LeastCost = 512;

    private const int MostUnacknowledged = 20_000;

    private long _second;
    private long _spent;

    /// <summary>Counts a message against the peer's allowance; false once it is used up.</summary>
    public bool TrySpend(int bytes)
    {
        long second = options.Clock.GetUtcNow().ToUnixTimeSeconds();
        if (second != _second)
            (_second, _spent) = (second, 0);
        _spent += Math.Max(bytes, LeastCost);
        return _spent <= options.MaxBytesPerSecond;
    }

    public void Send(ReadOnlySpan<byte> message, bool isReliable)
    {
        if (peer.GetPacketsCountInReliableQueue(ordered: true) > MostUnacknowledged)
            Close();
        else
            Udp.Send(peer, message, isReliable);
    }

    public void Close() => peer.Disconnect();
}
