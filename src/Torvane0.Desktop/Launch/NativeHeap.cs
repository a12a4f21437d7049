using System.Runtime.InteropServices;

namespace Torvane0.Desktop;

/// <summary>The C library keeps what the compiler, the picture decoders and the database have freed, unless it is asked for it.</summary>
internal static class NativeHeap
{
    private const int MmapThreshold = -3;
    private const int LargeBlock = 1 << 20;

    private static readonly nint MallocTrim = Find("malloc_trim");

    /// <summary>From now on a large block, such as a picture, goes back to the system as soon as it is freed.</summary>
    public static unsafe void ReturnLargeBlocks()
    {
        if (Find("mallopt") is not 0 and var mallopt)
            ((delegate* unmanaged<int, int, int>)mallopt)(MmapThreshold, LargeBlock);
    }

    /// <summary>Gives free memory back to the system, on other threads. What the last scene has left is collected first.</summary>
    /// <param name="isThorough">Also returns what the collector holds in reserve, which stops the game for some 30 ms.</param>
    public static void Trim(bool isThorough) => Task.Run(() =>
    {
        var mode = isThorough ? GCCollectionMode.Aggressive : GCCollectionMode.Forced;
        GC.Collect(GC.MaxGeneration, mode, blocking: isThorough, compacting: isThorough);
        TrimLibrary();
    });

    private static unsafe void TrimLibrary()
    {
        if (MallocTrim != 0)
            ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }

    private static nint Find(string function) =>
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out nint found) ? found : 0;
}
