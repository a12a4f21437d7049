namespace Torvane0.Realtime;

/// <summary>An object that exists on every client of a room. A player's goes when he leaves; the room's is driven by its master.</summary>
public sealed class RoomObject
{
    private readonly RealtimeClient _client;
    private (int Sender, int Tick) _latest;

    internal RoomObject(RealtimeClient client, long id, int ownerNumber, string path) =>
        (_client, Id, OwnerNumber, Path) = (client, id, ownerNumber, path);

    public long Id { get; }

    /// <summary>The template that each client makes its copy from.</summary>
    public string Path { get; }

    public bool BelongsToRoom => OwnerNumber == 0;

    /// <summary>The player who writes its stream and may destroy it.</summary>
    public RoomPlayer? Controller => BelongsToRoom ? _client.CurrentRoom?.Master : _client.CurrentRoom?.Find(OwnerNumber);

    public bool IsMine => _client.IsOffline || ControllerNumber == _client.LocalPlayer.Number;

    public bool IsMadeHere => CreatorOf(Id) == _client.LocalPlayer.Number;

    /// <summary>What stands for it on this client.</summary>
    public IObjectCopy? Copy { get; set; }

    internal int OwnerNumber { get; }

    private int? ControllerNumber => BelongsToRoom ? _client.CurrentRoom?.Master?.Number : OwnerNumber;

    /// <summary>Each client numbers its own creations, so it need not wait for the relay.</summary>
    internal static long MakeId(int creator, int serial) => (long)serial << 32 | (uint)creator;

    internal static int CreatorOf(long id) => (int)id;

    /// <summary>False for a state that a newer one has overtaken, or that a former master sent.</summary>
    internal bool TakeTurn(int sender, int tick)
    {
        if (sender != ControllerNumber || (sender == _latest.Sender && tick <= _latest.Tick))
            return false;
        _latest = (sender, tick);
        return true;
    }
}

/// <summary>One client's copy of a <see cref="RoomObject"/>.</summary>
public interface IObjectCopy
{
    /// <summary>Writes the state on the controller, reads it on the others. Nothing is sent when nothing is written.</summary>
    void OnStream(StateStream stream);

    void OnCall(string name, object?[] arguments);

    void OnDestroyed();
}
