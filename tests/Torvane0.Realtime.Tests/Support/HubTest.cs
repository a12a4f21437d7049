namespace Torvane0.Realtime.Tests;

/// <summary>Members on a relay with no network in between, so that every order of messages is repeatable.</summary>
public abstract class HubTest
{
    private readonly RelayHub _hub = new();
    private readonly List<Member> _members = [];

    protected Member Connect(string name, string channel = "")
    {
        var member = new Member(name);
        _members.Add(member);
        member.Client.Connect(inbox => member.Link = new LocalLink(_hub, inbox));
        member.Client.Channel = channel;
        Pump();
        Assert.Equal(["connected"], member.Take());
        return member;
    }

    /// <summary>A member of the room, with nobody having anything left to tell.</summary>
    protected Member Enter(string name, string room = "room", RoomOptions? options = null, LobbyId? lobby = null)
    {
        var member = Connect(name);
        member.Client.JoinOrCreateRoom(room, options, lobby);
        Pump();
        _members.ForEach(other => other.Take());
        return member;
    }

    protected void Pump()
    {
        for (int turn = 0; turn < 3; turn++)
            _members.ForEach(member => member.Client.Dispatch());
    }
}
