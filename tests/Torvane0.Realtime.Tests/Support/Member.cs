/*
 * Wraps a client for the tests and turns its notifications into short texts that can be compared
 * as lists. The member listens to its own client, and the objects it adopts write their calls to
 * the same list, so notifications and calls keep their common order. Objects get their copy from
 * Adopt, whether the member created them or the client reported them.
 */
namespace Torvane0.Realtime.Tests;

/// <summary>A client that writes down what it hears. Its objects stream one number.</summary>
public sealed class Member : IRealtimeListener
{
    /// <summary>
    /// Given to the client's rules as the property, and below as the event, that only a master may
    /// send.
    /// </summary>
    public const string MasterKey = "Map";
    public const byte MasterEvent = 7;

    public Member(string name)
    {
        Client = new RealtimeClient { Rules = new RoomRules([MasterKey], [MasterEvent]), OnObjectCreated = shared => Adopt(shared) };
        Client.LocalPlayer.NickName = name;
        Client.AddListener(this);
    }

    public RealtimeClient Client { get; }

    /// <summary>For sending what an honest client would not.</summary>
    public ILink Link { get; set; } = null!;

    /// <summary>
    /// Every Thing of this member holds this very list, so it is cleared and not replaced.
    /// </summary>
    public List<string> Heard { get; } = [];

    /// <summary>
    /// Null outside a room, so read it only after joining.
    /// </summary>
    public Room Room => Client.CurrentRoom!;

    public string[] Paths => [.. Client.Objects.Select(shared => shared.Path)];

    /// <summary>
    /// Throws unless exactly one object has the path, so tests give objects distinct paths.
    /// </summary>
    public Thing this[string path] => (Thing)Client.Objects.Single(shared => shared.Path == path).Copy!;

    public Thing Create(string path, bool belongsToRoom = false) => Adopt(Client.CreateObject(path, belongsToRoom)!);

    /// <summary>What was heard since the last call.</summary>
    public string[] Take()
    {
        // Copied before clearing, or the caller would be left with an empty list.
        string[] heard = [.. Heard];
        Heard.Clear();
        return heard;
    }

    public void OnConnectedToMaster() => Heard.Add("connected");
    public void OnDisconnected(DisconnectCause cause) => Heard.Add($"disconnected {cause}");
    public void OnJoinedLobby() => Heard.Add("lobby");
    public void OnCreatedRoom() => Heard.Add("created");
    public void OnJoinedRoom() => Heard.Add("joined");
    public void OnCreateRoomFailed(short code, string message) => Heard.Add($"create failed {code}");
    public void OnJoinRoomFailed(short code, string message) => Heard.Add($"join failed {code}");
    public void OnJoinRandomFailed(short code, string message) => Heard.Add($"random failed {code}");
    public void OnLeftRoom() => Heard.Add("left");
    public void OnPlayerEnteredRoom(RoomPlayer player) => Heard.Add($"{player.NickName} entered");
    public void OnPlayerLeftRoom(RoomPlayer player) => Heard.Add($"{player.NickName} left");
    public void OnMasterClientSwitched(RoomPlayer master) => Heard.Add($"master {master.NickName}");
    /// <summary>
    /// Null content leaves nothing after the space, so the text then ends in one.
    /// </summary>
    public void OnEvent(byte code, object? content, int senderNumber) => Heard.Add($"event {code} {content}");
    public void OnErrorInfo(ErrorInfo error) => Heard.Add("error");

    /// <summary>
    /// Sets Copy, which the indexer casts back to Thing.
    /// </summary>
    private Thing Adopt(RoomObject shared) => (Thing)(shared.Copy = new Thing(shared, Heard));

    public sealed class Thing(RoomObject shared, List<string> heard) : IObjectCopy
    {
        public RoomObject Shared => shared;

        public int Value { get; set; }

        public string Text { get; set; } = "text";

        public void OnStream(StateStream stream)
        {
            // One method reads and writes, so both halves must keep the same order: number, then
            // text.
            if (stream.IsReading)
            {
                (Value, Text) = (stream.ReceiveNext<int>(), stream.ReceiveNext<string>()!);
                return;
            }

            stream.SendNext(Value);
            stream.SendNext(Text);
        }

        /// <summary>
        /// A call with 1 and "x" becomes "cart.Ride(1,x)", and one without arguments "cart.Honk()".
        /// </summary>
        public void OnCall(string name, object?[] arguments) => heard.Add($"{shared.Path}.{name}({string.Join(',', arguments)})");

        /// <summary>
        /// Tests notice a destroyed object by its absence from Paths.
        /// </summary>
        public void OnDestroyed() { }
    }
}
