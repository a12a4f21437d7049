/*
 * Sweeps x from the start of a stage to its goal, one tick at a time, and keeps the distinct
 * states that a runner can be in at that x. Find builds a new instance for each search, because
 * Search moves the monsters as it goes. In each step LookAround first refreshes the solids, harm
 * and coins near x, then Jump adds branches, and Advance moves a runner on or drops it. When no
 * runner is left, the search ends in a MapException that names the column.
 */
namespace Torvane0.Playtest;

/// <summary>
/// Finds where to jump to take every coin of a stage and reach its goal. It is stricter than the game: it touches no wall, keeps
/// its distance from harm and from edges, and jumps only at every third step.
/// </summary>
internal sealed class RunRoute
{
    private const float Tick = Time.UnscaledDelta;
    private const int StepsPerChoice = 3;
    private const float Clearance = 0.2f;
    private const float CoinReach = RunMapFile.CoinRadius - 0.15f;
    private const float HalfViewWidth = RunGameController.HalfViewHeight * Screen.Width / Screen.Height;
    /// <summary>
    /// A monster further ahead of the runner than this stands still: the camera's lead plus half
    /// the view's width, widened by the margin.
    /// </summary>
    private const float WakingDistance = RunGameController.CameraLead + HalfViewWidth * (1 + 2 * MWCameraExtension.Margin);

    private static readonly RunCharaController.VerocityParameters Pace = RunCharaController.HumanPace;

    private readonly RunMapFile _map;
    private readonly Rect[] _solids;
    private readonly Rect[] _spikes;
    private readonly Vector2[] _coins;
    private readonly (RunCharaController.VerocityParameters Pace, Vector2 Feet, float Rise)[] _monsters;
    private Rect[] _nearSolids = [];
    private Rect[] _nearHarm = [];
    private int[] _nearCoins = [];

    private RunRoute(RunMapFile map)
    {
        (_map, _solids, _spikes, _coins) = (map, [.. map.Solids], [.. map.Spikes], [.. map.Coins]);
        _monsters = [.. map.Monsters.Select(monster => (RunCharaController.MonsterPaces[monster.Slot], monster.Feet, 0f))];
    }

    /// <summary>The x of each jump, on a route with the fewest.</summary>
    /// <exception cref="MapException">There is no such route.</exception>
    public static float[] Find(RunMapFile map) => new RunRoute(map).Search();

    private static Rect At(Rect box, Vector2 feet) => new(box.Min + feet, box.Size);

    private static float Pull(RunCharaController.VerocityParameters pace) =>
        (RigidBody.Gravity * pace.GravityScale - pace.AdditionalGravityRate) * Tick;

    private float[] Search()
    {
        List<Runner> runners = [new(_map.Start.Y, 0, 0, 0, 0, [])];
        for (var step = 0; _map.Start.X + step * Pace.Speed * Tick is var x && x < _map.Goal.X; step++)
        {
            LookAround(x);
            // LookAround offers coins less than 1 away from x, so a coin more than 1 behind can no
            // longer be taken, and a runner without its bit is dropped below.
            var passed = Enumerable.Range(0, _coins.Length).Where(i => _coins[i].X < x - 1).Aggregate(0UL, (all, i) => all | Bit(i));
            // Each runner that can jump is kept twice, once running on and once jumping, so the
            // choice stays open.
            var choices = step % StepsPerChoice == 0 ? runners.Concat(runners.Where(CanJump).Select(runner => Jump(runner, x))) : runners;
            // Runners that are nearly alike are merged to keep the list short: heights 2.0 and 2.1
            // both give 12 in sixths. The sort comes first so that the one kept has the fewest
            // jumps, and so that runners[0] has the fewest at the goal.
            runners =
            [
                .. choices.Select(runner => Advance(runner, x + Pace.Speed * Tick)).OfType<Runner>()
                    .Where(runner => (runner.Coins & passed) == passed)
                    .OrderBy(runner => runner.JumpsAt.Length)
                    .DistinctBy(runner => ((int)(runner.Y * 6), (int)runner.Rise, runner.Jumps, runner.StepsOnGround, runner.Coins)),
            ];
            if (runners.Count == 0)
                throw _map.Grid.ErrorAt(new Vector2Int((int)x, 0), "no run gets past this column with every coin");
        }

        return runners[0].JumpsAt;
    }

    /// <summary>
    /// C# takes a shift of a ulong modulo 64, so without the limit coin 64 would share the bit of
    /// coin 0.
    /// </summary>
    private ulong Bit(int coin) => coin < 64 ? 1UL << coin : throw _map.Grid.ErrorAt(default, "a stage has 64 coins at the most");

