using R3;

namespace Torvane0.Engine;

/// <summary>The fixed step that drives everything. A window calls it sixty times a second, a test as fast as it can.</summary>
public static class GameLoop
{
    static GameLoop()
    {
        ObservableSystem.DefaultFrameProvider = Scheduler.Frames;
        ObservableSystem.DefaultTimeProvider = Time.Scaled;
        ObservableSystem.RegisterUnhandledExceptionHandler(Log.Exception);
        TaskScheduler.UnobservedTaskException += (_, report) => Log.Exception(report.Exception);
    }

    /// <summary>True when frames are not tied to real time: the loop then stands still while background work is pending.</summary>
    public static bool IsVirtual { get; private set; }

    /// <summary>Makes the calling thread the main thread and starts from an empty world at frame 0.</summary>
    public static void Reset(bool isVirtual)
    {
        IsVirtual = isVirtual;
        MainThread.Claim();
        Scene.Reset();
        ComponentHooks.Reset();
        Scheduler.Reset();
        Tween.KillAll();
        AudioSystem.ClearHistory();
        Background.Reset();
        MainThread.DropPosted();
        Time.Reset();
        WallClock.Reset();
        App.Reset();
        Input.Reset();
        Assets.Reset();
    }

    /// <summary>One step of logic. Drawing follows it, and may skip steps.</summary>
    public static void Step()
    {
        MainThread.Claim();
        Time.Advance();
        Scene.LoadPending();

        Input.Step();

        if (Time.Scale > 0)
        {
            ComponentHooks.FixedUpdate();
            Solids.Step();
        }
        Triggers.Step();

        ComponentHooks.StartPending();
        ComponentHooks.Update();

        Background.Deliver();
        MainThread.RunPosted();
        Scheduler.Resume();

        Animator.StepAll();
        Tween.StepAll();
        AudioSource.StepAll();

        ComponentHooks.StartPending();
        ComponentHooks.LateUpdate();
        Animator.PoseNewcomers();

        CameraBlender.StepAll();
        ComponentHooks.CamerasMoved();

        UiSystem.Layout();

        SceneObject.DestroyPending();
        Scheduler.ResumeEndOfFrame();
    }

    public static void Step(int frames)
    {
        for (int i = 0; i < frames; i++)
            Step();
    }

    /// <summary>Steps until the condition holds; false when it still does not after that many seconds of frame time.</summary>
    public static bool StepUntil(Func<bool> condition, float seconds = 60)
    {
        for (int left = (int)(seconds * Time.StepsPerSecond); !condition(); left--)
        {
            if (left <= 0)
                return false;
            Step();
        }
        return true;
    }
}
