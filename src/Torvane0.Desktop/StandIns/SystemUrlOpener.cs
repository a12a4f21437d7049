using System.ComponentModel;
using System.Diagnostics;
using Torvane0.Core;
using Torvane0.Engine;
using Torvane0.Net;

namespace Torvane0.Desktop;

/// <summary>Hands a link to the desktop's own opener as a single argument, so that no shell ever reads it.</summary>
/// <param name="pageCopy">Where a joined server's page is put before it is opened.</param>
internal sealed class SystemUrlOpener(string pageCopy) : IUrlOpener
{
    public void Open(string url)
    {
        // A browser would warn of a certificate that only the invite vouches for.
        if (url.StartsWith(Device.LinkRoot + "/", StringComparison.Ordinal) && ServerSettings.Current.CertificateFingerprint.Length > 0)
            OpenCopyAsync(url).Forget();
        else
            Start(url);
    }

    private async Task OpenCopyAsync(string url)
    {
        AtomicFile.WriteAllBytes(pageCopy, await Background.Run(() => SharedHttp.DownloadAsync(url)));
        Start(pageCopy);
    }

    private static void Start(string url)
    {
        var opener = OperatingSystem.IsWindows()
            ? new ProcessStartInfo("rundll32.exe", ["url.dll,FileProtocolHandler", url])
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [url]);
        try
        {
            Process.Start(opener)?.Dispose();
        }
        catch (Win32Exception)
        {
            Device.Clipboard.Text = url;
            Log.Warning($"{opener.FileName} is not installed, so the link was put on the clipboard instead.");
        }
    }
}
