/*
 * Moves time, ends launches and disturbs the network for a script. The clock commands shift
 * WallClock; restart, kill and quit leave their request in run.Restart; the network commands go
 * through run.Backend, run.Faults or the party's Lockstep. A check that fails or a clock change
 * that cannot be read ends in a ScriptException.
 */
namespace Torvane0.Playtest;

/// <summary>Time, the process and the network round the game.</summary>
internal static class WorldCommands
{
    [ScriptCommand("frames", "lets frames pass")]
    private static void Frames(ScriptRun run, int count) => run.Step(count);

    [ScriptCommand("seconds", "lets game time pass")]
    private static void Seconds(ScriptRun run, float count) => run.Seconds(count);

    [ScriptCommand("clock",
        "sets the wall clock ahead: +1d, +3h, +10m, +30s, or to the next 15:00, Friday or 27th; a match keeps its own time")]
    private static void Clock(ScriptRun run, string change)
    {
        // The forms are tried in turn. +10m is 10 * 60 = 600 seconds. A time of day wraps past
        // midnight, so 15:00 asked for at 16:00 is 23 hours on. Friday from a Monday is (5 - 1 +
        // 7) % 7 = 4 days, and 0 on a Friday. Dates stop at 28 because each month has those, so 31
        // days of looking find one: 27th from 28 January is 30 days on.
        if (change is ['+', .. var digits, var unit]
            && double.TryParse(digits, out double amount) && "smhd".IndexOf(unit) is >= 0 and var i)
            WallClock.Advance(TimeSpan.FromSeconds(amount * new[] { 1, 60, 3600, 86400 }[i]));
        else if (TimeOnly.TryParse(change, out var time))
            WallClock.Advance(time - TimeOnly.FromDateTime(WallClock.Now));
        else if (Enum.TryParse(change, out DayOfWeek day))
            WallClock.Advance(TimeSpan.FromDays((day - WallClock.Now.DayOfWeek + 7) % 7));
        else if ((change.EndsWith("th") || change == "1st") && int.TryParse(change[..^2], out int date) && date is > 0 and <= 28)
            WallClock.Advance(TimeSpan.FromDays(Enumerable.Range(0, 31).First(days => WallClock.Now.AddDays(days).Day == date)));
        else
            throw new ScriptException($"\"{change}\" is not a span such as +1d, a time of day, a day of the week or a date such as 27th");
    }

    /// <summary>
    /// The moment stays as it is and the zone changes, so local time jumps; an unknown name throws.
    /// </summary>
    [ScriptCommand("zone", "moves the device to another time zone, with its daylight saving: zone America/Los_Angeles")]
    private static void Zone(ScriptRun run, string name) => WallClock.Set(WallClock.UtcNow, TimeZoneInfo.FindSystemTimeZoneById(name));

    [ScriptCommand("clock-until",
        "moves the wall clock on by hours until a value is true or above 0, or compares: clock-until SpecialEventService.IsNow(KeyFes)")]
    private static void ClockUntil(ScriptRun run, string path, string? relation = null, string expected = "")
    {
        const int CalendarHours = 13 * 7 * 24;
        // A value that already holds leaves the clock alone. Otherwise it moves an hour at a time,
        // up to 13 * 7 * 24 = 2184 hours, so a condition that cannot come true does not loop for
        // ever.
        for (int hours = 0; !IsThere(); hours++)
            WallClock.Advance(hours < CalendarHours ? TimeSpan.FromHours(1) : throw new ScriptException("that is not in the calendar"));

        // Without a relation, true or an int above 0 counts; with one, the expected word is taken
        // as unquoted.
        bool IsThere() =>
            relation is null ? GameValue.Read(path) is true or > 0 : StateCommands.Holds(path, relation, new Word(expected, false));
    }

    [ScriptCommand("restart", "closes the window and launches again, with another profile if one is named")]
    private static void Restart(ScriptRun run, string? profile = null) => run.Restart = (profile ?? run.Job.Profile, Kill: false);

    [ScriptCommand("kill", "ends the process without warning and launches again")]
    private static void Kill(ScriptRun run) => run.Restart = (run.Job.Profile, Kill: true);

    [ScriptCommand("quit", "closes the window; the game is launched again only if a later line needs it")]
    private static void Quit(ScriptRun run) => Restart(run);

    [ScriptCommand("minimise", "goes to the background for some seconds and comes back; a party's other clients play on")]
    private static void Minimise(ScriptRun run, float seconds)
    {
        run.Step();
        App.SetPaused(true);
        run.Step();
        // Counts the frames in which the game stood still, not those stepped for others. The
        // equality below cuts the line once, when they add up to KeepAliveSeconds.
        int still = 0;
        for (int left = (int)(seconds * Time.StepsPerSecond); left > 0; left--)
        {
            if (MatchRoomService.AreOthersWaiting)
            {
                run.Step();
                continue;
            }

            // The game takes no step here, so the frame is accounted for by hand: in a party Keep
            // raises this seat's frame on the board, without which the others would wait for it,
            // and the wall clock moves on by one frame.
            run.Pace?.Keep();
            WallClock.Pass(TimeSpan.FromSeconds(Time.UnscaledDelta));
            if (++still == Multiplayer.KeepAliveSeconds * Time.StepsPerSecond)
                run.CutLine();
        }
        App.SetPaused(false);
        run.Step();
    }

    [ScriptCommand("backend", "stop, start, maintenance or open")]
    private static void Backend(ScriptRun run, BackendChange change)
    {
        var backend = run.Backend;
        if (change is BackendChange.Stop or BackendChange.Start)
            Blocking.Run(() => change == BackendChange.Stop ? backend.StopAsync() : backend.ResumeAsync());
        else
            backend.Maintenance = change == BackendChange.Maintenance;
    }

    [ScriptCommand("relay-down", "stops the relay alone, until the backend is next started")]
    private static void RelayDown(ScriptRun run)
    {
        // A party's backend is started by Party.Play, so Lockstep asks for the stop on the board
        // and waits until it is done.
        if (run.Pace is Lockstep party)
            party.StopRelay();
        else
            run.Backend.StopRelay();
    }

    [ScriptCommand("cut", "breaks this client's line to the relay; it can connect again")]
    private static void Cut(ScriptRun run) => run.CutLine();

    /// <summary>
    /// Rules are kept by their text, so none lifts a fault when given the same text as before.
    /// </summary>
    [ScriptCommand("fault", "spoils requests whose path holds the text: error, rubbish, drop, cut, or none")]
    private static void Fault(ScriptRun run, string path, Fault fault) => run.Faults.Set(path, fault);

    [ScriptCommand("requests", "checks how many requests of this launch had the text in their path")]
    private static void Requests(ScriptRun run, string path, int count)
    {
        string[] seen = [.. run.Faults.Requests.Where(request => request.Contains(path))];
        if (seen.Length != count)
            throw new ScriptException($"{seen.Length} requests: {string.Join(' ', seen.Take(10))}");
    }

    [ScriptCommand("latency", "makes every request and file operation take this much game time")]
    private static void Latency(ScriptRun run, float seconds) => Background.VirtualLatency = seconds;

    [ScriptCommand("tolerate", "logged errors that hold this text no longer fail this launch")]
    private static void Tolerate(ScriptRun run, string text) => run.Tolerate(text);

    private enum BackendChange { Stop, Start, Maintenance, Open }
}
