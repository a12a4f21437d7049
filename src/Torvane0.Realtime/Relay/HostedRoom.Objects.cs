/*
 * Keeps the room's networked objects and relays what members do to them. HostedRoom.Handle passes
 * each create, destroy, call or stream message here; it is checked against the object table and
 * then broadcast. Replay uses the same table to tell a newcomer of each object and its buffered
 * calls. The shared writer holds one message at a time, so what Announce returns must be sent
 * before another is begun.
 */
namespace Torvane0.Realtime;

partial class HostedRoom
{
    private readonly OrderedDictionary<long, HostedObject> _objects = [];

    private bool Controls(Session member, HostedObject hosted) => hosted.Owner == 0 ? member == Master : hosted.Owner == member.Number;

    private void Create(Session sender, HostedObject hosted)
    {
        // The low half of an id names its creator: serial 5 by player 2 is 5 * 2^32 + 2, and gives
        // back 2. A repeated id gets no answer, because a Destroy would name the object that
        // already stands.
        if (RoomObject.CreatorOf(hosted.Id) != sender.Number || _objects.ContainsKey(hosted.Id))
            return;
        if (!Controls(sender, hosted) || _objects.Count >= Limits.ObjectsPerRoom)
        {
            // The sender has made its copy already, perhaps as a master that has just been replaced.
            sender.Send(writer.Begin(Op.Destroy).Write(hosted.Id));
            return;
        }

        _objects.Add(hosted.Id, hosted);
        Broadcast(Announce(hosted).Written, except: sender);
    }

    private void Destroy(Session sender, long id)
    {
        if (!_objects.TryGetValue(id, out var hosted))
            return;
        if (!Controls(sender, hosted))
        {
            // The refused sender is sent the creation and the buffered calls again, so that it can
            // restore a copy it has already removed.
            Replay(hosted, sender);
            return;
        }

        Forget(hosted);
        Broadcast(writer.Begin(Op.Destroy).Write(id).Written, except: sender);
    }

    /// <summary>Any member may call any object: a rescuer revives somebody else's character.</summary>
    private void Call(Session sender, MessageReader reader, ReadOnlySpan<byte> message)
    {
        long id = reader.ReadLong();
        bool isBuffered = reader.ReadBool();
        // Read only to be checked, so that no other member is handed a malformed call.
        reader.ReadName();
        reader.ReadList<object?>();
        if (!_objects.TryGetValue(id, out var hosted))
            return;
        // A buffered call returns to its sender too, so it takes the same place in the relay's
        // order for all members.
        Broadcast(message, except: isBuffered ? null : sender);
        if (isBuffered)
            Cache(hosted.BufferedCalls, message);
    }

    private void Stream(Session sender, MessageReader reader)
    {
        int header = writer.Begin(Op.Stream).Write(sender.Number).Write(reader.ReadInt()).Length;
        while (!reader.IsAtEnd)
        {
            long id = reader.ReadLong();
            var state = reader.ReadBytes();
            // The state was read before this check, so a skipped entry still leaves the reader at
            // the next id.
            if (_objects.TryGetValue(id, out var hosted) && Controls(sender, hosted))
                writer.Write(id).WriteBytes(state.Span);
        }

        if (writer.Length > header)
            Broadcast(writer.Written, except: sender, isReliable: false);
    }

    private MessageWriter Announce(HostedObject hosted) => writer.Begin(Op.Create).Write(hosted.Id).Write(hosted.Owner).Write(hosted.Path);

    private void Replay(HostedObject hosted, Session member)
    {
        member.Send(Announce(hosted));
        foreach (var call in hosted.BufferedCalls)
            member.Sink.Send(call);
    }

    private void ForgetObjectsOf(Session leaver)
    {
        // The list is a copy because Forget removes from the table being searched. Numbers start
        // at 1, so the room's objects, with owner 0, stay.
        foreach (var hosted in _objects.Values.Where(hosted => hosted.Owner == leaver.Number).ToList())
            Forget(hosted);
    }

    private void Forget(HostedObject hosted)
    {
        _objects.Remove(hosted.Id);
        // Gives the calls' bytes back to the allowance that they share with the cached events.
        _cachedBytes -= hosted.BufferedCalls.Sum(call => call.Length);
    }

    /// <param name="Owner">A player's number, or 0 for the room.</param>
    private sealed record HostedObject(long Id, int Owner, string Path)
    {
        public List<byte[]> BufferedCalls { get; } = [];
    }
}
