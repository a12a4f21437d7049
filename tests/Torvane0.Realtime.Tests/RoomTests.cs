/*
 * Runs several clients against one hub in memory and compares what they hear and hold. A test
 * enters its members, which leaves their heard lists empty, then acts, then calls Pump, and only
 * after that reads Take, Heard, Paths or the properties. Until Pump runs, a member knows just what
 * its own client did locally, and several tests rest on that gap. Where a client would not send
 * the message wanted, the test writes it by hand and sends it through the member's Link.
 */
namespace Torvane0.Realtime.Tests;

public sealed class RoomTests : HubTest
{
    [Fact]
    public void PropertiesKeepTheirTypesAndTravelWithThePlayer()
    {
        var host = Enter("host");
        var guest = Connect("guest");
        object[] values = [true, 300, 2f, 2.0, "ろべち"];
        // The type name serves as the key, so 2f and 2.0 stay two entries, "Single" and "Double",
        // and one cannot pass for the other.
        foreach (var value in values)
            guest.Client.LocalPlayer.SetCustomProperty(value.GetType().Name, value);
        guest.Client.JoinRoom("room");
        // No Pump has run since JoinRoom, so the guest has not yet heard that it is in. The
        // property must still reach the host, as the sixth value.
        guest.Client.LocalPlayer.SetCustomProperty("WhileJoining", 1);
        Pump();
        Assert.Equal([.. values, 1], host.Room.OtherPlayers[0].Properties.Values);
    }

    [Fact]
    public void RacingWritesAgreeAndNeverStepBack()
    {
        var (a, b) = (Enter("a"), Enter("b"));
        var seen = new List<int>();
        // Reads the value inside the callback, so a step back that lasted for one notification
        // would show in the list.
        a.Client.AddListener(new Watcher(() => seen.Add(a.Room.Properties.Get<int>("Count"))));
        b.Room.SetCustomProperty("Count", 1);
        b.Room.SetCustomProperty("Other", 5);
        a.Room.SetCustomProperty("Count", 2);
        a.Room.SetCustomProperty("Count", 3);
        Pump();
        // Four writes give four notifications. None may show 1 or 2, although b's 1 and a's own 2
        // were sent before the 3.
        Assert.Equal([3, 3, 3, 3], seen);
        Assert.Equivalent(new PropertyTable { ["Count"] = 3, ["Other"] = 5 }, a.Room.Properties);
        Assert.Equivalent(a.Room.Properties, b.Room.Properties);
    }

    [Fact]
    public void ALateJoinerCatchesUpAfterItsJoinedNotification()
    {
        var host = Enter("host");
        host.Client.RaiseEvent(1, "kept", Receivers.All, EventCaching.AddToRoomCache);
        // Nobody else is in the room and the event is not cached, so it is lost for good and must
        // be missing from what the late member hears.
        host.Client.RaiseEvent(2, "missed", Receivers.Others);
        var (cart, gone) = (host.Create("cart"), host.Create("gone"));
        host.Client.Call(cart.Shared, "Ride", CallTarget.AllBufferedViaServer, 1, "x");
        host.Client.Call(cart.Shared, "Honk", CallTarget.All);
        host.Client.DestroyObject(gone.Shared);
        // Without a Pump, a call to All has already run on the caller, while the call via the
        // server and event 1 are still to come back.
        Assert.Equal(["cart.Honk()"], host.Take());

        var late = Connect("late");
        // Connect pumped the host too, which brought its own messages back in the order they were
        // sent.
        Assert.Equal(["event 1 kept", "cart.Ride(1,x)"], host.Take());
        late.Client.JoinRoom("room");
        Pump();
        // Buffered calls come before cached events, even though event 1 was raised first. Honk was
        // not buffered and is absent.
        Assert.Equal(["joined", "cart.Ride(1,x)", "event 1 kept"], late.Take());
        Assert.Equal(["cart"], late.Paths);
    }

