using Torvane0.Engine;
using Torvane0.Rewards;

namespace Torvane0.Desktop;

/// <summary>Puts desktop stand-ins in the place of a phone's services. Nothing that they record leaves the machine.</summary>
public static class DesktopServices
{
    /// <param name="opensLinks">False for scripted runs, which must not start a browser.</param>
    public static void Install(string profileFolder, bool opensLinks = true)
    {
        Device.Analytics = new FileAnalytics(new Journal(Path.Combine(profileFolder, "analytics.jsonl")));
        Device.Crashes = new FileCrashReporter(new Journal(Path.Combine(profileFolder, "crashes.jsonl")));
        Device.Share = new FolderShareSheet(Path.Combine(profileFolder, "shared"));
        Device.Adverts = new InstantAdverts(HouseAdvert.PresentAsync);
        if (opensLinks)
            Device.UrlOpener = new SystemUrlOpener(Path.Combine(profileFolder, "page.html"));
    }
}
