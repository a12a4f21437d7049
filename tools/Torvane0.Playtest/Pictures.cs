namespace Torvane0.Playtest;

/// <summary>Draws the current frame through the real renderer, in a hidden window that is opened when first needed.</summary>
internal static class Pictures
{
    private static GameWindow? _window;

    public static void Save(string path)
    {
        _window ??= GameClient.OpenWindow(hidden: true);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        _window.SavePng(path);
    }
}
