/*
 * Turns each client message into changes to channels and rooms, and into replies. Receive reads
 * the operation and checks it against the session's state; Handle then answers it or passes it to
 * the session's room. Joining finds or makes a room in the session's channel, and leaving removes
 * the room once it is empty. Close ends a session by whichever way it goes, and may be called
 * twice. One reader and one writer serve all sessions and rooms, so a message must be finished
 * before the next is received.
 */
namespace Torvane0.Realtime;

/// <summary>The relay without its network: channels, lobbies and rooms. It belongs to one thread.</summary>
public sealed class RelayHub
{
    /// <summary>
    /// Rooms by channel and then by name, in the order of creation, which lets a random join take
    /// the oldest match. A channel has an entry only while it has a room.
    /// </summary>
    private readonly Dictionary<string, OrderedDictionary<string, HostedRoom>> _channels = [];
    private readonly MessageReader _reader = new();
    private readonly MessageWriter _writer = new();
    /// <summary>
    /// Counts the open sessions that have said hello, over all channels.
    /// </summary>
    private int _playersOnline;

    /// <summary>A client that breaks the protocol is dropped; one that merely asks too late or without the right is ignored.</summary>
    internal void Receive(Session session, ReadOnlyMemory<byte> message)
    {
        if (session.IsClosed)
            return;
        try
        {
            var op = (Op)_reader.Open(message).ReadInt();
            // Hello must come first and just once: without a channel any other operation fails
            // this test, and with one a second Hello does.
            if (message.Length > Limits.MessageBytes || !Enum.IsDefined(op) || (session.Channel is null) != (op == Op.Hello))
                throw new InvalidDataException();
            Handle(session, op, message.Span);
        }
        catch (InvalidDataException)
        {
            Close(session);
        }
    }

    internal void Close(Session session)
    {
        if (session.IsClosed)
            return;
        // Set before anything else, so that a second call does nothing and the player is not
        // subtracted twice.
        session.IsClosed = true;
        LeaveRoom(session);
        if (session.Channel is not null)
            _playersOnline--;
        session.Sink.Close();
    }

    private void Handle(Session session, Op op, ReadOnlySpan<byte> message)
    {
        switch (op)
        {
            case Op.Hello:
                session.Channel = _reader.ReadName();
                session.Send(_writer.Begin(op).Write(++_playersOnline));
                break;
            case Op.Goodbye:
                Close(session);
                break;
            case Op.Sync:
                session.Send(_writer.Begin(op));
                break;
            case Op.JoinLobby:
                session.Send(_writer.Begin(op).Write(_playersOnline));
                break;
            case Op.Join:
                Join(session, JoinRequest.Read(_reader));
                break;
            case Op.Leave:
                Dismiss(session);
                break;
            case Op.Remove:
                // The number is read only for a master; from anybody else the request is ignored.
                if (session.Room is { } room && room.Master == session && room.Find(_reader.ReadInt()) is { } unwanted)
                    Dismiss(unwanted);
                break;
            default:
                session.Room?.Handle(session, op, _reader, message);
                break;
        }
    }

    private void Join(Session session, JoinRequest request)
    {
        // A new table is not stored until the join has succeeded, so a failed one leaves no empty
        // channel behind.
        var rooms = _channels.GetValueOrDefault(session.Channel!) ?? [];
        var (room, error) = session.Room is not null ? (null, JoinError.InvalidRequest)
            : request.Kind == JoinKind.Random ? FindRandom(rooms.Values, request.Lobby, request.Target)
            : FindNamed(rooms.GetValueOrDefault(request.Target) ?? FindSubstitute(rooms.Values, request), request);
        if (room is null)
        {
            session.Send(_writer.Begin(Op.JoinFailed).Write((int)request.Kind).Write(error));
            return;
        }

        _channels[session.Channel!] = rooms;
        // TryAdd succeeds only for a room just made, which marks its creator. The key is the
        // room's own name, since a substitute's differs from the one requested.
        room.Admit(session, request.Player, isCreator: rooms.TryAdd(room.Name, room));
    }

    /// <summary>
    /// NoMatch accompanies a found room too; Join reads the error only when the room is null.
    /// </summary>
    private static (HostedRoom?, short) FindRandom(IEnumerable<HostedRoom> oldestFirst, LobbyId lobby, string conditions) =>
        LobbyFilter.Parse(conditions) is { } filter
            ? (oldestFirst.FirstOrDefault(room => room.IsFoundBy(lobby, filter)), JoinError.NoMatch)
            : (null, JoinError.InvalidRequest);

    private static HostedRoom? FindSubstitute(IEnumerable<HostedRoom> oldestFirst, JoinRequest request) =>
        request is { Kind: JoinKind.JoinOrCreate, Substitute: { } conditions } ? FindRandom(oldestFirst, request.Lobby, conditions).Item1 : null;

    /// <summary>
    /// The order of the cases matters. With no room, Join fails before the name is checked, and the
    /// other kinds need a name of valid length to make one. With a room, Create fails with
    /// RoomExists even if it is also full.
    /// </summary>
    private (HostedRoom?, short) FindNamed(HostedRoom? room, JoinRequest request) => (room, request.Kind) switch
    {
        (null, JoinKind.Join) => (null, JoinError.RoomNotFound),
        (null, _) when request.Target.Length is 0 or > Limits.NameLength => (null, JoinError.InvalidRequest),
        (null, _) => (new HostedRoom(request, _writer), default),
        (_, JoinKind.Create) => (null, JoinError.RoomExists),
        ({ IsFull: true }, _) => (null, JoinError.RoomFull),
        _ => (room, default),
    };

    private void Dismiss(Session session)
    {
        if (session.Room is null)
            return;
        // Leaving comes first, so the session is out of the room when it is told so.
        LeaveRoom(session);
        session.Send(_writer.Begin(Op.Leave));
    }

    private void LeaveRoom(Session session)
    {
        if (session.Room is not { } room)
            return;
        room.Release(session);
        if (!room.IsEmpty)
            return;
        // The channel's entry goes with its last room, so names that clients make up do not pile
        // up here.
        var rooms = _channels[session.Channel!];
        rooms.Remove(room.Name);
        if (rooms.Count == 0)
            _channels.Remove(session.Channel!);
    }
}