    [Fact]
    public void TheNextMasterDrivesTheRoomsObjectsAndALeaversOwnGo()
    {
        var (a, b, c) = (Enter("a"), Enter("b"), Enter("c"));
        a.Create("runner");
        a.Create("monster", belongsToRoom: true).Value = 1;
        // Sent just before the disconnect with no Pump between; the stream must still arrive, as
        // the count further down depends on it.
        a.Client.SendStreams();
        a.Client.Disconnect();
        Pump();
        Assert.Equal(["left", "disconnected ClosedByClient"], a.Take());
        Assert.Empty(a.Paths);
        Assert.Equal(["master b", "a left"], c.Take());
        // The runner belonged to a and went with it; the monster belongs to the room and stays.
        Assert.Equal(["monster"], c.Paths);

        b["monster"].Value++;
        b.Client.SendStreams();
        // With a gone, b's one other player is c. The stream goes out first, while b still drives
        // the monster.
        b.Client.SetMasterClient(b.Room.OtherPlayers[0]);
        Pump();
        // The 2 is the 1 streamed by a plus b's increment, so it proves that both streams arrived.
        Assert.Equal((2, true, false), (c["monster"].Value, c["monster"].Shared.IsMine, b["monster"].Shared.IsMine));
    }

    [Fact]
    public void TheRelayRefusesWhatAMemberHasNoRightTo()
    {
        // Entry order gives the host number 1 and the cheat number 2, which the forged messages
        // below rely on.
        var (host, cheat, stranger) = (Enter("host"), Enter("cheat"), Enter("stranger", "other room"));
        host.Room.SetCustomProperty(Member.MasterKey, 3);
        long[] ids = [host.Create("runner").Shared.Id, host.Create("monster", belongsToRoom: true).Shared.Id];
        Pump();

        cheat.Room.SetCustomProperty(Member.MasterKey, 9);
        cheat.Client.RaiseEvent(Member.MasterEvent, null, Receivers.All);
        // One writer serves for every forgery, as Begin starts the message afresh.
        var forged = new MessageWriter();
        cheat.Link.Send(forged.Begin(Op.SetMaster).Write(2).Written);
        cheat.Link.Send(forged.Begin(Op.Remove).Write(1).Written);
        // The number after the id names the owner: 0 for the room, 1 for the host, 2 for the
        // cheat. The three attempts claim the room's ownership, the host's ownership, and an id
        // made from the host's number.
        cheat.Link.Send(forged.Begin(Op.Create).Write(RoomObject.MakeId(2, 50)).Write(0).Write("the room's").Written);
        cheat.Link.Send(forged.Begin(Op.Create).Write(RoomObject.MakeId(2, 51)).Write(1).Write("the host's").Written);
        cheat.Link.Send(forged.Begin(Op.Create).Write(RoomObject.MakeId(1, 52)).Write(2).Write("the host's id").Written);
        foreach (long id in ids)
        {
            cheat.Link.Send(forged.Begin(Op.Stream).Write(1).Write(id).WriteBytes([9, 0xC0]).Written);
            cheat.Link.Send(forged.Begin(Op.Destroy).Write(id).Written);
            // The stranger names objects of a room it is not in, so a valid id alone must not be
            // enough.
            stranger.Link.Send(forged.Begin(Op.Call).Write(id).Write(false).Write("Kill").Write(0).Written);
        }

        Pump();
        // Member does not record property updates, so the refused property needs its own check at
        // the end.
        Assert.Empty(host.Heard);
        Assert.Equal(["runner", "monster"], host.Paths);
        // An accepted stream would have left 9 here, the first byte of its state.
        Assert.Equal((0, 0), (host["runner"].Value, host["monster"].Value));
        // The cheat's own copy must be back at 3 as well, not just the host's.
        Assert.All([host, cheat], member => Assert.Equal(3, member.Room.Properties[Member.MasterKey]));
    }

    [Fact]
    public void AMasterThatActsTooLateIsCorrected()
    {
        var (old, next) = (Enter("old"), Enter("next"));
        var kept = old.Create("kept", belongsToRoom: true);
        // The old master hears of the change only at Pump, so its client still lets it create and
        // destroy below.
        old.Client.SetMasterClient(old.Room.OtherPlayers[0]);
        old.Create("too late", belongsToRoom: true);
        old.Client.DestroyObject(kept.Shared);
        Pump();
        // The old client has to drop the object it made and regain the one it destroyed.
        Assert.All([old, next], member => Assert.Equal(["kept"], member.Paths));
    }