    /// <summary>
    /// Must run once per step, with x rising, since each call moves the monsters by one tick.
    /// </summary>
    private void LookAround(float x)
    {
        foreach (ref var monster in _monsters.AsSpan())
        {
            if (monster.Feet.X - x > WakingDistance || monster.Feet.X < x - 2)
                continue;
            var ahead = monster.Feet + new Vector2(monster.Pace.Speed * Tick, 0);
            // A blocked step leaves the monster where it is, and a blocked fall sets its rise back
            // to 0, so it rests on the ground.
            monster.Feet = IsBlocked(ahead) ? monster.Feet : ahead;
            monster.Rise += Pull(monster.Pace);
            var below = monster.Feet + new Vector2(0, monster.Rise * Tick);
            (monster.Feet, monster.Rise) = IsBlocked(below) ? (monster.Feet, 0) : (below, monster.Rise);
        }

        var monsters = _monsters.Select(monster => At(RunCharaController.HarmBox, monster.Feet));
        _nearHarm = [.. _spikes.Concat(monsters).Where(IsNear).Select(harm => harm.Inflate(Clearance))];
        _nearSolids = Array.FindAll(_solids, IsNear);
        _nearCoins = [.. Enumerable.Range(0, _coins.Length).Where(i => Math.Abs(_coins[i].X - x) < 1)];

        bool IsNear(Rect area) => area.X < x + 1 && area.Max.X > x - 1;

        // The box is shrunk by a hair so that resting against a solid does not count as being
        // blocked by it.
        bool IsBlocked(Vector2 feet) => Array.Exists(_solids, At(RunCharaController.BodyBox, feet).Inflate(-0.001f).Overlaps);
    }

    /// <summary>
    /// Jumps is 0 on the ground, where a jump needs three steps of footing first. It is 1 in the
    /// air after a jump or a walk off an edge, which leaves one more jump, and 2 once that is
    /// spent.
    /// </summary>
    private static bool CanJump(Runner runner) => runner.Jumps == 1 || runner.StepsOnGround == StepsPerChoice;

    // The step of a jump goes straight up.
    private static Runner Jump(Runner runner, float x)
    {
        var rise = Pace.JumpForceRate + RigidBody.Gravity * Pace.GravityScale * Tick;
        return new Runner(runner.Y + rise * Tick, rise, runner.Jumps + 1, 0, runner.Coins, [.. runner.JumpsAt, x]);
    }

    private Runner? Advance(Runner runner, float x)
    {
        var rise = runner.Rise + Pull(Pace);
        var next = runner with { Y = runner.Y + rise * Tick, Rise = rise, StepsOnGround = 0, Jumps = Math.Max(runner.Jumps, 1) };
        foreach (var solid in _nearSolids)
        {
            var top = solid.Max.Y;
            // Gravity pulls a standing runner below the top in each step, so standing is landing
            // again and again. Comparing the heights before and after also catches a fall that
            // would pass through the top in one step.
            if (runner.Y >= top && next.Y < top && x > solid.X && x < solid.Max.X + RunCharaController.BodyBox.Max.X)
            {
                // Past the far edge only the back of the body is still held up, so the runner
                // stands but has no footing to jump from. The cap makes longer runs on the ground
                // count as the same state.
                var footing = x < solid.Max.X ? Math.Min(runner.StepsOnGround + 1, StepsPerChoice) : 0;
                next = next with { Y = top, Rise = 0, Jumps = 0, StepsOnGround = footing };
            }
        }

        var body = At(RunCharaController.BodyBox, new Vector2(x, next.Y));
        // The margin is added ahead and above only, since one below would hit the floor that the
        // runner stands on. Harm needs none here, as LookAround has already inflated it.
        var wary = body with { Width = body.Width + Clearance, Height = body.Height + Clearance };
        if (next.Y < 0 || Array.Exists(_nearSolids, wary.Overlaps) || Array.Exists(_nearHarm, body.Overlaps))
            return null;
        // Clamping the coin to the body gives the body's nearest point, so a coin inside the body
        // is at distance 0.
        var taken = _nearCoins.Where(i => Vector2.Distance(Vector2.Clamp(_coins[i], body.Min, body.Max), _coins[i]) < CoinReach);
        return next with { Coins = taken.Aggregate(next.Coins, (all, i) => all | Bit(i)) };
    }

    private readonly record struct Runner(float Y, float Rise, int Jumps, int StepsOnGround, ulong Coins, float[] JumpsAt);
}
