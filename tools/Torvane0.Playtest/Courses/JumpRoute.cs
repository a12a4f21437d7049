namespace Torvane0.Playtest;

/// <summary>
/// Finds a way up the jumping course from the middle of one floor to the middle of the next, clear of everywhere that an enemy goes.
/// A moving floor always covers its middle, so no hop needs timing.
/// </summary>
internal sealed class JumpRoute
{
    public const float Stride = 0.12f;

    private const float Tick = Time.UnscaledDelta;
    private const float HighestHop = 3;
    private const float EnemyClearance = JumpEnemy.Radius + 0.5f;
    private const float BodyCentre = 0.5f;

    private readonly List<JumpPiece> _floors = [];
    private readonly List<JumpPiece> _enemies = [];
    private readonly Dictionary<JumpPiece, JumpPiece> _next = [];

    public JumpRoute(Func<int, string> blockText)
    {
        var bottom = 0;
        foreach (var block in JumpBlockManager.BlockIds(JumpBlockManager.Course).Select(id => new JumpBlockFile(blockText(id))))
        {
            _floors.AddRange(block.Grounds.Concat(block.Floors).Select(Raise).OrderBy(floor => floor.Position.Y));
            _enemies.AddRange(block.Enemies.Select(Raise));
            bottom += block.Grid.Height;
        }

        _next[Top] = Top;
        foreach (var floor in Enumerable.Reverse(_floors))
        {
            foreach (var target in Above(floor).Where(target => _next.ContainsKey(target) && CanHop(floor, target)))
                _next[floor] = target;
        }

        JumpPiece Raise(JumpPiece piece) => piece with { Position = piece.Position + new Vector2(0, bottom) };
    }

    public JumpPiece Top => _floors[^1];

    /// <summary>The highest floor from which there is no way to the top.</summary>
    public JumpPiece? DeadEnd => _floors.Where(floor => !_next.ContainsKey(floor)).Cast<JumpPiece?>().LastOrDefault();

    /// <summary>How far to go from one x to another, through a side if that is shorter.</summary>
    public static float Way(float from, float to) =>
        Maths.Repeat(to - from + JumpBlockFile.Width / 2f, JumpBlockFile.Width) - JumpBlockFile.Width / 2f;

    /// <summary>Where to steer after a bounce on the floor at a place.</summary>
    public float AimFrom(Vector2 place) => _next[_floors.MinBy(floor => Vector2.DistanceSquared(floor.Position, place))].Position.X;

    private IEnumerable<JumpPiece> Above(JumpPiece floor) =>
        _floors.Where(other => other.Position.Y - floor.Position.Y is > 0 and <= HighestHop);

    private bool CanHop(JumpPiece from, JumpPiece to)
    {
        var (tuning, feet) = (JumpPlayer.Tuning, from.Position - new Vector2(0, 0.2f));
        var enemies = _enemies.FindAll(enemy => Math.Abs(enemy.Position.Y - feet.Y) < 2 * HighestHop);
        for (var rise = tuning.JumpForceScale; rise > 0 || feet.Y > to.Position.Y;)
        {
            rise += RigidBody.Gravity * tuning.GravityScale * Tick;
            feet += new Vector2(Math.Clamp(Way(feet.X, to.Position.X) / Tick, -tuning.MoveSpeedScale, tuning.MoveSpeedScale), rise) * Tick;
            if (enemies.Exists(enemy => IsNear(enemy, feet)))
                return false;
        }

        return Math.Abs(Way(feet.X, to.Position.X)) < Stride;
    }

    private static bool IsNear(JumpPiece enemy, Vector2 feet) =>
        Math.Abs(Way(feet.X, enemy.Position.X)) < enemy.Sway + EnemyClearance
        && Math.Abs(feet.Y + BodyCentre - enemy.Position.Y) < EnemyClearance + BodyCentre / 2;
}
