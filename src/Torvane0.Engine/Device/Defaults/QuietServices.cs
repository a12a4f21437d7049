namespace Torvane0.Engine;

/// <summary>The default of every service that needs no state: it accepts each call and does nothing.</summary>
internal sealed class QuietServices : IUrlOpener, IVibrator, IShareSheet, IStoreReview, IAttribution, ITracking, IAnalytics, ICrashReporter
{
    /// <summary>
    /// Authorization reads as granted from the start, although RequestAsync answers false; code
    /// that asks only when unauthorized never gets that answer.
    /// </summary>
    public bool IsAuthorized => true;

    public bool ReportsUncaughtAsFatal { get; set; }

    public Task<bool> RequestAsync() => Task.FromResult(false);

    public Task<string> GetAdvertisingIdAsync() => Task.FromResult("");

    public void Open(string url) { }

    public void Vibrate() { }

    public void Share(string text, string? imagePath = null) { }

    public void Connect(string apiKey) { }

    public void SubscribeToAdImpressions() { }

    public void SetUserId(string userId) { }

    public void LogEvent(string name, params (string Name, object Value)[] parameters) { }

    public void StartDesignEvents() { }

    public void LogDesignEvent(string name, float value) { }

    public void SetDimension(int index, string value) { }

    public void Note(string message) { }
}
