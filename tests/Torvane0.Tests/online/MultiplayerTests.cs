/*
 * Drives the game as a guest in a room whose master is a bare RealtimeClient, both joined by one
 * in-process RelayHub. The constructor connects the two and has the host open the room before the
 * game joins it, so the host starts as master. The online tests change one side, carry messages
 * across with Step or the game loop, and assert on the result. Runner is the game's networked
 * object, and Facing answers for it on the host.
 */
namespace Torvane0.Tests;

/// <summary>The game in a room with a plain client for its host.</summary>
public sealed class MultiplayerTests : GameTest
{
    private const string RunnerPath = "Prefabs/Ingame/TestRunner";

    private readonly RealtimeClient _host = new() { Rules = PhotonConstant.RoomRules };

    public MultiplayerTests()
    {
        Templates.Register(new Template(RunnerPath, () => Node.Create<Runner>()));
        var hub = new RelayHub();
        Multiplayer.Dial = inbox => new LocalLink(hub, inbox);
        _host.Connect(Multiplayer.Dial);
        Multiplayer.Connect();
        Step();
        _host.JoinOrCreateRoom("room", PhotonNetworkExtension.DefaultRoomOptions("it's"), PhotonNetworkExtension.Lobby.SqlLobby);
        // The second argument repeats the text the room was opened with, quote included; the tests
        // below rely on CurrentRoom being set afterwards.
        Assert.True(Run(PhotonNetworkExtension.JoinRandomRoom("x' AND C5 == '1")));
        Assert.False(Run(PhotonNetworkExtension.JoinRandomRoom("it's")));
        Step();
    }

    [Fact]
    public void AGuestWritesOnlyWhatIsNotTheMasters()
    {
        var room = Multiplayer.CurrentRoom;
        room.SetMapId(3);
        room.SetWolfPlayerIds(["a", "b"]);
        Multiplayer.LocalPlayer.SetGatiBattleSkinIds([1, 2, 3, 4]);
        _host.CurrentRoom!.SetCustomProperty(nameof(PhotonDataKey.PhotonSendRate), 10);
        _host.LocalPlayer.SetIsInfection(true);
        Step();
        // The guest's map id of 3 is dropped on its own side as well as on the host's, while the
        // wolf ids written to the same room get through.
        Assert.Equal((0, 0), (room.GetMapId(), _host.CurrentRoom.GetMapId()));
        Assert.Equal(["a", "b"], _host.CurrentRoom.GetWolfPlayerIds());
        Assert.Equal([1, 2, 3, 4], _host.CurrentRoom.OtherPlayers[0].GetGatiBattleSkinIds());
        Assert.Equal((10, 2), (PhotonService.SendRate, PhotonNetworkExtension.CountOfPlayers));
        Assert.True(PhotonNetworkExtension.IsMasterClientHasVirus());
    }

    [Fact]
    public void ARoomObjectFollowsItsStreamAndCallsAndPassesToTheNextMaster()
    {
        var shared = _host.CreateObject(RunnerPath, belongsToRoom: true)!;
        shared.Copy = new Facing(Direction.Left);
        // Of these three calls just the first reaches Push: Remove is inherited and not marked as
        // a RemoteCall here, and the arguments of the last don't fit an int and a Direction.
        _host.Call(shared, nameof(Runner.Push), CallTarget.Others, 5, Direction.Up);
        _host.Call(shared, nameof(Runner.Remove), CallTarget.Others);
        _host.Call(shared, nameof(Runner.Push), CallTarget.Others, "five", 1);
        _host.SendStreams();
        Step();
        var runner = Scene.Find<Runner>()!;
        Assert.Equal((false, Direction.Left), (runner.WasMineAtCreation, runner.Facing));
        Assert.Equal(["5 Up"], runner.Pushes);

        // With the host gone the game becomes master, which makes the room's object its own and
        // lets it destroy it.
        _host.Disconnect();
        Step();
        Assert.True(runner.View.IsMine);
        Multiplayer.Destroy(runner);
        Step();
        Assert.False(runner.IsAlive);
    }

    [Fact]
    public void AnOwnObjectStreamsAtTheSendRateAndGoesWithTheConnection()
    {
        Assert.Null(Multiplayer.InstantiateRoomObject(RunnerPath));
        var runner = Multiplayer.Instantiate(RunnerPath)!.GetComponent<Runner>()!;
        runner.View.Call(runner.Push, CallTarget.AllBufferedViaServer, 1, Direction.Down);
        runner.View.Call(runner.Push, CallTarget.All, 2, Direction.Down);
        GameLoop.Step(60);
        // Call 2 runs locally at once while call 1 waits for its way through the hub, hence the
        // reversed order.
        Assert.Equal(["2 Down", "1 Down"], runner.Pushes);
        // Four writes in 60 steps: the stream follows the send rate, not the frame.
        Assert.Equal((true, 4), (runner.WasMineAtCreation, runner.Writes));

        Run(PhotonNetworkExtension.DisconnectAsync());
        Assert.False(runner.IsAlive);
    }

    [Fact]
    public void OfflineEventsRunAtOnceAndCallsNever()
    {
        // Refused while connected; the same call works after the disconnect below.
        PhotonNetworkExtension.SetOffline(true);
        Assert.False(Multiplayer.IsOffline);
        Run(PhotonNetworkExtension.DisconnectAsync());
        PhotonNetworkExtension.SetOffline(true);

        object? length = null;
        PhotonManager.I.SetRaiseEvent(RaiseEventType.OnBarrierExpanded, content => length = content);
        // Offline, the handler runs inside RaiseEvent without a step in between, even with the
        // others as receivers.
        PhotonManager.I.RaiseEvent(RaiseEventType.OnBarrierExpanded, 7, Receivers.Others);
        Assert.Equal(7, length);

        var runner = Multiplayer.InstantiateRoomObject(RunnerPath)!.GetComponent<Runner>()!;
        runner.View.Call(runner.Push, CallTarget.All, 1, Direction.Down);
        runner.View.Call(nameof(Runner.Push), CallTarget.All, "wrong");
        Assert.Empty(runner.Pushes);
        Assert.Single(TakeErrors());
    }

    private void Step()
    {
        // Several rounds give a message and the reaction to it time to pass in both directions.
        for (int i = 0; i < 3; i++)
        {
            _host.Dispatch();
            GameLoop.Step();
        }
    }

    private sealed class Runner : Component, INetworkStreamed
    {
        public NetworkView View => GetComponent<NetworkView>()!;
        public bool WasMineAtCreation { get; private set; }
        public Direction Facing { get; private set; }
        public int Writes { get; private set; }
        public List<string> Pushes { get; } = [];

        [RemoteCall]
        public void Push(int x, Direction direction) => Pushes.Add($"{x} {direction}");

        /// <summary>
        /// The two directions carry different types: the game writes a counter, but reads the
        /// Direction that Facing sends from the host.
        /// </summary>
        public void OnStream(StateStream stream)
        {
            if (stream.IsWriting)
                stream.SendNext(++Writes);
            else
                Facing = stream.ReceiveNextNonNull<Direction>();
        }

        protected override void OnCreate() => WasMineAtCreation = View.IsMine;
    }

    private sealed class Facing(Direction direction) : IObjectCopy
    {
        public void OnStream(StateStream stream) => stream.SendNext(direction);

        public void OnCall(string name, object?[] arguments) { }

        public void OnDestroyed() { }
    }
}
