/*
 * Runs one room: admits and releases members, picks the master, and checks and passes on their
 * messages. The hub calls Admit on a join, Release on a departure and Handle for messages about
 * the room, one at a time. Handle sends each operation to a method that drops it, answers the
 * sender or broadcasts it. Properties, objects and cached messages are kept here because Admit
 * must replay them to later members. The writer is the hub's own, so each message must be sent or
 * copied before the next is begun.
 */
namespace Torvane0.Realtime;

/// <summary>A room on the relay: its members in the order they came, its master, and what a newcomer must be told.</summary>
internal sealed partial class HostedRoom(JoinRequest creation, MessageWriter writer)
{
    private readonly List<Session> _members = [];
    private readonly PropertyTable _properties = creation.Options.Properties;
    private readonly List<byte[]> _cachedEvents = [];
    /// <summary>
    /// One total for the cached events and the buffered calls of all objects; Cache adds to it and
    /// Forget subtracts.
    /// </summary>
    private int _cachedBytes;
    /// <summary>
    /// It never goes down: if player 3 leaves, the next to join is 4. Object ids contain these
    /// numbers, so reuse would let a newcomer's ids clash with older ones.
    /// </summary>
    private int _lastNumber;

    public string Name => creation.Target;

    public Session? Master { get; private set; }

    public bool IsEmpty => _members.Count == 0;

    /// <summary>
    /// A MaxPlayers of 0 sets no limit of its own, and the room then holds 255.
    /// </summary>
    public bool IsFull => _members.Count >= (creation.Options.MaxPlayers is > 0 and var capacity ? capacity : byte.MaxValue);

    public Session? Find(int number) => _members.Find(member => member.Number == number);

    public bool IsFoundBy(LobbyId lobby, LobbyFilter filter) =>
        lobby == creation.Lobby && !IsFull && filter.Matches(_properties, creation.Options.LobbyKeys);

    public void Admit(Session newcomer, Profile profile, bool isCreator)
    {
        (newcomer.Room, newcomer.Number, newcomer.Profile) = (this, ++_lastNumber, profile);
        Master ??= newcomer;
        // The newcomer joins the list after both rounds of introductions, so it is not introduced
        // to itself. It hears of the others before Op.Join, and of objects and cached events after
        // it, when it knows its own number and the master's.
        Broadcast(Introduce(newcomer).Written);
        foreach (var member in _members)
            newcomer.Send(Introduce(member));
        _members.Add(newcomer);

        newcomer.Send(writer.Begin(Op.Join).Write(isCreator).Write(newcomer.Number).Write(Master.Number)
            .Write(Name).Write(creation.Options.MaxPlayers).WriteTable(_properties));
        foreach (var hosted in _objects.Values)
            Replay(hosted, newcomer);
        foreach (var cached in _cachedEvents)
            newcomer.Sink.Send(cached);
    }

    public void Release(Session leaver)
    {
        // The leaver goes first, so that he cannot be chosen as master again and the broadcast
        // passes him by. The longest-standing member succeeds him. An emptied room reports master
        // 0 to nobody, and the hub then drops it.
        _members.Remove(leaver);
        leaver.Room = null;
        ForgetObjectsOf(leaver);
        if (Master == leaver)
            Master = _members.FirstOrDefault();
        Broadcast(writer.Begin(Op.PlayerLeft).Write(leaver.Number).Write(Master?.Number ?? 0).Written);
    }

    public void Handle(Session sender, Op op, MessageReader reader, ReadOnlySpan<byte> message)
    {
        switch (op)
        {
            case Op.SetMaster:
                HandOver(sender, Find(reader.ReadInt()));
                break;
            case Op.SetProperty:
                // Arguments are evaluated from left to right, so their order here is the order of
                // the fields in the message.
                SetProperty(sender, reader.ReadInt(), reader.ReadName(), reader.ReadValue());
                break;
            case Op.Event:
                Raise(sender, reader.ReadByte(), (Receivers)reader.ReadInt(), (EventCaching)reader.ReadInt(), reader.ReadValue());
                break;
            case Op.Create:
                Create(sender, new HostedObject(reader.ReadLong(), reader.ReadInt(), reader.ReadName()));
                break;
            case Op.Destroy:
                Destroy(sender, reader.ReadLong());
                break;
            case Op.Call:
                Call(sender, reader, message);
                break;
            case Op.Stream:
                Stream(sender, reader);
                break;
        }
    }

    private MessageWriter Introduce(Session member) => member.Profile.Write(writer.Begin(Op.PlayerEntered).Write(member.Number));

    private void HandOver(Session sender, Session? successor)
    {
        if (sender != Master || successor is null || successor == Master)
            return;
        Master = successor;
        Broadcast(writer.Begin(Op.SetMaster).Write(successor.Number).Written);
    }

    private void SetProperty(Session sender, int target, string key, object? value)
    {
        if ((target == 0 ? _properties : Find(target)?.Profile.Properties) is not { } table)
            return;
        var previous = table.GetValueOrDefault(key);
        // The value is put in before it is judged, because Size measures the table as it stands; a
        // refused value is replaced by the previous one before anything is sent.
        table.Put(key, value);
        bool isForbidden = target == 0 && sender != Master && creation.Rules.MasterOnlyKeys.Contains(key);
        bool isRefused = isForbidden || table.Size > Limits.TableBytes;
        if (isRefused)
            table.Put(key, previous);

        // The writer already shows its own value, so a refusal tells it the true one.
        writer.Begin(Op.SetProperty).Write(sender.Number).Write(target).Write(key).WriteValue(isRefused ? previous : value);
        if (isRefused)
            sender.Send(writer);
        else
            Broadcast(writer.Written);
    }

    private void Raise(Session sender, byte code, Receivers receivers, EventCaching caching, object? content)
    {
        if (code > RealtimeClient.LastEventCode || (sender != Master && creation.Rules.MasterOnlyEvents.Contains(code)))
            return;
        writer.Begin(Op.Event).Write(code).WriteValue(content).Write(sender.Number);
        if (receivers == Receivers.Master)
        {
            // A room with a sender in it has a master. These events return here, so they are not
            // cached whatever the caching argument says.
            Master!.Send(writer);
            return;
        }

        // Any value other than Master and All means everybody but the sender.
        Broadcast(writer.Written, except: receivers == Receivers.All ? null : sender);
        if (caching == EventCaching.AddToRoomCache)
            Cache(_cachedEvents, writer.Written);
    }

    private void Cache(List<byte[]> cache, ReadOnlySpan<byte> message)
    {
        // A message that does not fit was still delivered to the present members; later ones will
        // not receive it.
        if (_cachedBytes + message.Length > Limits.CachedBytesPerRoom)
            return;
        _cachedBytes += message.Length;
        // Copied, because the span lies in a buffer that the next message reuses.
        cache.Add(message.ToArray());
    }

    private void Broadcast(ReadOnlySpan<byte> message, Session? except = null, bool isReliable = true)
    {
        foreach (var member in _members)
        {
            // A RemotePeer may close itself while sending. Its departure comes back through the
            // server's inbox, so the member list does not change during this loop.
            if (member != except)
                member.Sink.Send(message, isReliable);
        }
    }
}
