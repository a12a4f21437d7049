using System.Numerics;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Where the picture lies in a window of any shape: as large as fits, and centred.</summary>
internal static class Letterbox
{
    public static PixelArea Fit(int windowWidth, int windowHeight)
    {
        float scale = MathF.Min((float)windowWidth / Screen.Width, (float)windowHeight / Screen.Height);
        int width = Math.Max(Maths.RoundToInt(Screen.Width * scale), 1);
        int height = Math.Max(Maths.RoundToInt(Screen.Height * scale), 1);
        return new PixelArea((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }

    /// <summary>From a window position, measured from the top left, to screen units.</summary>
    public static Vector2 ToScreen(Vector2 position, int windowWidth, int windowHeight)
    {
        var area = Fit(windowWidth, windowHeight);
        return new Vector2((position.X - area.X) / area.Width, (windowHeight - position.Y - area.Y) / area.Height) * Screen.Size;
    }
}
