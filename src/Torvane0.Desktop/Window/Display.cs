using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Torvane0.Desktop;

/// <summary>There is no screen to open a window on. The message is the line to show.</summary>
public sealed class NoDisplayException(string message) : Exception(message);

/// <summary>Opens the native window. The window library crashes when it cannot, so failure is caught before it gets that far.</summary>
internal static unsafe class Display
{
    private const string X11 = "libX11.so.6";

    private static bool _isOpening;

    public static void OpenWindow(int width, int height, string title, ConfigFlags flags)
    {
        if (OperatingSystem.IsLinux())
            RequireX11();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&OnWarning);
        Raylib.SetConfigFlags(flags);
        _isOpening = true;
        Raylib.InitWindow(width, height, title);
        _isOpening = false;
    }

    private static void RequireX11()
    {
        if (!NativeLibrary.TryLoad(X11, out _))
            throw new NoDisplayException("Cannot open a window: the X11 library is not installed.");

        // The connection is left open, because a virtual screen resets itself when its last client leaves.
        if (XOpenDisplay(0) == 0)
            throw new NoDisplayException("Cannot open a window: there is no display. Run from a desktop, or set DISPLAY.");
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnWarning(int level, sbyte* format, sbyte* arguments)
    {
        string message = Logging.GetLogMessage((nint)format, (nint)arguments);
        Engine.Log.Warning(message);
        if (!_isOpening || !message.StartsWith("GLFW: Failed to initialize", StringComparison.Ordinal))
            return;

        // No exception can pass through the native caller.
        Console.Error.WriteLine("Cannot open a window: this display does not offer OpenGL 3.3.");
        Environment.Exit(1);
    }

    [DllImport(X11)]
    private static extern nint XOpenDisplay(nint name);
}
