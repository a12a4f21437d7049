namespace Torvane0.Engine;

/// <summary>The current frame as a picture.</summary>
public static class ScreenCapture
{
    /// <summary>Set by the window while it is open.</summary>
    public static Func<Texture>? Source { get; set; }

    /// <summary>640 x 1136 pixels; a clear picture when there is no window.</summary>
    public static Texture Take() => Source?.Invoke() ?? new Texture("Screen", Screen.Width, Screen.Height);
}
