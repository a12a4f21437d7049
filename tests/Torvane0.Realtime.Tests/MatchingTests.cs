/*
 * Checks how clients find, create, join and leave rooms through the hub. `Connect` gives a client
 * without a room and `Enter` one that is already in a room. Requests are only sent at first;
 * `Pump` carries them out and delivers the answers, which each `Member` notes as words and `Take`
 * hands over and clears. Tests therefore send several requests before one `Pump` to see how the
 * hub deals with them together.
 */
namespace Torvane0.Realtime.Tests;

public sealed class MatchingTests : HubTest
{
    private static readonly LobbyId Games = new("games");

    /// <summary>
    /// A filter that is understood but matches nothing answers 5, and one that is refused answers
    /// 1. Comparison is strict and typed: 10.5 is not below 10.5, and the number 1 is not the text
    /// '1'. A doubled quote stands for one quote inside text.
    /// </summary>
    [Theory]
    [InlineData("", "joined")]
    [InlineData("C0 < 10.75 AND C0 > 1E+01 AND C4 == 1", "joined")]
    [InlineData("C2 == 'it''s AND me' AND C4 > -1", "joined")]
    [InlineData("C0 < 10.5", "random failed 5")]
    [InlineData("C2 == 'it'", "random failed 5")]
    [InlineData("C4 == '1'", "random failed 5")]
    [InlineData("Unlisted == 1", "random failed 5")]
    [InlineData("C4 == 0 OR 1 == 1", "random failed 1")]
    [InlineData("C4 == 1; DROP TABLE rooms", "random failed 1")]
    [InlineData("C4 == 1 AND", "random failed 1")]
    public void RandomJoinFollowsTheFilter(string filter, string outcome)
    {
        var properties = new PropertyTable { ["C0"] = 10.5, ["C2"] = "it's AND me", ["C4"] = 1, ["Unlisted"] = 1 };
        // "Unlisted" is a property of the room but not among its lobby keys, so a filter on it
        // finds nothing.
        Enter("host", options: new() { Properties = properties, LobbyKeys = ["C0", "C2", "C4"] }, lobby: Games);
        var guest = Connect("guest");
        guest.Client.JoinRandomRoom(filter, Games);
        Pump();
        Assert.Equal([outcome], guest.Take());
    }

    [Fact]
    public void RandomJoinFillsTheOldestOpenRoomOfItsLobbyAndChannel()
    {
        var options = new RoomOptions { MaxPlayers = 2, Properties = new() { ["Open"] = 1 }, LobbyKeys = ["Open"] };
        Enter("a", "elsewhere", options);
        // The property changes after the room is made, so the filter has to see the current value.
        Enter("b", "closed", options, Games).Room.SetCustomProperty("Open", 0);
        Enter("c", "first", options, Games);
        Enter("d", "second", options, Games);
        Member[] guests = [Connect("stranger", channel: "other"), Connect("e"), Connect("f"), Connect("g")];
        foreach (var guest in guests)
            guest.Client.JoinRandomRoom("Open == 1", Games);
        Pump();
        // Each room has one free place. "e" takes the older room, "f" the next, and "g" finds
        // none. The stranger is on another channel and sees neither.
        Assert.Equal(new[] { null, "first", "second", null }, guests.Select(guest => guest.Client.CurrentRoom?.Name));
        // Four hosts and four guests, the stranger on the other channel included.
        Assert.Equal(8, guests[^1].Client.PlayersOnline);
    }

    [Fact]
    public void OfSeveralWhoFindNoRoomAtOnceOneCreatesAndTheOthersJoin()
    {
        var options = new RoomOptions { MaxPlayers = 2, Properties = new() { ["Open"] = 1 }, LobbyKeys = ["Open"] };
        Enter("elsewhere", "elsewhere", options);
        Member[] crowd = [Connect("a"), Connect("b"), Connect("c")];
        // The three requests go out before any is answered. "a" finds nothing and creates "room
        // 0", "b" matches it and fills it, and "c" has to create "room 2".
        foreach (var (index, member) in crowd.Index())
            member.Client.JoinOrCreateRoom($"room {index}", options, Games, substitute: "Open == 1");
        Pump();
        Assert.Equal(["room 0", "room 0", "room 2"], crowd.Select(member => member.Room.Name));
    }

    [Fact]
    public void NamedRequestsAnswerLaterAndAnEmptyRoomIsGone()
    {
        var (a, b, c) = (Connect("a"), Connect("b"), Connect("c"));
        foreach (var member in new[] { a, b, c })
            Assert.True(member.Client.JoinOrCreateRoom("again", new() { MaxPlayers = 2 }));
        // A client with a request still unanswered refuses another one at once, and nothing is
        // heard before the pump.
        Assert.False(a.Client.JoinRoom("another"));
        Assert.Empty(a.Heard);
        Pump();
        Assert.Equal(["created", "joined", "b entered"], a.Take());
        Assert.Equal(["joined"], b.Take());
        c.Client.CreateRoom("again");
        Pump();

        // Both members have to go before the room disappears. "b" hears that it has left, and the
        // later join by "c" finds no room.
        Assert.True(a.Client.RemovePlayer(a.Room.OtherPlayers[0]));
        a.Client.LeaveRoom();
        c.Client.JoinRoom("again");
        Pump();
        Assert.Equal(["left"], b.Take());
        // The answers to all three requests by "c", the first being its attempt to enter the full
        // room.
        Assert.Equal(
            [$"join failed {JoinError.RoomFull}", $"create failed {JoinError.RoomExists}", $"join failed {JoinError.RoomNotFound}"],
            c.Take());
    }

    [Fact]
    public void OfflineIsMasterWithoutARoomAndSaysNothingUnasked()
    {
        var alone = new Member("alone");
        var client = alone.Client;
        client.IsOffline = true;
        // Going offline queues no events, so dispatching delivers nothing.
        client.Dispatch();
        Assert.True(client is { IsConnectedAndReady: true, IsMasterClient: true, CurrentRoom: null });
        Assert.Empty(alone.Heard);

        // Each request gets its own answer, even a repeated one, and a room can be created without
        // a name.
        client.JoinLobby();
        client.JoinLobby();
        client.CreateRoom(null);
        client.Dispatch();
        Assert.Equal(["lobby", "lobby", "created", "joined"], alone.Take());

        // Disconnecting also ends offline mode, and with it the role of master.
        client.Disconnect();
        Assert.True(client is { IsOffline: false, IsConnected: false, IsMasterClient: false, CurrentRoom: null });
    }
}
