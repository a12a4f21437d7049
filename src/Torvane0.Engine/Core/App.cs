namespace Torvane0.Engine;

/// <summary>The running application as the game sees it: its folders, and going to the background and quitting.</summary>
public static class App
{
    /// <summary>True on going to the background, false on coming back.</summary>
    public static event Action<bool>? PauseChanged;

    public static event Action? Quitting;

    /// <summary>A plain "x.y.z".</summary>
    public static string Version { get; set; } = typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>The profile's own writable folder.</summary>
    public static string DataPath { get; set; } = "";

    /// <summary>The read-only files that come with this installation.</summary>
    public static string PackagePath { get; set; } = "";

    public static bool IsPaused { get; private set; }

    /// <summary>Set once the game or the player has asked to quit; the host then calls <see cref="Shutdown"/>.</summary>
    public static bool IsQuitRequested { get; private set; }

    /// <summary>Set once the last saves have been made.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Loads the first scene, then runs the launch hook before anything in that scene has started.</summary>
    public static void Launch(string firstScene, Action onLaunch)
    {
        Scene.LoadNow(firstScene);
        Log.Guard(onLaunch);
    }

    public static void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        foreach (var listener in Delegate.EnumerateInvocationList(PauseChanged))
            Log.Guard(paused, listener);
        if (paused)
            Preferences.Save();
    }

    public static void Quit() => IsQuitRequested = true;

    /// <summary>Aborts the process at once, with nothing saved, to try out crash handling.</summary>
    public static void ForceCrash() => Environment.FailFast("Forced crash");

    /// <summary>Raises the pause event, whose listeners save, and then the quit event.</summary>
    public static void Shutdown()
    {
        IsQuitRequested = true;
        SetPaused(true);
        HasQuit = true;
        var quitting = Quitting;
        Quitting = null;
        Log.Guard(quitting);
    }

    internal static void Reset() => (PauseChanged, Quitting, IsPaused, IsQuitRequested, HasQuit) = (null, null, false, false, false);
}
