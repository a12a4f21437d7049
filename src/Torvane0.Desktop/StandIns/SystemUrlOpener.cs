using System.ComponentModel;
using System.Diagnostics;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Hands a link to the desktop's own opener as a single argument, so that no shell ever reads it.</summary>
internal sealed class SystemUrlOpener : IUrlOpener
{
    public void Open(string url)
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
