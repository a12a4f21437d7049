namespace Torvane0.Debugging;

/// <summary>Where the network monitor's alerts go, from the environment. See docs/debug.md.</summary>
public static class AlertMailSettings
{
    public static string Host { get; internal set; } = Environment.GetEnvironmentVariable("TORVANE_ALERT_HOST") ?? "";
    public static string From { get; } = Environment.GetEnvironmentVariable("TORVANE_ALERT_FROM") ?? "monitor@torvane.example";
    public static string To { get; } = Environment.GetEnvironmentVariable("TORVANE_ALERT_TO") ?? "operators@torvane.example";

    /// <summary>Never a master word, since every player downloads those.</summary>
    public static string Password { get; internal set; } = Environment.GetEnvironmentVariable("TORVANE_ALERT_PASSWORD") ?? "";

    public static bool IsConfigured => Host.Length > 0 && Password.Length > 0;
}
