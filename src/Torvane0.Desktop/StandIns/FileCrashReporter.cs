/*
 * Listens for the process's unhandled exceptions from construction on, and appends each to the
 * journal with the user id, the version and the latest notes. Notes stay in memory until then.
 */
using System.Collections.Concurrent;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Writes uncaught errors to a local file, each with the notes left before it.</summary>
internal sealed class FileCrashReporter : ICrashReporter
{
    private const int NotesKept = 32;

    private readonly Journal _journal;
    private readonly ConcurrentQueue<string> _notes = new();
    private string _user = "";

    public FileCrashReporter(Journal journal)
    {
        _journal = journal;
        // The flag is read when the error strikes, so it may be set after construction.
        AppDomain.CurrentDomain.UnhandledException += (_, crash) =>
            Write(ReportsUncaughtAsFatal ? "fatal" : "error", crash.ExceptionObject);
    }

    public bool ReportsUncaughtAsFatal { get; set; }

    public void SetUserId(string userId) => _user = userId;

    public void Note(string message)
    {
        _notes.Enqueue(message);
        // One out for one in: the 33rd note pushes out the first.
        if (_notes.Count > NotesKept)
            _notes.TryDequeue(out _);
    }

    private void Write(string kind, object error) =>
        _journal.Append(kind, new { user = _user, version = App.Version, error = error.ToString(), notes = _notes.ToArray() });
}
