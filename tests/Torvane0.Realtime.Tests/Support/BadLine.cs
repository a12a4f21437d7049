/*
 * Relays datagrams through one socket, whose port the client is given in place of the relay's. A
 * loop started by the constructor takes the first sender for the client and everyone else for the
 * relay, so the client must speak first and each client needs its own line. Loss and delay can be
 * changed while it runs.
 */
using System.Net;
using System.Net.Sockets;

namespace Torvane0.Realtime.Tests;

/// <summary>Stands between one client and the relay, and loses, delays and reorders datagrams both ways.</summary>
public sealed class BadLine : IDisposable
{
    private readonly UdpClient _socket = new(new IPEndPoint(IPAddress.Loopback, 0));
    private readonly Random _dice = new(1);
    private IPEndPoint _relay = null!;

    public BadLine(int relayPort)
    {
        LeadsTo = relayPort;
        _ = Task.Run(CarryAsync);
    }

    public int Port => ((IPEndPoint)_socket.Client.LocalEndPoint!).Port;

    /// <summary>Led through another line, the client comes to the relay from a new address.</summary>
    public int LeadsTo { set => _relay = new IPEndPoint(IPAddress.Loopback, value); }

    public double Loss { get; set; }

    public int DelayMilliseconds { get; set; }

    public int Lost { get; private set; }

    public void Dispose() => _socket.Dispose();

    private async Task CarryAsync()
    {
        IPEndPoint? client = null;
        while (true)
        {
            var datagram = await _socket.ReceiveAsync();
            client ??= datagram.RemoteEndPoint;
            bool isFromRelay = !datagram.RemoteEndPoint.Equals(client);
            // NextDouble stays below 1, so a Loss of 1 drops everything and 0 drops nothing.
            if (_dice.NextDouble() < Loss)
                Lost++;
            else
                _ = PassAsync(datagram.Buffer, isFromRelay ? client : _relay, DelayMilliseconds + _dice.Next(DelayMilliseconds / 5));
        }
    }

    private async Task PassAsync(byte[] datagram, IPEndPoint to, int delay)
    {
        await Task.Delay(delay);
        await _socket.SendAsync(datagram, to);
    }
}
