namespace Torvane0.Realtime;

/// <summary>The room that this client is in.</summary>
public sealed class Room : PropertyHolder
{
    internal Room(RealtimeClient client, string name, byte maxPlayers, PropertyTable properties) : base(client, properties) =>
        (Name, MaxPlayers) = (name, maxPlayers);

    public string Name { get; }

    public byte MaxPlayers { get; }

    /// <summary>In the order of joining, the same on every client. A change makes a new array, so it is safe to loop over.</summary>
    public RoomPlayer[] Players { get; private set; } = [];

    public RoomPlayer[] OtherPlayers { get; private set; } = [];

    public int PlayerCount => Players.Length;

    public RoomPlayer? Master { get; internal set; }

    public RoomPlayer? Find(int number) => Array.Find(Players, player => player.Number == number);

    internal void SetPlayers(IEnumerable<RoomPlayer> players)
    {
        Players = [.. players];
        OtherPlayers = Array.FindAll(Players, player => !player.IsLocal);
    }
}