    [Fact]
    public void APausedClientLosesNothingAndCanStillDisconnect()
    {
        var (host, loading) = (Enter("host"), Enter("loading"));
        loading.Client.IsDispatching = false;
        // The object is created while the arguments are evaluated, so its creation is sent before
        // the call on it.
        host.Client.Call(host.Create("runner").Shared, "Wave", CallTarget.Others);
        host.Client.RaiseEvent(1, 5, Receivers.Others);
        Pump();
        Assert.Empty(loading.Paths);
        loading.Client.IsDispatching = true;
        Pump();
        Assert.Equal(["runner.Wave()", "event 1 5"], loading.Take());

        loading.Client.IsDispatching = false;
        host.Client.RaiseEvent(1, 6, Receivers.Others);
        loading.Client.Disconnect();
        Pump();
        // Event 6 was waiting when the client disconnected and is dropped, while the farewell
        // notifications come through despite the pause.
        Assert.Equal(["left", "disconnected ClosedByClient"], loading.Take());
        Assert.True(loading.Client.IsDispatching);
    }

    [Fact]
    public void AnOvertakenStateIsIgnored()
    {
        var (host, guest) = (Enter("host"), Enter("guest"));
        long id = host.Create("runner").Shared.Id;
        // The tick doubles as the value: 2 arrives first, then 1, which is older and must not
        // overwrite it. Sending through the Link lets the test pick the ticks.
        foreach (byte tick in new byte[] { 2, 1 })
            host.Link.Send(new MessageWriter().Begin(Op.Stream).Write(tick).Write(id).WriteBytes([tick, 0xC0]).Written);
        Pump();
        Assert.Equal(2, guest["runner"].Value);
    }

    [Fact]
    public void AStreamKeepsItsTypesAndMakesNoGarbage()
    {
        var (stream, wire) = (new StateStream(), new byte[64]);
        (int, float, double, bool, string?, string?, DayOfWeek) RoundTrip()
        {
            // Too large for 16 bits, as 0.1 below is too fine for a float, so a narrowed number
            // would come back changed.
            stream.BeginWrite().SendNext(-70000);
            stream.SendNext(1.5f);
            stream.SendNext(0.1);
            stream.SendNext(true);
            stream.SendNext("ろべち");
            stream.SendNext(null);
            stream.SendNext(DayOfWeek.Friday);
            stream.Written.CopyTo(wire);
            // The reader gets all 64 bytes, so whatever follows the seventh value must not disturb
            // it.
            stream.BeginRead(wire);
            return (stream.ReceiveNext<int>(), stream.ReceiveNext<float>(), stream.ReceiveNext<double>(), stream.ReceiveNext<bool>(),
                stream.ReceiveNext<string>(), stream.ReceiveNext<string>(), stream.ReceiveNext<DayOfWeek>());
        }

        Assert.Equal((-70000, 1.5f, 0.1, true, "ろべち", null, DayOfWeek.Friday), RoundTrip());
        long before = GC.GetAllocatedBytesForCurrentThread();
        // The first round trip has already paid for compilation and buffers. This one must
        // allocate nothing, not even a new string for the text.
        RoundTrip();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void RandomMessagesHarmNobodyElse()
    {
        var (host, bystander) = (Enter("host"), Enter("bystander", "other room"));
        // A fixed seed, so a failing round can be repeated.
        var dice = new Random(1);
        for (int round = 0; round < 600; round++)
        {
            // Enter also empties the host's and the bystander's lists, so the checks below concern
            // this round alone.
            var hostile = Enter("hostile");
            var message = new byte[dice.Next(1, 12)];
            // Mostly small numbers and short texts, which get further into a message than pure noise does.
            for (int i = 0; i < message.Length; i++)
                message[i] = (byte)(dice.Next(4) switch { 0 => dice.Next(256), 1 => 0xA0 + dice.Next(3), _ => dice.Next(4) });
            // Overwrites the first byte, where the operation stands, with a number from 0 to 19.
            message[0] = (byte)dice.Next(20);
            hostile.Link.Send(message);
            hostile.Client.Dispose();
            Pump();
            Assert.DoesNotContain("error", host.Heard);
            Assert.Empty(bystander.Heard);
        }

        Assert.True(host.Client is { IsMasterClient: true, CurrentRoom.PlayerCount: 1 });
    }

    /// <summary>
    /// The other methods of the interface have default bodies, so one is enough here.
    /// </summary>
    private sealed class Watcher(Action onChange) : IRealtimeListener
    {
        public void OnRoomPropertiesUpdate(PropertyTable changed) => onChange();
    }
}
