/*
 * Runs clients against a relay on a loopback socket, where time and the network have a say. Dial
 * starts a connection, Enter also waits until the member is in a room, and PumpUntil dispatches
 * for the members in the list until a condition holds or 40 seconds pass. Tests that need loss,
 * delay or a changed address put a BadLine between client and relay. Errors reported by the relay
 * are gathered and fail the test when it is disposed.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Torvane0.Realtime.Tests;

/// <summary>The relay on a real socket.</summary>
public sealed class UdpTests : IDisposable
{
    private const string Key = "the key";

    private readonly ConcurrentQueue<Exception> _faults = [];
    private readonly List<Member> _members = [];
    /// <summary>
    /// Not read-only, because tests that need another timeout dispose it and start a new one.
    /// </summary>
    private RelayServer _relay;

    public UdpTests() => _relay = Start(TimeSpan.FromSeconds(20));

    public void Dispose()
    {
        _members.ForEach(member => member.Client.Dispose());
        _relay.Dispose();
        // Comes last, so faults raised while clients and relay shut down count too.
        Assert.Empty(_faults);
    }

    [Theory]
    [InlineData("")]
    [InlineData("the key!")]
    public void APeerWithoutTheKeyIsRefused(string key)
    {
        var stranger = Dial("stranger", Link with { Key = key });
        // Dial is used because Enter would wait for a connection that is never granted.
        PumpUntil(() => stranger.Heard.Count > 0);
        Assert.Equal(["disconnected Refused"], stranger.Heard);
    }

    [Fact]
    public void AMasterThatFallsSilentIsTimedOutAndReplaced()
    {
        _relay.Dispose();
        // Two seconds keep the wait for the timeout well within PumpUntil's limit.
        _relay = Start(TimeSpan.FromSeconds(2));
        using var line = new BadLine(_relay.Port);
        // The first to enter is the master, so the order of the two matters.
        var (master, heir) = (Enter("master", link: Link with { Port = line.Port }), Enter("heir"));
        master.Create("runner");
        master.Create("monster", belongsToRoom: true);
        // Both objects must have crossed before the line goes dead.
        PumpUntil(() => heir.Paths.Length == 2);

        line.Loss = 1;
        PumpUntil(() => heir.Client.IsMasterClient);
        // The second entry is the player named "master" leaving, not another change of master.
        Assert.Equal(["master heir", "master left"], heir.Heard);
        Assert.Equal(["monster"], heir.Paths);
    }

    [Fact]
    public void AClientWhoseLoopHasStoppedGivesUpItsSeat()
    {
        var keepAlive = TimeSpan.MaxValue;
        // The lambda reads the variable at each call, so changing it later affects the link that
        // is already open.
        var (frozen, other) = (Enter("frozen", link: Link with { KeepAlive = () => keepAlive }), Enter("other"));
        // PumpUntil dispatches only for members in the list, so this is what stops the client's
        // loop.
        _members.Remove(frozen);
        keepAlive = TimeSpan.Zero;
        PumpUntil(() => other.Heard.Contains("frozen left"));
        // Back in the list, it is dispatched again and can hear of its own timeout, and Dispose
        // will reach it.
        _members.Add(frozen);
        PumpUntil(() => frozen.Heard.Contains("disconnected Timeout"));
    }

    [Fact]
    public void AClientWhoseFarewellIsLostRepeatsIt()
    {
        _relay.Dispose();
        // Far longer than PumpUntil waits, so the leaver cannot go by timeout and only a repeated
        // farewell can pass the test.
        _relay = Start(TimeSpan.FromMinutes(5));
        using var line = new BadLine(_relay.Port);
        var (leaver, other) = (Enter("leaver", link: Link with { Port = line.Port }), Enter("other"));
        line.Loss = 1;
        leaver.Client.Disconnect();
        PumpUntil(() => !leaver.Client.IsConnected);
        // Gives the first farewells time to be sent and lost before the line recovers.
        Thread.Sleep(200);
        line.Loss = 0;
        PumpUntil(() => other.Heard.Contains("leaver left"));
    }

    [Fact]
    public void AClientWhoseAddressChangesKeepsItsSeat()
    {
        using BadLine line = new(_relay.Port), cable = new(_relay.Port);
        var (mover, other) = (Enter("mover", link: Link with { Port = line.Port }), Enter("other"));
        // Waits for the news that the other entered and clears it, so the final comparison sees
        // the events alone.
        PumpUntil(() => mover.Take().Length > 0);
        // From here the way is line, cable, relay, so the relay sees the cable's port as the
        // sender.
        line.LeadsTo = cable.Port;
        // The mover has to speak first: this is how the cable learns its client and the relay the
        // new address.
        mover.Client.RaiseEvent(1, "I have moved", Receivers.Others);
        PumpUntil(() => other.Heard.Count > 0);
        other.Client.RaiseEvent(1, "I see", Receivers.Others);
        PumpUntil(() => mover.Heard.Count > 0);
        Assert.Equal(["event 1 I have moved", "event 1 I see"], [.. other.Heard, .. mover.Heard]);
    }

    [Fact]
    public void ReliableMessagesArriveOnceAndInOrderOnABadLine()
    {
        using BadLine up = new(_relay.Port), down = new(_relay.Port);
        var sender = Enter("sender", link: Link with { Port = up.Port });
        var receiver = Enter("receiver", link: Link with { Port = down.Port });
        // Set after both have entered, so that only the messages under test suffer.
        up.Loss = down.Loss = 0.1;
        up.DelayMilliseconds = down.DelayMilliseconds = 150;

        var runner = sender.Create("runner").Shared;
        var sent = new List<string>();
        for (int i = 0; i < 60; i++)
        {
            // Messages 0, 20 and 40 carry 3000 characters, more than a usual Ethernet frame of
            // 1500 bytes holds.
            string text = new('x', i % 20 == 0 ? 3000 : 300);
            sender.Client.RaiseEvent(1, i, Receivers.Others);
            sender.Client.Call(runner, "Say", CallTarget.Others, text);
            sent.AddRange($"event 1 {i}", $"runner.Say({text})");
        }

        PumpUntil(() => receiver.Heard.Count >= sent.Count);
        Assert.Equal(sent, receiver.Heard);
        // Without a single loss the test would have proved nothing.
        Assert.True(up.Lost + down.Lost > 0);
    }

    [Fact]
    public void StreamsOfAnySizeAndTheLastWordsBeforeADisconnectArrive()
    {
        var (host, guest) = (Enter("host"), Enter("guest"));
        for (int i = 1; i <= 100; i++)
        {
            var thing = host.Create($"npc {i}", belongsToRoom: true);
            (thing.Value, thing.Text) = (i, new string('x', i == 50 ? 5000 : 200));
        }

        // Streams are sent again at every check, so a lost one is made good. A value is 0 until it
        // arrives, so the sum reaches 1 + 2 + ... + 100 = 5050 only once all have.
        PumpUntil(() =>
        {
            host.Client.SendStreams();
            return guest.Client.Objects.Sum(shared => ((Member.Thing)shared.Copy!).Value) == 5050;
        });
        host.Client.RaiseEvent(1, "bye", Receivers.Others);
        // Follows the event with no dispatch between, so the event must not be lost to the
        // disconnect.
        host.Client.Disconnect();
        PumpUntil(() => guest.Client.IsMasterClient && !host.Client.IsConnected);
        Assert.Equal(["event 1 bye", "master guest", "host left"], guest.Heard);
    }

    [Fact]
    public void NoiseOversizeAndFloodsOnlyCostTheirSenders()
    {
        // In a room of its own, so nothing the three others do should reach it.
        var bystander = Enter("bystander", "quiet room");
        var (noisy, oversized, flooding) = (Enter("noisy"), Enter("oversized"), Enter("flooding"));
        SendStrayDatagrams();
        noisy.Link.Send([0xC1, 0xFF, 0x00]);
        oversized.Link.Send(new MessageWriter().Begin(Op.Event).Write(1).Write(1).Write(0).Write(new string('x', 20_000)).Written);
        var flood = new MessageWriter().Begin(Op.Stream).Write(1);
        // Goes on until a single member of the four is connected; the event below shows that it is
        // the bystander.
        PumpUntil(() =>
        {
            for (int i = 0; i < 2000; i++)
                flooding.Link.Send(flood.Written, isReliable: false);
            return _members.Count(member => member.Client.IsConnected) == 1;
        });

        bystander.Client.RaiseEvent(1, "still here", Receivers.All);
        PumpUntil(() => bystander.Heard.Count > 0);
        Assert.Equal(["event 1 still here"], bystander.Heard);
    }

    /// <summary>
    /// Built anew at each use, so it follows the port of a relay that was replaced.
    /// </summary>
    private LinkOptions Link => new("127.0.0.1", _relay.Port, Key);

    /// <summary>
    /// Port 0 lets the system pick a free one.
    /// </summary>
    private RelayServer Start(TimeSpan timeout) => RelayServer.TryStart(
        new RelayOptions(new IPEndPoint(IPAddress.Loopback, 0), Key) { Timeout = timeout, OnError = _faults.Enqueue })!;

    private void SendStrayDatagrams()
    {
        using var socket = new UdpClient("127.0.0.1", _relay.Port);
        var dice = new Random(1);
        for (int i = 0; i < 2000; i++)
        {
            // Lengths run from 0 to 39, and up to 2999 for every tenth, so empty datagrams occur
            // too.
            var noise = new byte[dice.Next(i % 10 == 0 ? 3000 : 40)];
            dice.NextBytes(noise);
            socket.Send(noise);
        }
    }

    private Member Dial(string name, LinkOptions link)
    {
        var member = new Member(name);
        // Added before connecting, so that it is dispatched and disposed whatever happens next.
        _members.Add(member);
        member.Client.Connect(inbox => member.Link = new UdpLink(link, inbox));
        return member;
    }

    private Member Enter(string name, string room = "room", LinkOptions? link = null)
    {
        var member = Dial(name, link ?? Link);
        PumpUntil(() => member.Client.IsConnectedAndReady);
        member.Client.JoinOrCreateRoom(room);
        PumpUntil(() => member.Client.InRoom);
        // Clears this member's list alone. Those who entered earlier keep "... entered", so a
        // member whose exact list is compared enters last or is cleared first.
        member.Take();
        return member;
    }

    private void PumpUntil(Func<bool> condition)
    {
        for (var clock = Stopwatch.StartNew(); !condition(); Thread.Sleep(2))
        {
            Assert.True(clock.Elapsed < TimeSpan.FromSeconds(40), "It never happened.");
            _members.ForEach(member => member.Client.Dispatch());
        }
    }
}
