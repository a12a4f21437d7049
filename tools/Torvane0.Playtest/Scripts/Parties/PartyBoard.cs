using System.IO.MemoryMappedFiles;

namespace Torvane0.Playtest;

internal enum RelayState { Running, ToBeStopped, Stopped }

/// <summary>The memory that a party's processes share: how many frames each has played, and what they ask of one another.</summary>
internal sealed class PartyBoard : TimeProvider, IDisposable
{
    private const int FailedCell = 0;
    private const int RelayCell = 1;
    private const int RealTimeCell = 2;
    private const int FirstSeatCell = 3;
    private const long Left = long.MaxValue;

    private readonly MemoryMappedViewAccessor _cells;
    private readonly int _seats;
    private readonly DateTimeOffset _start;

    public PartyBoard(string path, int seats, DateTimeOffset start)
    {
        (_seats, _start) = (seats, start);
        var stream = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite);
        using var file = MemoryMappedFile.CreateFromFile(
            stream, null, (FirstSeatCell + seats) * sizeof(long), MemoryMappedFileAccess.ReadWrite, HandleInheritability.None, false);
        _cells = file.CreateViewAccessor();
    }

    public bool HasFailed => Read(FailedCell) != 0;

    public RelayState Relay
    {
        get => (RelayState)Read(RelayCell);
        set => Write(RelayCell, (long)value);
    }

    /// <summary>Until then nobody plays faster than the real clock.</summary>
    public DateTimeOffset RealTimeUntil
    {
        get => new(Read(RealTimeCell), TimeSpan.Zero);
        set => Write(RealTimeCell, value.UtcTicks);
    }

    public long SlowestFrame => Enumerable.Range(0, _seats).Min(seat => this[seat]);

    /// <summary>The frames that a seat has played, over all its launches.</summary>
    public long this[int seat]
    {
        get => Read(FirstSeatCell + seat);
        set => Write(FirstSeatCell + seat, value);
    }

    public DateTimeOffset TimeAt(long frame) => _start.AddTicks(frame * TimeSpan.TicksPerSecond / Time.StepsPerSecond);

    public override DateTimeOffset GetUtcNow() => TimeAt(SlowestFrame is var frame and not Left ? frame : 0).ToUniversalTime();

    /// <summary>Nobody waits for this seat any more; if its script did not hold, the others stop.</summary>
    public void Leave(int seat, bool held)
    {
        if (!held)
            Write(FailedCell, 1);
        this[seat] = Left;
    }

    public bool HasLeft(int seat) => this[seat] == Left;

    public void Dispose() => _cells.Dispose();

    private long Read(int cell) => _cells.ReadInt64(cell * sizeof(long));

    private void Write(int cell, long value) => _cells.Write(cell * sizeof(long), value);
}
