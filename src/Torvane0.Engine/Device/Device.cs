using System.Runtime.InteropServices;

namespace Torvane0.Engine;

/// <summary>The services of a phone. Each starts as a harmless default that answers at once; the launcher replaces some.</summary>
public static class Device
{
    public static string OperatingSystem => RuntimeInformation.OSDescription;

    public static string Model => $"Desktop {RuntimeInformation.OSArchitecture}";

    public static bool IsNetworkReachable { get; set; } = true;

    /// <summary>True holds the screen's sleep off; false leaves it to the system's setting.</summary>
    public static bool KeepScreenAwake { get; set; }

    public static IUrlOpener UrlOpener { get; set; } = new QuietServices();

    public static IClipboard Clipboard { get; set; } = new MemoryClipboard();

    public static IVibrator Vibrator { get; set; } = new QuietServices();

    public static IShareSheet Share { get; set; } = new QuietServices();

    public static IStoreReview Review { get; set; } = new QuietServices();

    public static IPushMessaging Push { get; set; } = new SilentPushMessaging();

    public static ILocalNotifications Notifications { get; set; } = new MemoryNotifications();

    public static IAttribution Attribution { get; set; } = new QuietServices();

    public static ITracking Tracking { get; set; } = new QuietServices();

    public static IOtherApps OtherApps { get; set; } = new NoOtherApps();

    public static IAnalytics Analytics { get; set; } = new QuietServices();

    public static ICrashReporter Crashes { get; set; } = new QuietServices();

    public static IAdverts Adverts { get; set; } = new InstantAdverts();

    /// <summary>Where links that begin with a slash lead.</summary>
    public static string LinkRoot { get; set; } = "";

    /// <summary>Opens a web link. Links come from downloaded rows, so any other kind is refused with a warning.</summary>
    public static bool OpenUrl(string? url) => Open(url?.StartsWith('/') == true ? LinkRoot + url : url, "http://", "https://");

    /// <summary>Opens the mail program on a mailto link that the game itself has built.</summary>
    public static bool OpenMail(string link) => Open(link, "mailto:");

    public static void Vibrate() => Vibrator.Vibrate();

    private static bool Open(string? url, params string[] prefixes)
    {
        url = url?.Trim() ?? "";
        if (!prefixes.Any(prefix => url.StartsWith(prefix, StringComparison.OrdinalIgnoreCase)) || url.Any(char.IsControl))
        {
            Log.Warning($"Only {string.Join(" and ", prefixes)} links are opened here, not \"{url}\".");
            return false;
        }

        UrlOpener.Open(url);
        return true;
    }
}
