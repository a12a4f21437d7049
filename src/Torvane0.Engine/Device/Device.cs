using System.Runtime.InteropServices;

namespace Torvane0.Engine;

/// <summary>The services of a phone. Each starts as a harmless default that answers at once; the launcher replaces some.</summary>
public static class Device
{
    private static readonly string[] OpenablePrefixes = ["http://", "https://", "mailto:"];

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

    public static IPushMessaging Push { get; set; } = new MemoryPushMessaging();

    public static ILocalNotifications Notifications { get; set; } = new MemoryNotifications();

    public static IAttribution Attribution { get; set; } = new QuietServices();

    public static ITracking Tracking { get; set; } = new QuietServices();

    public static IOtherApps OtherApps { get; set; } = new NoOtherApps();

    public static IAnalytics Analytics { get; set; } = new QuietServices();

    public static ICrashReporter Crashes { get; set; } = new QuietServices();

    public static IAdverts Adverts { get; set; } = new InstantAdverts();

    /// <summary>Opens a web or mail link. Links come from downloaded rows, so any other kind is refused with a warning.</summary>
    public static bool OpenUrl(string? url)
    {
        url = url?.Trim() ?? "";
        if (!OpenablePrefixes.Any(prefix => url.StartsWith(prefix, StringComparison.OrdinalIgnoreCase)) || url.Any(char.IsControl))
        {
            Log.Warning($"Only http, https and mailto links are opened, not \"{url}\".");
            return false;
        }

        UrlOpener.Open(url);
        return true;
    }

    public static void Vibrate() => Vibrator.Vibrate();
}
