/*
 * Starts a relay, fills its rooms with 500 clients and measures delay, traffic and lost events.
 * The phases must keep their order: join, warm up, measure, then stop sending and drain. Play
 * drives the clients through each phase on a few threads and returns after those have ended, so
 * the code between phases has the clients to itself.
 */
using System.Diagnostics;
using System.Net;

namespace Torvane0.Playtest;

/// <summary>A busy relay on loopback: every room plays a match. The clients share this process, so their work counts too.</summary>
internal static class RelayBenchmark
{
    private const int Rooms = 50;
    private const int ClientsPerRoom = 10;
    private const int ClientThreads = 4;
    private const double WarmUpSeconds = 3;
    private const double MeasuredSeconds = 8;
    private const double DrainSeconds = 2;

    [Benchmark("relay")]
    public static object Run()
    {
        string key = Guid.NewGuid().ToString();
        // Port 0 lets the system choose a free port, which the clients learn from relay.Port.
        using var relay = RelayServer.TryStart(new RelayOptions(new IPEndPoint(IPAddress.Loopback, 0), key))
            ?? throw new ScriptException("The relay could not start.");
        var link = new LinkOptions("127.0.0.1", relay.Port, key) { HasThreads = false };
        // Clients 0 to 9 share room 0, clients 10 to 19 room 1, and so on.
        var clients = Enumerable.Range(0, Rooms * ClientsPerRoom)
            .Select(index => new LoadClient(link, $"room {index / ClientsPerRoom}", ClientsPerRoom, phase: Noise.Hash(index, 0)))
            .ToArray();

        Play(clients, seconds: 30, until: client => client.IsReady);
        if (!clients.All(client => client.IsReady))
            throw new ScriptException("Not every client got into its room.");
        Array.ForEach(clients, client => client.IsSending = true);
        Play(clients, WarmUpSeconds);

        Array.ForEach(clients, client => client.StartMeasuring());
        Play(clients, MeasuredSeconds);
        // Delays and bytes are taken before the drain, so they cover the measured seconds only.
        double[] delays = [.. clients.SelectMany(client => client.Delays).Order()];
        double bytes = clients.Average(client => client.BytesMeasured);

        // Events still under way get two seconds to arrive; otherwise they would be counted as
        // lost.
        Array.ForEach(clients, client => client.IsSending = false);
        Play(clients, DrainSeconds);
        // An event is due at the nine others in the room, so 100 events sent should give 900
        // received. Only the sum over the clients is meaningful, as one client's sent and received
        // events are unrelated.
        return new
        {
            p50_ms = Math.Round(delays[delays.Length / 2], 2),
            p99_ms = Math.Round(delays[(int)(delays.Length * 0.99)], 2),
            lost_reliable = clients.Sum(client => client.EventsSent * (ClientsPerRoom - 1) - client.EventsReceived),
            kbytes_per_client_s = Math.Round(bytes / 1000 / MeasuredSeconds, 1),
            states_per_s = Math.Round(delays.Length / MeasuredSeconds),
        };
    }

    private static void Play(LoadClient[] clients, double seconds, Func<LoadClient, bool>? until = null)
    {
        var clock = Stopwatch.StartNew();
        void Drive(LoadClient[] share)
        {
            // The condition looks at all clients, not just this thread's share, so the threads go
            // on stepping until the last client is ready or time is up.
            while (clock.Elapsed.TotalSeconds < seconds && (until is null || !clients.All(until)))
            {
                foreach (var client in share)
                    client.Step();
                Thread.Sleep(1);
            }
        }

        // Dealt out like cards, so that the members of one room are spread over the threads.
        var threads = clients.Index().GroupBy(entry => entry.Index % ClientThreads, entry => entry.Item)
            .Select(share => new Thread(() => Drive([.. share]))).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());
    }
}
