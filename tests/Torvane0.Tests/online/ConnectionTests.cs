/*
 * Follows a connection from the first call to a joined room, a time-out or offline play. The
 * constructor chains the manager's callbacks so that each stage starts the next, and the outcomes
 * are written to _heard in the order they occur. Each test calls Connect, steps the frames and
 * compares that list, so a repeated or missing callback shows up as well.
 */
namespace Torvane0.Tests;

/// <summary>The game against the backend's relay, over UDP and on the virtual clock.</summary>
public sealed class ConnectionTests : ConnectedGameTest
{
    private readonly List<string> _heard = [];

    public ConnectionTests()
    {
        var manager = PhotonManager.I;
        manager.OnConnectedToMasterCB = () => manager.JoinLobbyAfterConnectMasterIfNeeded().Forget();
        manager.OnJoinedLobbyCB = () => PhotonNetworkExtension.JoinRandomRoom().Forget();
        // With nobody else there the random join fails, and this failure is what leads to a room
        // being created.
        manager.OnJoinRandomFailedCB = (_, _) => PhotonNetworkExtension.CreateRoomIfNeeded();
        manager.OnJoinedRoomCB = () => _heard.Add("joined");
        manager.OnDisconnectedCB = cause => _heard.Add($"{cause}");
        IngameService.SetGameMode(VorgelGameMode.Vs100);
    }

    [Fact]
    public void MatchingTakesAFewFramesHoweverFastTheyRun()
    {
        Connect();
        GameLoop.Step(10);
        Assert.Equal(["joined"], _heard);
        Assert.Equal($"prd_{App.Version}_Vs100_3", Multiplayer.Channel);
        var room = Multiplayer.CurrentRoom!;
        Assert.Matches(@"^\w{6}-\d+$", room.Name);
        Assert.True(room.GetIsOpen() && room.GetIsVisible() && room.IsLonely());
        Assert.Equal(4, room.GetRoomLimitedAt() - room.GetProperty<double>("C0"), precision: 3);

        // Half a minute of idle frames must add nothing to the list. Only the disconnect that
        // follows is reported, and once.
        GameLoop.Step(30 * 60);
        Assert.True(Run(PhotonNetworkExtension.DisconnectAsync(), seconds: 0.1f));
        Assert.Equal(["joined", "ClosedByClient"], _heard);
        Assert.False(Multiplayer.IsMasterClient);
    }

    [Fact]
    public void WithTheRelayDownTheTimeOutRuns()
    {
        Backend.Host.StopRelay();
        Connect();
        // The loss is reported within 24 seconds of frames, but the time-out fires only in the two
        // seconds after that.
        GameLoop.Step(24 * 60);
        Assert.Equal(["Unreachable"], _heard);
        GameLoop.Step(2 * 60);
        Assert.Equal(["Unreachable", "time-out"], _heard);
    }

    [Theory]
    [InlineData(0, "offline")]
    [InlineData(1, "joined")]
    public void AtThePlayerLimitTheGameGoesOffline(int limit, string outcome)
    {
        SetParam("is_photon_ccu_limit_mode", 1);
        AddMaster(new ReleasedResourceEntity { AppVersion = App.Version, CcuMax = limit });
        Connect();
        GameLoop.Step(10);
        Assert.Equal([outcome], _heard);
        // The player counts as master offline too, so code that only a master runs works in both
        // outcomes.
        Assert.True(Multiplayer.IsMasterClient);
    }

    private void Connect()
    {
        PhotonManager.I.ConnectToPhoton(() => _heard.Add("offline"));
        PhotonManager.I.OnTimeoutCB = () => _heard.Add("time-out");
    }
}
