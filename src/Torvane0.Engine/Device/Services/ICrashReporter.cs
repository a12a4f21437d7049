namespace Torvane0.Engine;

/// <summary>Collects errors for the developers.</summary>
public interface ICrashReporter
{
    bool ReportsUncaughtAsFatal { get; set; }

    void SetUserId(string userId);

    /// <summary>Leaves a line that goes with the next report.</summary>
    void Note(string message);
}
