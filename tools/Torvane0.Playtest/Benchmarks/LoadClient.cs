/*
 * Joins a room, creates its share of the objects and serves as the copy of the objects there, so
 * OnStream writes its own states and reads those of others. The caller drives it by calling Step
 * often: each call dispatches what has arrived, and on a new beat sends the streams and one
 * numbered event if IsSending is set. Delays, bytes and events gather meanwhile for the caller to
 * read.
 */
using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>One player of the relay benchmark. Ten times a second it raises an event and streams one object, or a hundred.</summary>
internal sealed class LoadClient : IRealtimeListener, IObjectCopy
{
    private const int MasterObjects = 100;
    private const double SendInterval = 100;

    // The mix of a character's 54 values, the last of which is the time of sending.
    private const int Numbers = 28;
    private const int Fractions = 8;
    private const int Flags = 5;
    /// <summary>
    /// These 12 texts, 28 whole numbers, 8 fractions, 5 flags and the time make up the 54.
    /// </summary>
    private static readonly string[] Texts = [Guid.NewGuid().ToString(), "", "ろべち", "", "1,2", "", "ろべち", "", "", "", "", ""];

    /// <summary>
    /// Shared by all clients, as a delay is the reader's time less the writer's. Both must
    /// therefore live in the same process.
    /// </summary>
    private static readonly Stopwatch Clock = Stopwatch.StartNew();

    private readonly RealtimeClient _client = new();
    private readonly string _room;
    private readonly int _roomSize;
    private readonly double _phase;
    /// <summary>
    /// The last event number by sender number, which must not exceed the room size.
    /// </summary>
    private readonly int[] _lastEventFrom;
    private Inbox _inbox = null!;
    private long _lastBeat;
    private long _bytesBefore;

    /// <param name="phase">When in each interval it sends, from 0 to 1.</param>
    public LoadClient(LinkOptions link, string room, int roomSize, double phase)
    {
        (_room, _roomSize, _phase, _lastEventFrom) = (room, roomSize, phase, new int[roomSize + 1]);
        _client.OnObjectCreated = shared => shared.Copy = this;
        _client.AddListener(this);
        // The callbacks are in place before the connection starts. _inbox is null until the client
        // calls this factory, and the byte counts need it.
        _client.Connect(inbox => new UdpLink(link, _inbox = inbox));
    }

    /// <summary>
    /// The master creates 100 objects and each other player one, so a room of 10 is complete at
    /// 109.
    /// </summary>
    public bool IsReady => _client.Objects.Count == MasterObjects + _roomSize - 1;

    public bool IsSending { get; set; }

    /// <summary>From the writing of each state to its reading here, in milliseconds.</summary>
    public List<double> Delays { get; } = new(8192);

    public long BytesMeasured => _inbox.BytesReceived - _bytesBefore;

    public int EventsSent { get; private set; }

    /// <summary>Only those that came once and in order.</summary>
    public int EventsReceived { get; private set; }

    /// <summary>
    /// The event counts are not reset and cover the client's whole life.
    /// </summary>
    public void StartMeasuring()
    {
        Delays.Clear();
        _bytesBefore = _inbox.BytesReceived;
    }

    public void Step()
    {
        _client.Dispatch();
        // With a phase of 0.5, 1234 ms give 12.84 and so beat 12; beat 13 begins at 1250 ms.
        // Different phases spread the clients over the interval.
        long beat = (long)(Clock.Elapsed.TotalMilliseconds / SendInterval + _phase);
        // The beat is stored even while not sending. A Step that comes several beats late sends
        // once and does not catch up.
        if (Interlocked.Exchange(ref _lastBeat, beat) == beat || !IsSending)
            return;
        _client.SendStreams();
        _client.RaiseEvent(1, ++EventsSent, Receivers.Others);
        _client.Flush();
    }

    public void OnConnectedToMaster() => _client.JoinOrCreateRoom(_room);

    public void OnJoinedRoom()
    {
        for (int left = _client.IsMasterClient ? MasterObjects : 1; left > 0; left--)
            _client.CreateObject("character", belongsToRoom: _client.IsMasterClient)!.Copy = this;
    }

    public void OnEvent(byte code, object? content, int senderNumber)
    {
        // Of 1, 2, 4, 5 the 4 is not counted, but the 5 is, as the 4 has become the last number. A
        // repeated 5 is not counted either.
        if ((int)content! == _lastEventFrom[senderNumber] + 1)
            EventsReceived++;
        _lastEventFrom[senderNumber] = (int)content;
    }

    public void OnStream(StateStream stream)
    {
        if (stream.IsWriting)
            Write(stream);
        else
            Read(stream);
    }

    public void OnCall(string name, object?[] arguments) { }

    public void OnDestroyed() { }

    private static void Write(StateStream stream)
    {
        for (int i = 0; i < Numbers; i++)
            stream.SendNext(i * 6);
        for (int i = 0; i < Fractions; i++)
            stream.SendNext(i / 3f);
        for (int i = 0; i < Flags; i++)
            stream.SendNext(i == 0);
        foreach (string text in Texts)
            stream.SendNext(text);
        stream.SendNext(Clock.Elapsed.TotalMilliseconds);
    }

    private void Read(StateStream stream)
    {
        // The order and types must match Write exactly, since the time of sending comes last and
        // is reached only by reading all the values before it.
        for (int i = 0; i < Numbers; i++)
            stream.ReceiveNext<int>();
        for (int i = 0; i < Fractions; i++)
            stream.ReceiveNext<float>();
        for (int i = 0; i < Flags; i++)
            stream.ReceiveNext<bool>();
        for (int i = 0; i < Texts.Length; i++)
            stream.ReceiveNext<string>();
        Delays.Add(Clock.Elapsed.TotalMilliseconds - stream.ReceiveNext<double>());
    }
}
