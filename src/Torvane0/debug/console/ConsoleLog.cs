namespace Torvane0.Debugging;

public enum ConsoleLogType { Log, Warning, Error, Exception }

/// <param name="Count">How many times in a row it was written.</param>
public sealed record ConsoleEntry(ConsoleLogType Type, string Message, string StackTrace, int Count = 1);

/// <summary>The latest lines of the log, which any thread may write.</summary>
public sealed class ConsoleLog
{
    public const int Capacity = 500;

    private const string TraceStart = "   at ";

    private readonly List<ConsoleEntry> _entries = [];

    /// <summary>Changes with every line.</summary>
    public int Version { get; private set; }

    /// <summary>A copy, oldest first.</summary>
    public List<ConsoleEntry> Entries
    {
        get
        {
            lock (_entries)
                return [.. _entries];
        }
    }

    public void Add(LogLevel level, string text)
    {
        var entry = Parse(level, text);
        lock (_entries)
        {
            if (_entries is [.., var last] && last with { Count = 1 } == entry)
                _entries[^1] = last with { Count = last.Count + 1 };
            else
                _entries.Add(entry);
            if (_entries.Count > Capacity)
                _entries.RemoveAt(0);
            Version++;
        }
    }

    private static ConsoleEntry Parse(LogLevel level, string text) => (level, text.IndexOf(TraceStart, StringComparison.Ordinal)) switch
    {
        (LogLevel.Info, _) => new(ConsoleLogType.Log, text, ""),
        (LogLevel.Warning, _) => new(ConsoleLogType.Warning, text, ""),
        (_, < 0) => new(ConsoleLogType.Error, text, ""),
        (_, var trace) => new(ConsoleLogType.Exception, text[..trace].TrimEnd(), text[trace..] + "\n"),
    };
}
