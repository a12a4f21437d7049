using LiteNetLib;

namespace Torvane0.Realtime;

/// <summary>The transport settings that both ends share.</summary>
internal static class Udp
{
    public static readonly TimeSpan DefaultTimeout = TimeSpan.FromSeconds(10);

    static Udp() => NetDebug.Logger = new Silence();

    /// <summary>The listener is called on the transport's own threads.</summary>
    public static LiteNetManager CreateManager(EventBasedLiteNetListener listener, TimeSpan timeout) => new(listener)
    {
        UnsyncedEvents = true,
        AutoRecycle = true,
        // With native sockets the receiving thread ends for good when the process is stopped or the machine sleeps.
        UseNativeSockets = false,
        MtuOverride = Limits.Mtu,
        MaxFragmentsCount = 2 * Limits.MessageBytes / Limits.Mtu,
        DisconnectTimeout = (int)timeout.TotalMilliseconds,
        PingInterval = (int)Math.Min(1000, timeout.TotalMilliseconds / 5),
        ReconnectDelay = 300,
        MaxConnectAttempts = 15,
    };

    /// <summary>On one machine the first answer is now and then missed, so the transport asks again at its next tick.</summary>
    public static void HurryHandshake(LiteNetManager manager)
    {
        manager.MaxConnectAttempts = manager.MaxConnectAttempts * manager.ReconnectDelay / manager.UpdateTime;
        manager.ReconnectDelay = 1;
    }

    public static void Send(LiteNetPeer peer, ReadOnlySpan<byte> message, bool isReliable)
    {
        bool isDatagram = !isReliable && message.Length <= peer.GetMaxSinglePacketSize(DeliveryMethod.Unreliable);
        peer.Send(message, isDatagram ? DeliveryMethod.Unreliable : DeliveryMethod.ReliableOrdered);
    }

    /// <summary>The library would print a line for every stray datagram.</summary>
    private sealed class Silence : INetLogger
    {
        public void WriteNet(NetLogLevel level, string text, params object[] arguments) { }
    }
}
