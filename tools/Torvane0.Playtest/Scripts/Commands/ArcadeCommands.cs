/*
 * Plans its input from the game's own state and map data, then plays it as queued key or pointer
 * events while the run steps the frames. RunStage works through a list of columns, and waits for
 * the runner to reach each before it presses. Climb and Plunge both hand Steer an end condition
 * and a signed distance, which it turns into a held direction at each look. Plunge, unlike Climb,
 * does not wait for a jump to begin, so the player must be in the scene before it is called.
 */
namespace Torvane0.Playtest;

/// <summary>Plays the running and the jumping game with the keys or the mouse.</summary>
internal static class ArcadeCommands
{
    private const float LongestGame = 600;

    private static readonly Vector2 LeftHalf = new(160, 400), RightHalf = new(480, 400);

    private static GameStatementData JumpRun => Scene.Find<GameStatement>()?.Data.Value ?? default;

    [ScriptCommand("run-stage", "takes every coin of a running stage, with Space or the mouse, to the goal or to a column")]
    private static void RunStage(ScriptRun run, string hand = "Space", float column = float.MaxValue)
    {
        run.Until(() => IngameService.HasCompletedCountDown && RunGameController.MyChara is { HasGoal: false }, "no run has begun");
        var runner = RunGameController.MyChara!;
        // Half of the distance run in one frame. Waiting for x - halfStep makes the press fall on
        // the frame nearest to x: with 0.2 a frame and x = 10, it comes between 9.9 and 10.1.
        var halfStep = RunCharaController.HumanPace.Speed * Time.UnscaledDelta / 2;
        var route = RunRoute.Find(new RunMapFile(Text(RunMapController.PathOf(DebugService.Run.ForcedMapId))));
        // The filter is evaluated lazily, against the runner's position at that moment, so a
        // column that slips by during an earlier press is skipped, not pressed late.
        foreach (var x in route.Where(x => x > runner.Node.Position.X - halfStep && x < column))
        {
            RunTo(x - halfStep);
            Press(hand, isDown: true);
            run.Step();
            Press(hand, isDown: false);
        }

        // With the default column no position is far enough, so this wait ends at the goal or with
        // the runner's death.
        RunTo(column);

        void RunTo(float x)
        {
            // Death ends the wait as well, so that it is reported with its column and not as a
            // runner that is stuck.
            run.Until(() => runner.Node.Position.X >= x || runner.HasGoal || runner.HasDead, "the runner is stuck");
            if (runner.HasDead)
                throw new ScriptException($"the runner died at column {runner.Node.Position.X:0}");
        }
    }

    [ScriptCommand("climb", "steers the jumping character up to a height, with the Keys or the mouse")]
    private static void Climb(ScriptRun run, int height, string hand = "Keys")
    {
        run.Until(() => JumpRun.GameStatementType == GameStatementType.Now, "no jump has begun");
        var (player, route) = (Scene.Find<JumpPlayer>()!, new JumpRoute(id => Text(JumpBlock.PathOf(id))));
        var aim = player.Node.Position.X;
        // The aim changes only when the character bounces off another floor than the last; until
        // the first bounce it stays at the starting column.
        using var bounces = player.Data.Select(data => data.LastJumpCollider).DistinctUntilChanged().WhereNotNull()
            .Subscribe(floor => aim = route.AimFrom(floor.Node.Position.XY));
        Steer(run, hand, () => JumpRun.ThisGameScore >= height || JumpRun.IsOver, () => JumpRoute.Way(player.Node.Position.X, aim));
        if (JumpRun.IsOver)
            throw new ScriptException($"the climb ended at {JumpRun.ThisGameScore}");
    }

    [ScriptCommand("plunge", "steers the jumping character away from the floors until the run is over")]
    private static void Plunge(ScriptRun run)
    {
        var player = Scene.Find<JumpPlayer>()!.Node;
        Steer(run, "Keys", () => JumpRun.IsOver, () =>
        {
            var floor = Scene.FindAll<JumpFloor>().Select(other => other.Node.Position).Where(place => place.Y < player.Position.Y)
                .MaxBy(place => place.Y);

            // The aim wanders, or it could bounce between the same two floors for ever.
            var wander = Time.Frame / (3 * Time.StepsPerSecond) % 5 - 2;
            // The offset starts at -2, rises over fifteen seconds' worth of frames and then drops
            // back to -2.
            return JumpRoute.Way(player.Position.X, floor.X + JumpBlockFile.Width / 2f + wander);
        });
    }

    private static string Text(string path) => MWResourceLoad.Load<DataAsset>(path)!.Text;

    private static void Steer(ScriptRun run, string hand, Func<bool> isDone, Func<float> way)
    {
        var (keys, held) = (new ArrowKeys(), Direction.None);
        run.Until(() =>
        {
            // A distance within one Stride to either side counts as arrived, which keeps the
            // direction from flipping back and forth around the aim.
            Hold(way() switch { > JumpRoute.Stride => Direction.Right, < -JumpRoute.Stride => Direction.Left, _ => Direction.None });
            return isDone();
        }, "the jump goes on and on", LongestGame);
        Hold(Direction.None);

        void Hold(Direction direction)
        {
            if (hand == "Keys")
            {
                keys.Hold(direction);
                return;
            }

            // The old half is released before the new one is pressed, and an unchanged direction
            // queues nothing. Left to Right gives an up and a down; Right to None gives only an
            // up.
            if (direction != held && held != Direction.None)
                Input.Queue.PointerUp(held == Direction.Left ? LeftHalf : RightHalf);
            if (direction != held && direction != Direction.None)
                Input.Queue.PointerDown(direction == Direction.Left ? LeftHalf : RightHalf);
            held = direction;
        }
    }

    private static void Press(string hand, bool isDown)
    {
        // Any hand but "Space" means the pointer.
        Action press = (hand, isDown) switch
        {
            ("Space", true) => () => Input.Queue.KeyDown(Key.Space),
            ("Space", false) => () => Input.Queue.KeyUp(Key.Space),
            (_, true) => () => Input.Queue.PointerDown(RightHalf),
            _ => () => Input.Queue.PointerUp(RightHalf),
        };
        press();
    }
}
