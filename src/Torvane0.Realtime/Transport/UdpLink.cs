using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using LiteNetLib;

namespace Torvane0.Realtime;

/// <summary>Where a relay is and how to stay connected to it.</summary>
public sealed record LinkOptions(string Host, int Port, string Key)
{
    /// <summary>How long the relay may stay silent.</summary>
    public TimeSpan Timeout { get; init; } = Udp.DefaultTimeout;

    /// <summary>How long the link is kept up for a client whose loop has stopped. It is asked from another thread.</summary>
    public Func<TimeSpan> KeepAlive { get; init; } = () => TimeSpan.MaxValue;

    /// <summary>False does all the work inside <see cref="ILink.Flush"/>, for running hundreds of clients in one process.</summary>
    public bool HasThreads { get; init; } = true;

    public override string ToString() => $"{Host}:{Port}";
}

/// <summary>A connection to a relay over UDP.</summary>
public sealed class UdpLink : ILink
{
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(3);
    private static readonly TimeSpan FarewellLook = TimeSpan.FromMilliseconds(20);

    private readonly LinkOptions _options;
    private readonly Inbox _inbox;
    private readonly LiteNetManager _manager;
    private readonly Task _dialling;
    private volatile LiteNetPeer? _peer;
    private long _lastFlush = Stopwatch.GetTimestamp();
    private bool _hasUnsent;

    public UdpLink(LinkOptions options, Inbox inbox)
    {
        (_options, _inbox) = (options, inbox);
        var listener = new EventBasedLiteNetListener();
        listener.ConnectionRequestEvent += request => request.RejectForce();
        listener.PeerConnectedEvent += OnConnected;
        listener.PeerDisconnectedEvent += (_, info) => inbox.PostClosed(CauseOf(info.Reason));
        listener.NetworkReceiveEvent += (_, reader, method) =>
            inbox.PostMessage(reader.GetRemainingBytesSpan(), method != DeliveryMethod.Unreliable);
        listener.NetworkLatencyUpdateEvent += (_, _) => DropIfAbandoned();
        _manager = Udp.CreateManager(listener, options.Timeout);
        _dialling = Task.Run(DialAsync);
    }

    public void Send(ReadOnlySpan<byte> message, bool isReliable = true)
    {
        if (_peer is { } peer)
            Udp.Send(peer, message, isReliable);
        _hasUnsent = true;
    }

    public void Flush()
    {
        var elapsed = Stopwatch.GetElapsedTime(Interlocked.Exchange(ref _lastFlush, Stopwatch.GetTimestamp()));
        if (!_options.HasThreads && _dialling.IsCompleted && _manager.IsRunning)
        {
            _manager.PollEvents();
            _manager.ManualUpdate((float)elapsed.TotalMilliseconds);
        }
        else if (_hasUnsent)
        {
            _manager.TriggerUpdate();
        }

        _hasUnsent = false;
    }

    /// <summary>Ends the connection as a fault would: the client hears of it through its inbox.</summary>
    public void Break() => _peer?.Disconnect();

    public void Close()
    {
        Break();
        // Stopping waits for the transport's threads, which would hold up the caller or a thread of the pool.
        _dialling.ContinueWith(_ => Stop(), CancellationToken.None, TaskContinuationOptions.LongRunning, TaskScheduler.Default);
    }

    private static DisconnectCause CauseOf(DisconnectReason reason) => reason switch
    {
        DisconnectReason.ConnectionFailed or DisconnectReason.UnknownHost => DisconnectCause.Unreachable,
        DisconnectReason.ConnectionRejected or DisconnectReason.InvalidProtocol => DisconnectCause.Refused,
        DisconnectReason.Timeout or DisconnectReason.DisconnectPeerCalled => DisconnectCause.Timeout,
        DisconnectReason.RemoteConnectionClose or DisconnectReason.PeerNotFound => DisconnectCause.ClosedByRelay,
        _ => DisconnectCause.Exception,
    };

    // The relay keeps the seat of a client whose farewell was lost, so the transport is given time to repeat it until it is answered.
    private void Stop()
    {
        long start = Stopwatch.GetTimestamp();
        while (_options.HasThreads && _peer is { ConnectionState: ConnectionState.ShutdownRequested }
            && Stopwatch.GetElapsedTime(start) < LongestFarewell)
            Thread.Sleep(FarewellLook);
        _manager.Stop();
    }

    private async Task DialAsync()
    {
        try
        {
            var addresses = await Dns.GetHostAddressesAsync(_options.Host);
            var address = addresses.OrderBy(ip => ip.AddressFamily != AddressFamily.InterNetwork).First();
            bool isLocal = IPAddress.IsLoopback(address);
            if (isLocal)
                Udp.HurryHandshake(_manager);
            _manager.IPv6Enabled = address.AddressFamily == AddressFamily.InterNetworkV6;
            if (!_manager.Start(isLocal ? IPAddress.Loopback : IPAddress.Any, IPAddress.IPv6Any, 0, manualMode: !_options.HasThreads))
                throw new SocketException();
            _manager.Connect(new IPEndPoint(address, _options.Port), Encoding.UTF8.GetBytes(_options.Key));
        }
        catch (Exception error) when (error is SocketException or ArgumentException or InvalidOperationException)
        {
            _inbox.PostClosed(DisconnectCause.Unreachable);
        }
    }

    private void OnConnected(LiteNetPeer peer)
    {
        _peer = peer;
        _inbox.PostOpened();
    }

    private void DropIfAbandoned()
    {
        if (Stopwatch.GetElapsedTime(Interlocked.Read(ref _lastFlush)) > _options.KeepAlive())
            Break();
    }
}
