using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Shares by putting the text on the clipboard and a dated copy of the picture in a folder.</summary>
internal sealed class FolderShareSheet(string folder) : IShareSheet
{
    public void Share(string text, string? imagePath = null)
    {
        Device.Clipboard.Text = text;
        if (!File.Exists(imagePath))
            return;
        try
        {
            var copy = Path.Combine(folder, $"{WallClock.Now:yyyyMMdd-HHmmss}{Path.GetExtension(imagePath)}");
            AtomicFile.WriteAllBytes(copy, File.ReadAllBytes(imagePath));
            Log.Info($"The shared picture was saved as {copy}.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The shared picture could not be saved: {error.Message}");
        }
    }
}
