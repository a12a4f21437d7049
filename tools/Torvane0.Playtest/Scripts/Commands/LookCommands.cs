/*
 * Polls the scene until a target shows or is gone, and fails the script with a message when the
 * time runs out. Showing is enough here, whereas the hand commands need a target that can be
 * pressed. Expect and ExpectNot are the same waits with a limit of two seconds.
 */
namespace Torvane0.Playtest;

/// <summary>Looking at the screen. A target is "visible text", or the name or class of a node, alone or as Outer/Inner.</summary>
internal static class LookCommands
{
    private const float Glance = 2;
    private const int LookEveryFrames = 3;

    [ScriptCommand("wait", "waits until the target shows")]
    private static void Wait(ScriptRun run, Word target, float seconds = ScriptRun.Patience)
    {
        run.Until(() => SceneView.Find(target).Any(), $"{target} does not show", seconds, LookEveryFrames);
        // One more frame passes, so the overflow check sees the screen after the target has come
        // up.
        run.Step();
        SceneView.ThrowOnOverflow();
    }

    [ScriptCommand("wait-gone", "waits until the target no longer shows")]
    private static void WaitGone(ScriptRun run, Word target, float seconds = ScriptRun.Patience) =>
        run.Until(() => !SceneView.Find(target).Any(), $"{target} still shows", seconds, LookEveryFrames);

    [ScriptCommand("expect", "the target shows, or does within a moment")]
    private static void Expect(ScriptRun run, Word target) => Wait(run, target, Glance);

    [ScriptCommand("expect-not", "the target does not show, or goes within a moment")]
    private static void ExpectNot(ScriptRun run, Word target) => WaitGone(run, target, Glance);

    [ScriptCommand("shot", "lets transitions settle and, with --shots, saves a picture")]
    private static void Shot(ScriptRun run, string name, int settleFrames = 24)
    {
        // The frames and the overflow check come before the folder is looked at, so a script runs
        // with the same timing whether or not pictures are saved.
        run.Step(settleFrames);
        SceneView.ThrowOnOverflow();
        if (run.Job.Shots is { } folder)
            Pictures.Save(Path.Combine(folder, name + ".png"));
    }

    [ScriptCommand("tree", "prints what shows; a star marks what can be tapped")]
    private static void Tree(ScriptRun run) => Console.Write(SceneView.Describe());
}
