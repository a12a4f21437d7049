/*
 * Turns analytics calls into journal lines stamped with the user id that was set last; file
 * handling and its failures are left to the journal.
 */
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Writes usage events to a local file.</summary>
internal sealed class FileAnalytics(Journal journal) : IAnalytics
{
    /// <summary>
    /// Lines written before SetUserId is called carry an empty user.
    /// </summary>
    private string _user = "";

    public void SetUserId(string userId) => _user = userId;

    public void LogEvent(string name, params (string Name, object Value)[] parameters) =>
        journal.Append("event", new { user = _user, name, parameters = parameters.Select(pair => $"{pair.Name}={pair.Value}") });

    public void StartDesignEvents() => journal.Append("start", new { user = _user, version = App.Version });

    /// <summary>
    /// As text, a NaN or infinite value can be written too; as a number it would make the
    /// serializer throw.
    /// </summary>
    public void LogDesignEvent(string name, float value) => journal.Append("design", new { user = _user, name, value = $"{value}" });

    public void SetDimension(int index, string value) => journal.Append("dimension", new { user = _user, index, value });
}
