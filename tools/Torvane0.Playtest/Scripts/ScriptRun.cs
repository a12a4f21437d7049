using System.Collections.Concurrent;
using Torvane0.Backend;

namespace Torvane0.Playtest;

/// <summary>One launch of the real game, on the virtual clock unless people play on its backend too, and the stepping that every command is made of.</summary>
public sealed class ScriptRun : IDisposable
{
    /// <summary>How long a command waits for what it needs, in seconds of game time.</summary>
    public const float Patience = 15;

    public const string LoggedError = "the game logged an error";

    /// <summary>The relay hears of a cut line by the real clock.</summary>
    private static readonly TimeSpan CutTime = TimeSpan.FromMilliseconds(100);

    private readonly ConcurrentQueue<string> _errors = new();
    private readonly List<string> _toleratedErrors = [];
    private GameClient? _client;
    private UdpLink? _line;

    public ScriptRun(ScriptJob job)
    {
        Job = job;
        ApplicationExtension.Flavour = job.Flavour;
        Notes = new Notes(job.Notes);
        Pace = job.Seat is { } seat ? new Lockstep(seat) : job.Invite is null ? null : new RealPace();
        GameLoop.Reset(isVirtual: Pace is not RealPace);
        WallClock.Set(Pace?.Now ?? job.Clock, job.Zone is { } zone ? TimeZoneInfo.FindSystemTimeZoneById(zone) : null);
        Rng.Seed(job.Seed + job.NextLine);
        Log.Written += Record;
    }

    public ScriptJob Job { get; }

    public Notes Notes { get; }

    /// <summary>Set when other clients take part, since their time must pass together.</summary>
    public IPace? Pace { get; }

    public Faults Faults { get; } = new();

    /// <summary>The game is launched by the first command that needs it, so a script can first arrange the clock or the network.</summary>
    public GameClient Client => _client ??= Launch();

    public BackendHost Backend => Client.Backend ?? throw new ScriptException("this needs the embedded backend");

    /// <summary>Ends this process and plays the rest of the script in a new one.</summary>
    public (string Profile, bool Kill)? Restart { get; set; }

    /// <summary>Runs before every step, for commands that go on steering while the script does something else.</summary>
    public Action? EachFrame { get; set; }

    /// <summary>While set, it is given each logged error, and the run goes on.</summary>
    public Action<string>? ErrorTaker { get; set; }

    public void Step(int frames = 1)
    {
        _ = Client;
        for (int i = 0; i < frames; i++)
        {
            Pace?.Keep();
            EachFrame?.Invoke();
            GameLoop.Step();
            ThrowOnLoggedError();
        }
    }

    public void Seconds(float seconds) => Step((int)MathF.Round(seconds * Time.StepsPerSecond));

    /// <summary>Steps until the condition holds; false when time ran out first.</summary>
    public bool TryUntil(Func<bool> condition, float seconds = Patience, int everyFrames = 1)
    {
        _ = Client;
        for (int deadline = Time.Frame + (int)(seconds * Time.StepsPerSecond); !condition(); Step(everyFrames))
        {
            if (Time.Frame >= deadline)
                return false;
        }
        return true;
    }

    /// <summary>Steps until the condition holds, and fails with <paramref name="complaint"/> when time runs out first.</summary>
    public void Until(Func<bool> condition, string complaint, float seconds = Patience, int everyFrames = 1)
    {
        if (!TryUntil(condition, seconds, everyFrames))
            throw new ScriptException($"{complaint} after {seconds:0.#} s");
    }

    /// <summary>Steps until the task has ended, and passes on its failure.</summary>
    public void Await(Task task, float seconds = 120)
    {
        Until(() => task.IsCompleted, "the task has not ended", seconds);
        task.GetAwaiter().GetResult();
    }

    /// <summary>Plays one line of script, for commands and gallery pages that are made of others.</summary>
    public void Do(string line) => Do(ScriptLine.Parse("", line)!);

    public void Do(ScriptLine line) =>
        ScriptCommands.Execute(this, line.Command, [.. line.Arguments.Select(word => word with { Text = Notes.Expand(word.Text, this) })]);

    public void CutLine()
    {
        _line?.Break();
        Thread.Sleep(CutTime);
    }

    /// <summary>From now on, logged errors that hold this text do not fail the run.</summary>
    public void Tolerate(string text) => _toleratedErrors.Add(text);

    public void ForgetErrors() => _errors.Clear();

    public void ThrowOnLoggedError()
    {
        while (_errors.TryDequeue(out string? error))
        {
            if (_toleratedErrors.Exists(error.Contains))
                continue;
            if (ErrorTaker is null)
                throw new ScriptException($"{LoggedError}: {error}");
            ErrorTaker(error);
        }
    }

    public void Dispose() => _client?.Dispose();

    private GameClient Launch()
    {
        var folder = new DataFolder(Job.Data);
        var client = Job.Invite is { } invite
            ? GameClient.Join(folder, Job.Profile, Invite.Read(invite))
            : GameClient.Embed(folder, Job.Profile, options =>
                options with { Clock = WallClock.Provider, PaceFirstDownload = false, Middleware = Faults.Handle });
        var dial = Multiplayer.Dial;
        Multiplayer.Dial = inbox =>
        {
            var link = dial(inbox);
            _line = link as UdpLink;
            return link;
        };
        client.Launch(opensLinks: false);
        return client;
    }

    private void Record(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            _errors.Enqueue(message);
    }
}
