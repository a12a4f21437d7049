using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>The native window, standing in for the phone's screen. One may be open at a time, on the main thread.</summary>
public sealed partial class GameWindow : IVibrator, IClipboard, IDisposable
{
    /// <summary>Leaves room for the title bar and a task bar.</summary>
    private const float MonitorShare = 0.86f;
    private const int ShakeFrames = 14;
    private const float ShakeReach = 0.012f;

    private readonly ScenePainter _painter = new(GraphicsDriver.IsSoftware ? 1 : DrawBatch.MaxTextures);
    private readonly GpuRenderer _renderer = new();
    private int _shakeEnd;
    private int _drawnFrame;

    private GameWindow() => ScreenCapture.Source = () => Capture();

    /// <summary>Of the frame drawn last.</summary>
    public int DrawCalls { get; private set; }

    string IClipboard.Text
    {
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }

    /// <exception cref="NoDisplayException">There is no screen.</exception>
    public static GameWindow Open(WindowOptions options)
    {
        // It starts hidden in any case, since the monitor can only be measured once there is a window.
        var flags = ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow;
        if (!options.IsHidden)
            flags |= ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint;
        Display.OpenWindow(Screen.Width, Screen.Height, options.Title, flags);
        Raylib.SetExitKey(KeyboardKey.Null);
        if (options.Icon is { } icon)
            SetIcon(icon);
        if (!options.IsHidden)
            ShowFittedToMonitor();
        Texture.WillBeDrawn = true;
        return new GameWindow();
    }

    /// <summary>Shows the scene as it stands.</summary>
    public void Draw()
    {
        var area = Letterbox.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Render(0, area with { X = area.X + ShakeOffset(area.Width) });
        Raylib.SwapScreenBuffer();
        _drawnFrame = Time.Frame;
    }

    /// <summary>The scene as it stands, at a multiple of 640 x 1136 whatever the window's size.</summary>
    public Texture Capture(float scale = 1)
    {
        using var target = new Framebuffer(Maths.RoundToInt(Screen.Width * scale), Maths.RoundToInt(Screen.Height * scale));
        Render(target.Id, target.Area);
        return target.Read("Screen");
    }

    public void SavePng(string path, float scale = 1)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, Capture(scale).EncodePng());
    }

    public void Vibrate() => _shakeEnd = Time.Frame + ShakeFrames;

    public void Dispose()
    {
        ScreenCapture.Source = null;
        _renderer.Dispose();
        Raylib.CloseWindow();
    }

    private static void ShowFittedToMonitor()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var (monitorWidth, monitorHeight) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (monitorHeight > 0)
        {
            // A pixel for a unit is the sharpest, so the window only grows beyond that on a very dense monitor.
            int height = (int)(monitorHeight * MonitorShare);
            if (height is > Screen.Height and < Screen.Height * 3 / 2)
                height = Screen.Height;
            int width = Maths.RoundToInt((float)height * Screen.Width / Screen.Height);
            var corner = Raylib.GetMonitorPosition(monitor);
            Raylib.SetWindowSize(width, height);
            Raylib.SetWindowPosition((int)corner.X + (monitorWidth - width) / 2, (int)corner.Y + (monitorHeight - height) / 2);
        }
        Raylib.SetWindowMinSize(Screen.Width / 4, Screen.Height / 4);
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    private static unsafe void SetIcon(Texture icon)
    {
        fixed (byte* pixels = icon.ReadPixels())
        {
            Raylib.SetWindowIcon(new Raylib_cs.Image
            {
                Data = pixels,
                Width = icon.Width,
                Height = icon.Height,
                Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            });
        }
    }

    private void Render(uint framebuffer, PixelArea area)
    {
        var list = _painter.Paint();
        DrawCalls = list.DrawCalls;
        _renderer.Draw(list, framebuffer, area);
    }

    private int ShakeOffset(int width)
    {
        int framesLeft = Math.Clamp(_shakeEnd - Time.Frame, 0, ShakeFrames);
        return Maths.RoundToInt(MathF.Sin(framesLeft * 2) * framesLeft / ShakeFrames * ShakeReach * width);
    }
}
