using System.Runtime.InteropServices;

namespace Torvane0.Desktop;

/// <summary>What is behind OpenGL. Ask only once a window is open.</summary>
public static class GraphicsDriver
{
    private const string OpenGL = "libGL.so.1";
    private const int RendererName = 0x1F01;

    private static readonly Lazy<bool> Software = new(() => OperatingSystem.IsLinux() && NativeLibrary.TryLoad(OpenGL, out _)
        && Marshal.PtrToStringUTF8(glGetString(RendererName)) is { } name && (name.Contains("llvmpipe") || name.Contains("softpipe")));

    /// <summary>
    /// True where the CPU does the drawing, as in a virtual machine. There a draw call is cheap and each texture lookup is dear, the
    /// reverse of a graphics card.
    /// </summary>
    public static bool IsSoftware => Software.Value;

    [DllImport(OpenGL)]
    private static extern nint glGetString(int name);
}
