using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>A client's place in a party: the file of its <see cref="PartyBoard"/>, and its seat there.</summary>
public sealed record PartySeat(string Board, int Index, int Count, DateTimeOffset Start);

/// <summary>
/// Runs a party's clients in rounds of a few frames, as fast as the slowest. Each round ends with an answer from the relay, so a message
/// takes at most two rounds of game time however busy the machine is.
/// </summary>
internal sealed class Lockstep(PartySeat seat) : IPace
{
    private const int RoundFrames = 6;

    private static readonly TimeSpan RoundLength = TimeSpan.FromSeconds((double)RoundFrames / Time.StepsPerSecond);

    /// <summary>The relay misses a killed client by the real clock, after ten seconds.</summary>
    private static readonly TimeSpan RelayTimeout = TimeSpan.FromSeconds(11);

    private static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(3);

    private readonly PartyBoard _board = new(seat.Board, seat.Count, seat.Start);

    public int Seat => seat.Index;

    /// <summary>Counted over all launches, so the same number is the same moment on every client.</summary>
    public long Frame => _board[Seat];

    public DateTimeOffset Now => _board.TimeAt(Frame);

    public int[] PlayingSeats => [.. Enumerable.Range(0, seat.Count).Where(other => !_board.HasLeft(other))];

    public bool HasPartyFailed => _board.HasFailed;

    public void Keep()
    {
        long frame = Frame + 1;
        if (frame % RoundFrames != 0)
        {
            _board[Seat] = frame;
            return;
        }

        Multiplayer.CatchUp();
        _board[Seat] = frame;
        if (DateTimeOffset.UtcNow < _board.RealTimeUntil)
            Thread.Sleep(RoundLength);
        WaitUntil(() => _board.SlowestFrame >= frame);
    }

    /// <summary>Holds the others to real time until the relay has missed this client.</summary>
    public void PrepareToBeKilled()
    {
        if (Multiplayer.InRoom)
            _board.RealTimeUntil = DateTimeOffset.UtcNow + RelayTimeout;
    }

    public void StopRelay()
    {
        _board.Relay = RelayState.ToBeStopped;
        WaitUntil(() => _board.Relay == RelayState.Stopped);
    }

    private void WaitUntil(Func<bool> condition)
    {
        for (long start = Stopwatch.GetTimestamp(); !_board.HasFailed && !condition(); Thread.Sleep(1))
        {
            if (Stopwatch.GetElapsedTime(start) > LongestWait)
                throw new ScriptException("another client has stopped playing");
        }

        if (_board.HasFailed)
            throw new OperationCanceledException("another client has failed");
    }
}
