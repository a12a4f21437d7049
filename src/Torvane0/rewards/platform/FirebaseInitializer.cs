namespace Torvane0.Core;

/// <summary>Starts push messaging and the crash reporter.</summary>
public static class FirebaseInitializer
{
    public static void Activate()
    {
        // TODO(rewards): start Device.Push and Device.Crashes, and set IsInitialized
    }
}
