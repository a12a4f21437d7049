namespace Torvane0.Debugging;

/// <summary>The team chat that takes problem reports, from the environment. See docs/debug.md.</summary>
public static class SlackAPISetting
{
    public static string SlackApiUrl { get; internal set; } = Read("API").TrimEnd('/');
    public static string AccessToken { get; internal set; } = Read("TOKEN");
    public static string WebHookUrl { get; internal set; } = Read("WEBHOOK");
    public static string Channels { get; } = Read("CHANNEL", "torvane-不具合報告");
    public static string UserName { get; } = Read("USER", "Torvane");

    public static bool IsConfigured =>
        IsPrivate(SlackApiUrl) && AccessToken.Length > 0 && (PostModeSetting.PostMode == PostModes.TextFile || IsPrivate(WebHookUrl));

    /// <summary>The token and the webhook's path are secrets, which must not cross a network in the clear.</summary>
    private static bool IsPrivate(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address is { Scheme: "https" } or { Scheme: "http", IsLoopback: true };

    private static string Read(string name, string fallback = "") =>
        Environment.GetEnvironmentVariable($"TORVANE_REPORT_{name}") ?? fallback;
}
