/*
 * Turns targets into screen points and points into queued pointer events, stepping frames in
 * between so that the game can handle them. Most commands go through TryAim, which polls until a
 * target is reachable and still, and scrolls towards it if not, and then through TapAt. The two
 * share _lastTapFrame: TapAt records when it ended, and TryAim lets the rest of the pause pass
 * before it looks. Whoever calls TapAt with a ready point gets no such pause.
 */
namespace Torvane0.Playtest;

/// <summary>Tapping, dragging and typing, through the same queue as the window's mouse and keys.</summary>
internal static class HandCommands
{
    /// <summary>A player is never quicker than the buttons' own guard against double taps.</summary>
    private const int FramesBetweenTaps = 32;

    /// <summary>
    /// Also the interval over which TryAim judges whether a target has stood still.
    /// </summary>
    private const int LookEveryFrames = 3;

    /// <summary>
    /// Starts one full pause in the past, so the first aim at frame 0 has nothing to wait for.
    /// </summary>
    private static int _lastTapFrame = -FramesBetweenTaps;

    public static void TapAt(ScriptRun run, Vector2 point, float seconds = 0)
    {
        Input.Queue.PointerDown(point);
        run.Step(2);
        run.Seconds(seconds);
        Input.Queue.PointerUp(point);
        Input.Queue.PointerLeave();
        run.Step(2);
        _lastTapFrame = Time.Frame;
    }

    public static void DragFrom(ScriptRun run, Vector2 from, Vector2 by, float seconds)
    {
        Input.Queue.PointerDown(from);
        // At least one frame keeps the division below defined. Both ends are included, so the last
        // move lands exactly on the end point: half a second at 60 steps a second makes 30 frames
        // and 31 moves.
        for (int frame = 0, frames = Math.Max(1, (int)(seconds * Time.StepsPerSecond)); frame <= frames; frame++)
        {
            Input.Queue.PointerMove(from + by * frame / frames);
            run.Step();
        }
        Input.Queue.PointerUp(from + by);
        run.Step(2);
    }

    [ScriptCommand("tap", "waits until the target can be reached, scrolling to it if need be, and taps it")]
    private static void Tap(ScriptRun run, Word target, float seconds = ScriptRun.Patience) => TapAt(run, Aim(run, target, seconds));

    [ScriptCommand("tap-if", "taps the target if it can be reached within the time")]
    private static void TapIf(ScriptRun run, Word target, float seconds = 1)
    {
        if (TryAim(run, seconds, target) is { } point)
            TapAt(run, point);
    }

    [ScriptCommand("tap-until", "taps whichever of the targets is in reach, again and again, until the goal is in reach")]
    private static void TapUntil(ScriptRun run, Word goal, Word[] targets)
    {
        const int MostTaps = 60;
        const float Patience = 60;
        // A turn is also spent when the goal comes into reach and is lost again, so the limit
        // bounds the loop even when nothing is tapped.
        for (int taps = 0; taps < MostTaps; taps++)
        {
            // The goal is among the targets, so the wait also ends when it alone can be reached.
            var point = TryAim(run, Patience, [goal, .. targets]) ?? throw new ScriptException("nothing that was named can be reached");
            if (!SceneView.IsInReach(goal))
                TapAt(run, point);
            // A popup may be about to cover the goal, so it has to stay in reach for a moment.
            else if (!run.TryUntil(() => !SceneView.IsInReach(goal), 1.5f, LookEveryFrames))
                return;
        }
        throw new ScriptException($"{goal} is not in reach after {MostTaps} taps");
    }

    [ScriptCommand("double-tap", "taps twice, as fast as a finger can")]
    private static void DoubleTap(ScriptRun run, Word target)
    {
        // Aims only once: a second aim would wait out FramesBetweenTaps, and the taps would no
        // longer be a double tap.
        var point = Aim(run, target, ScriptRun.Patience);
        TapAt(run, point);
        TapAt(run, point);
    }

