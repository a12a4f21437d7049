/*
 * Accepts UDP connections and feeds their messages to the hub. The transport's events check the
 * key, keep one session for each peer and post messages and departures to the inbox. The thread
 * started by TryStart takes them out one by one, so the hub needs no locks. Sessions are found
 * through a concurrent table, because the transport's threads use it and the relay thread does
 * not. Dispose stops both sides.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using LiteNetLib;

namespace Torvane0.Realtime;

/// <summary>A <see cref="RelayHub"/> on a UDP port. The transport's threads fill an inbox; one thread runs the rooms.</summary>
public sealed class RelayServer : IDisposable
{
    // A refusal that keeps no state is only sent when it has a body.
    private static readonly byte[] Refusal = [0];
    /// <summary>
    /// Dispose does not wake the relay thread, so an idle one notices the stop after at most this
    /// wait.
    /// </summary>
    private static readonly TimeSpan StopCheckInterval = TimeSpan.FromMilliseconds(100);

    private readonly RelayOptions _options;
    private readonly RelayHub _hub = new();
    private readonly Inbox _inbox = new();
    /// <summary>
    /// Keyed by identity, so an entry is still found after its peer has changed address.
    /// </summary>
    private readonly ConcurrentDictionary<LiteNetPeer, Session> _sessions = new(ReferenceEqualityComparer.Instance);
    private readonly LiteNetManager _manager;
    private volatile bool _isStopped;

    private RelayServer(RelayOptions options)
    {
        _options = options;
        var listener = new EventBasedLiteNetListener();
        listener.ConnectionRequestEvent += OnRequest;
        listener.PeerConnectedEvent += peer => _sessions[peer] = new Session(new RemotePeer(peer, options));
        listener.PeerDisconnectedEvent += (peer, _) => OnDisconnected(peer);
        listener.NetworkReceiveEvent += OnReceive;
        _manager = Udp.CreateManager(listener, options.Timeout);
        _manager.AllowPeerAddressChange = true;
    }

    public int Port => _manager.LocalPort;

    /// <summary>Null when the address cannot be listened on.</summary>
    public static RelayServer? TryStart(RelayOptions options)
    {
        var server = new RelayServer(options);
        var ip = options.Address.Address;
        bool isV6 = server._manager.IPv6Enabled = ip.AddressFamily == AddressFamily.InterNetworkV6;
        // An IPv6 address also needs an IPv4 one: the IPv6 wildcard pairs with the IPv4 wildcard,
        // and any other with the IPv4 loopback.
        var v4 = !isV6 ? ip : ip.Equals(IPAddress.IPv6Any) ? IPAddress.Any : IPAddress.Loopback;
        if (!server._manager.Start(v4, isV6 ? ip : IPAddress.IPv6Loopback, options.Address.Port))
            return null;
        new Thread(server.Run) { Name = "Relay", IsBackground = true }.Start();
        return server;
    }

    /// <summary>Drops every connection and frees the port.</summary>
    public void Dispose()
    {
        _isStopped = true;
        _manager.Stop();
    }

    private void OnRequest(LiteConnectionRequest request)
    {
        // The time taken does not show how many bytes of the key were right.
        bool hasKey = CryptographicOperations.FixedTimeEquals(request.Data.GetRemainingBytesSpan(), Encoding.UTF8.GetBytes(_options.Key));
        if (hasKey && _sessions.Count < _options.MaxConnections)
            request.Accept();
        else
            request.RejectForce(Refusal);
    }

    private void OnReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method)
    {
        if (!_sessions.TryGetValue(peer, out var session))
            return;
        // Charged before it is queued, so a peer over its allowance cannot fill the inbox. It is
        // then treated as gone, and the hub closes its connection.
        if (((RemotePeer)session.Sink).TrySpend(reader.AvailableBytes))
            _inbox.PostMessage(reader.GetRemainingBytesSpan(), method != DeliveryMethod.Unreliable, session);
        else
            OnDisconnected(peer);
    }

    private void OnDisconnected(LiteNetPeer peer)
    {
        // Only one caller can remove the session, so its closing is posted once, although closing
        // the peer raises the disconnect event again.
        if (_sessions.TryRemove(peer, out var session))
            _inbox.PostClosed(DisconnectCause.None, session);
    }

    private void Run()
    {
        while (!_isStopped)
        {
            if (!_inbox.TryTake(out var arrival, StopCheckInterval))
                continue;
            using (arrival)
                Handle(arrival, (Session)arrival.Source!);
            // Waiting for an empty inbox lets the replies to a burst go out together, without
            // waiting for the transport's next update.
            if (_inbox.Count == 0)
                _manager.TriggerUpdate();
        }
    }

    private void Handle(Arrival arrival, Session session)
    {
        try
        {
            if (arrival.Kind == ArrivalKind.Message)
                _hub.Receive(session, arrival.Message);
            else
                _hub.Close(session);
        }
        catch (Exception error)
        {
            // The handler runs on the relay thread and holds up all rooms meanwhile. Closing the
            // sink drops this peer alone; its disconnect event later takes the session out of its
            // room.
            _options.OnError?.Invoke(error);
            session.Sink.Close();
        }
    }
}
