namespace Torvane0.Realtime;

partial class RealtimeClient
{
    /// <summary>The most that an object's id and the length of its state add to a message.</summary>
    private const int StreamEntryOverhead = 12;

    private readonly OrderedDictionary<long, RoomObject> _objects = [];
    private readonly List<RoomObject> _streaming = [];
    private readonly MessageWriter _batch = new();
    private readonly StateStream _stream = new();
    private int _lastSerial;
    private int _tick;

    /// <summary>Makes this client's copy of an object that another client has created.</summary>
    public Action<RoomObject>? OnObjectCreated { get; set; }

    public IReadOnlyCollection<RoomObject> Objects => _objects.Values;

    /// <summary>
    /// The caller makes its own copy. Null when neither in a room nor offline, and for a room's object unless this is the master.
    /// </summary>
    public RoomObject? CreateObject(string path, bool belongsToRoom)
    {
        if (!(InRoom || IsOffline) || (belongsToRoom && !IsMasterClient))
            return null;
        long id = RoomObject.MakeId(LocalPlayer.Number, ++_lastSerial);
        var shared = new RoomObject(this, id, belongsToRoom ? 0 : LocalPlayer.Number, path);
        _objects.Add(shared.Id, shared);
        if (InRoom)
            Send(_writer.Begin(Op.Create).Write(shared.Id).Write(shared.OwnerNumber).Write(path));
        return shared;
    }

    /// <summary>Destroys it on every client, here inside the call. Only its controller can.</summary>
    public bool DestroyObject(RoomObject shared)
    {
        if (!shared.IsMine || !_objects.ContainsKey(shared.Id))
            return false;
        if (InRoom)
            Send(_writer.Begin(Op.Destroy).Write(shared.Id));
        Drop(shared);
        return true;
    }

    /// <summary>Reliable, and in order with creations, events and properties.</summary>
    public bool Call(RoomObject shared, string name, CallTarget target, params object?[] arguments)
    {
        if (!InRoom || !_objects.ContainsKey(shared.Id))
            return false;
        Send(_writer.Begin(Op.Call).Write(shared.Id).Write(target == CallTarget.AllBufferedViaServer).Write(name).WriteList(arguments));
        if (target == CallTarget.All)
            shared.Copy?.OnCall(name, arguments);
        return true;
    }

    /// <summary>Sends the state of every object that this client controls, several to a datagram. Alone, nothing is even written.</summary>
    public void SendStreams()
    {
        if (!InRoom || CurrentRoom!.PlayerCount < 2)
            return;
        _streaming.Clear();
        _streaming.AddRange(_objects.Values);
        int header = _batch.Begin(Op.Stream).Write(++_tick).Length;
        foreach (var shared in _streaming)
        {
            if (!shared.IsMine || shared.Copy is not { } copy)
                continue;
            Guard(copy, _stream.BeginWrite(), static (copy, stream) => copy.OnStream(stream));
            if (_batch.Length + _stream.Written.Length + StreamEntryOverhead > Limits.DatagramBytes)
                SendBatch(header);
            if (_stream.Written.Length is > 0 and < Limits.MessageBytes - Limits.DatagramBytes)
                _batch.Write(shared.Id).WriteBytes(_stream.Written);
        }

        SendBatch(header);
    }

    private void SendBatch(int header)
    {
        if (_batch.Length > header)
            _connection?.Link.Send(_batch.Written, isReliable: false);
        _batch.Begin(Op.Stream).Write(_tick);
    }

    private void OnCreate()
    {
        var shared = new RoomObject(this, _reader.ReadLong(), _reader.ReadInt(), _reader.ReadName());
        if (_objects.TryAdd(shared.Id, shared))
            OnObjectCreated?.Invoke(shared);
    }

    private void OnDestroy()
    {
        if (_objects.TryGetValue(_reader.ReadLong(), out var shared))
            Drop(shared);
    }

    private void OnCall()
    {
        var (id, _, name, arguments) = (_reader.ReadLong(), _reader.ReadBool(), _reader.ReadName(), _reader.ReadList<object?>());
        if (_objects.GetValueOrDefault(id)?.Copy is { } copy)
            Guard(copy, (name, arguments), static (copy, call) => copy.OnCall(call.name, call.arguments));
    }

    private void OnStream()
    {
        var (sender, tick) = (_reader.ReadInt(), _reader.ReadInt());
        while (!_reader.IsAtEnd)
        {
            var (id, state) = (_reader.ReadLong(), _reader.ReadBytes());
            if (_objects.TryGetValue(id, out var shared) && shared.Copy is { } copy && shared.TakeTurn(sender, tick))
                Guard(copy, _stream.BeginRead(state), static (copy, stream) => copy.OnStream(stream));
        }
    }

    private void DropObjects(Func<RoomObject, bool> isDoomed)
    {
        foreach (var shared in _objects.Values.Where(isDoomed).ToList())
            Drop(shared);
    }

    private void Drop(RoomObject shared)
    {
        if (_objects.Remove(shared.Id) && shared.Copy is { } copy)
            Guard(copy, 0, static (copy, _) => copy.OnDestroyed());
    }
}