    /// <summary>
    /// Screen points count upwards from the bottom, hence the flip: on a screen 960 high, y = 100
    /// becomes 860.
    /// </summary>
    [ScriptCommand("tap-at", "taps a point, measured from the top left as in a picture")]
    private static void TapPoint(ScriptRun run, float x, float y) => TapAt(run, new Vector2(x, Screen.Height - y));

    [ScriptCommand("hold", "presses the target for a while")]
    private static void Hold(ScriptRun run, Word target, float seconds) => TapAt(run, Aim(run, target, ScriptRun.Patience), seconds);

    [ScriptCommand("drag", "drags from the middle of the target")]
    private static void Drag(ScriptRun run, Word target, float right, float up, float seconds = 0.3f) =>
        DragFrom(run, Aim(run, target, ScriptRun.Patience), new Vector2(right, up), seconds);

    [ScriptCommand("key", "holds a key")]
    private static void Key(ScriptRun run, Key key, float seconds = 0)
    {
        Input.Queue.KeyDown(key);
        run.Step();
        run.Seconds(seconds);
        Input.Queue.KeyUp(key);
        run.Step();
    }

    [ScriptCommand("type", "types into the field that has the focus")]
    private static void Type(ScriptRun run, string text)
    {
        Input.Queue.Text(text);
        run.Step();
    }

    private static Vector2 Aim(ScriptRun run, Word target, float seconds)
    {
        if (TryAim(run, seconds, target) is { } point)
            return point;
        // Tells a target that shows but cannot be pressed, naming what lies over its centre, from
        // one that is not found at all.
        throw new ScriptException(SceneView.Find(target).FirstOrDefault() is { } node
            ? $"{node.Path} shows but is switched off, or covered by {HitTest.At(HitTest.ScreenCenter(node))?.Path ?? "nothing"}"
            : $"{target} does not show");
    }

    /// <summary>A target counts once it has stood still between two looks, as a finger does not chase a moving button.</summary>
    private static Vector2? TryAim(ScriptRun run, float seconds, params Word[] targets)
    {
        const float Drift = 6;
        // After a tap at frame 100, an aim at frame 110 steps 22 frames first, and one at frame
        // 140 none. This comes before the time limit starts to count.
        run.Step(Math.Max(0, _lastTapFrame + FramesBetweenTaps - Time.Frame));
        Vector2? point = null;
        bool isSteady = run.TryUntil(() =>
        {
            // Two looks in a row must find a point, less than Drift apart, so the first look never
            // succeeds and a target that vanishes starts over. A shift of 4 passes, one of 10 does
            // not.
            var before = point;
            point = SceneView.FirstInReach(targets);
            if (point is null)
                ScrollTowards(targets.SelectMany(SceneView.Find));
            return point is { } now && before is { } then && Vector2.Distance(now, then) < Drift;
        }, seconds, LookEveryFrames);
        SceneView.ThrowOnOverflow();
        // A point may be left over from the last look even though time ran out, so isSteady
        // decides.
        return isSteady ? point : null;
    }

    private static void ScrollTowards(IEnumerable<Node> nodes)
    {
        foreach (var node in nodes)
        {
            // The search starts at the parent, so a target that is itself a scroll view is moved
            // by an outer one.
            if (node.Parent?.GetComponentInParent<ScrollView>() is not { } view)
                continue;
            var middle = HitTest.ScreenCenter(view);
            var away = HitTest.ScreenCenter(node) - middle;
            // Positive when the node lies further along the content: to the right, or downwards.
            float ahead = view.IsHorizontal ? away.X : -away.Y;
            // A node within a quarter of the view's length from its middle needs no scrolling. A
            // view whose middle is covered is passed over, as the wheel acts where the pointer is.
            if (Math.Abs(ahead) < view.ViewLength / 4 || !HitTest.Reaches(view, middle))
                continue;
            Input.Queue.PointerMove(middle);
            Input.Queue.Wheel(-Math.Sign(ahead));
            // One notch for one node at each look; the next look measures again.
            return;
        }
    }
}
