/*
 * Sits between clients and a relay and forwards datagrams both ways, dropping some and holding
 * back the rest. Clients send to Port; each known client address has an exit socket of its own, so
 * the relay's answers can be led back to the right client. CarryAsync runs per socket until
 * Dispose cancels it.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Torvane0.Playtest;

/// <summary>A loopback way to a relay that loses and delays datagrams, as a poor line does.</summary>
internal sealed class PoorLine : IDisposable
{
    /// <summary>
    /// Applied in each direction, so a question and its answer both arrive in 0.95 × 0.95, about 90
    /// percent of cases.
    /// </summary>
    private const double Loss = 0.05;
    private const int ShortestDelay = 100;
    /// <summary>
    /// In milliseconds and exclusive, so the longest wait drawn is 199.
    /// </summary>
    private const int LongestDelay = 200;

    private readonly CancellationTokenSource _end = new();
    private readonly ConcurrentDictionary<IPEndPoint, UdpClient> _exits = [];
    private readonly UdpClient _entrance = new(new IPEndPoint(IPAddress.Loopback, 0));
    private readonly IPEndPoint _relay;

    public PoorLine(int relayPort)
    {
        _relay = new IPEndPoint(IPAddress.Loopback, relayPort);
        _ = CarryAsync(_entrance, (client, datagram) => _exits.GetOrAdd(client, OpenExit).Send(datagram));
    }

    public int Port => ((IPEndPoint)_entrance.Client.LocalEndPoint!).Port;

    public void Dispose()
    {
        // Cancelled before the sockets close, so that a receive loop woken by the closing sees the
        // token and ends.
        _end.Cancel();
        _entrance.Dispose();
        foreach (var exit in _exits.Values)
            exit.Dispose();
    }

    private UdpClient OpenExit(IPEndPoint client)
    {
        var exit = new UdpClient();
        exit.Connect(_relay);
        // The sender is ignored because the exit is connected to the relay alone; the client is
        // remembered by the closure.
        _ = CarryAsync(exit, (_, datagram) => _entrance.Send(datagram, client));
        return exit;
    }

    private async Task CarryAsync(UdpClient from, Action<IPEndPoint, byte[]> deliver)
    {
        while (!_end.IsCancellationRequested)
        {
            try
            {
                var arrived = await from.ReceiveAsync(_end.Token);
                // Not awaited, so a waiting datagram does not hold up the next, and one with a
                // shorter delay can overtake it.
                if (Random.Shared.NextDouble() >= Loss)
                    _ = DelayAsync(() => deliver(arrived.RemoteEndPoint, arrived.Buffer));
            }
            catch (Exception error) when (error is SocketException or OperationCanceledException or ObjectDisposedException)
            {
                // A client that has gone answers with an error; the next datagram may be another's.
            }
        }
    }

    private async Task DelayAsync(Action deliver)
    {
        try
        {
            await Task.Delay(Random.Shared.Next(ShortestDelay, LongestDelay), _end.Token);
            deliver();
        }
        catch (Exception error) when (error is SocketException or OperationCanceledException or ObjectDisposedException)
        {
            // Lost, as datagrams may be.
        }
    }
}
