using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;
using Torvane0.Engine;
using Torvane0.Online;

namespace Torvane0.Desktop;

partial class GameWindow
{
    private const int IdleAfterFrames = 10 * Time.StepsPerSecond;
    private const int IdleFramesPerDraw = 3;

    private static readonly TimeSpan BackgroundNap = TimeSpan.FromMilliseconds(50);
    private static readonly TimeSpan SaveTimeLimit = TimeSpan.FromSeconds(5);

    private volatile bool _isSignalled;

    /// <summary>Plays until the window is closed, the process is told to end or the game quits; then lets the game save.</summary>
    public void Run()
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, OnSignal);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, OnSignal);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, OnSignal);
        var clock = Stopwatch.StartNew();
        var pacer = new StepPacer();
        var input = new WindowInput();
        int lastInputFrame = Time.Frame;
        while (!_isSignalled && !App.IsQuitRequested && !Raylib.WindowShouldClose())
        {
            input.Poll();
            if (!Input.Queue.IsEmpty || Input.TouchCount > 0 || Input.Steering != default)
                lastInputFrame = Time.Frame;
            bool isMinimised = Raylib.IsWindowMinimized();
            if (isMinimised != App.IsPaused)
                SetPaused(isMinimised);
            if (isMinimised && !MatchRoomService.AreOthersWaiting)
            {
                Thread.Sleep(BackgroundNap);
                pacer.Restart(clock.Elapsed);
                continue;
            }

            int steps = pacer.Take(clock.Elapsed);
            GameLoop.Step(steps);
            if (steps > 0 && !isMinimised && !CanSkipDrawing(lastInputFrame))
                Draw();
            Thread.Sleep(pacer.UntilNextStep(clock.Elapsed));
        }
        App.Shutdown();
        FinishSaves();
    }

    /// <summary>Where the CPU does the drawing, a window that nobody is touching draws only some of its frames.</summary>
    private bool CanSkipDrawing(int lastInputFrame) =>
        GraphicsDriver.IsSoftware && Time.Frame - lastInputFrame > IdleAfterFrames && Time.Frame - _drawnFrame < IdleFramesPerDraw;

    private static void SetPaused(bool isPaused)
    {
        App.SetPaused(isPaused);
        if (isPaused)
            FinishSaves();
    }

    /// <summary>What the pause event started needs the loop to hand its results back.</summary>
    private static void FinishSaves()
    {
        var clock = Stopwatch.StartNew();
        do
        {
            GameLoop.Step();
            Thread.Sleep(TimeSpan.FromSeconds(Time.UnscaledDelta));
        }
        while (Background.IsBusy && clock.Elapsed < SaveTimeLimit);
    }

    private void OnSignal(PosixSignalContext context)
    {
        // A second signal is left to end the process, in case the loop is stuck.
        context.Cancel = !_isSignalled;
        _isSignalled = true;
    }
}
