using System.Runtime.InteropServices;

namespace Torvane0.Desktop;

/// <summary>The C library keeps what the compiler, the picture decoders and the database have freed, unless it is asked for it.</summary>
internal static class NativeHeap
{
    private static readonly nint MallocTrim =
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out nint found) ? found : 0;

    /// <summary>Gives free memory back to the system, on another thread. Does nothing where the library has no such call.</summary>
    public static unsafe void Trim()
    {
        if (MallocTrim != 0)
            Task.Run(() => ((delegate* unmanaged<nuint, int>)MallocTrim)(0));
    }
}
