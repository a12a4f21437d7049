/*
 * Keeps the current room in step with the relay: requests go out only while in a room, and
 * incoming messages update players, master and properties before listeners hear of them. A
 * property write shows locally first and is confirmed when the relay returns it. The handlers read
 * from a shared reader, so the order of the reads is the order of the fields in the message.
 */
namespace Torvane0.Realtime;

partial class RealtimeClient
{
    /// <summary>Higher codes are reserved.</summary>
    public const byte LastEventCode = 199;

    public bool InRoom => State == ClientState.InRoom;

    /// <summary>Reliable and in order. The content is null, a bool, int, float, double or string.</summary>
    public bool RaiseEvent(byte code, object? content, Receivers receivers, EventCaching caching = EventCaching.None) =>
        InRoom && code <= LastEventCode
        && Send(_writer.Begin(Op.Event).Write(code).Write((int)receivers).Write((int)caching).WriteValue(content));

    /// <summary>Only the master can give its role away.</summary>
    public bool SetMasterClient(RoomPlayer player) => InRoom && IsMasterClient && Send(_writer.Begin(Op.SetMaster).Write(player.Number));

    /// <summary>The master puts a player out of the room; he stays connected.</summary>
    public bool RemovePlayer(RoomPlayer player) => InRoom && IsMasterClient && Send(_writer.Begin(Op.Remove).Write(player.Number));

    internal bool SendProperty(PropertyHolder holder, string key, object? value)
    {
        // The join request already carries the properties as they were, so a key written since is
        // noted here and sent by OnJoined.
        if (State == ClientState.JoiningRoom && holder == LocalPlayer)
            _writtenWhileJoining.Add(key);
        int target = (holder as RoomPlayer)?.Number ?? 0;
        // False leaves the write uncounted in PropertyHolder, as no echo will come for it.
        // Comparing the holder rejects a player or room kept from an earlier stay.
        return InRoom && holder == HolderOf(target) && Send(_writer.Begin(Op.SetProperty).Write(target).Write(key).WriteValue(value));
    }

    private PropertyHolder? HolderOf(int target) => target == 0 ? CurrentRoom : CurrentRoom?.Find(target);

    private void OnPlayerEntered()
    {
        var player = new RoomPlayer(this, _reader.ReadInt(), Profile.Read(_reader));
        // Players announced before the join is answered are kept until OnJoined builds the room
        // with them.
        if (CurrentRoom is not { } room)
        {
            _foundInRoom.Add(player);
            return;
        }

        room.SetPlayers([.. room.Players, player]);
        Notify(player, static (listener, player) => listener.OnPlayerEnteredRoom(player));
    }

    private void OnPlayerLeft()
    {
        if (CurrentRoom is not { } room || room.Find(_reader.ReadInt()) is not { } leaver)
            return;
        // Compared first, because Master is replaced below.
        bool wasMaster = room.Master == leaver;
        room.SetPlayers(room.Players.Where(player => player != leaver));
        room.Master = room.Find(_reader.ReadInt());
        // Objects that belong to the room have owner 0, so they stay.
        DropObjects(shared => shared.OwnerNumber == leaver.Number);
        if (wasMaster)
            NotifyMaster(room);
        Notify(leaver, static (listener, player) => listener.OnPlayerLeftRoom(player));
    }

    private void OnMasterSet()
    {
        if (CurrentRoom is not { } room)
            return;
        room.Master = room.Find(_reader.ReadInt());
        NotifyMaster(room);
    }

    private void NotifyMaster(Room room)
    {
        // Silent when the number from the relay matched no player in the room.
        if (room.Master is { } master)
            Notify(master, static (listener, master) => listener.OnMasterClientSwitched(master));
    }

    private void OnProperty()
    {
        var (writer, holder, key, value) = (_reader.ReadInt(), HolderOf(_reader.ReadInt()), _reader.ReadName(), _reader.ReadValue());
        // After two own writes of a key the count is 2: the first echo lowers it to 1 and is not
        // shown, the second lowers it to 0 and is. Listeners are told either way, so the value
        // they get can differ from the table.
        holder?.Apply(key, value, isOwnWrite: writer == LocalPlayer.Number);
        var changed = new PropertyTable { [key] = value };
        if (holder is RoomPlayer player)
            Notify(listener => listener.OnPlayerPropertiesUpdate(player, changed));
        else if (holder is Room)
            Notify(listener => listener.OnRoomPropertiesUpdate(changed));
    }

    private void OnEvent()
    {
        var (code, content, sender) = (_reader.ReadByte(), _reader.ReadValue(), _reader.ReadInt());
        Notify(listener => listener.OnEvent(code, content, sender));
    }
}
