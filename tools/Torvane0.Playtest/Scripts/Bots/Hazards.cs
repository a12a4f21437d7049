namespace Torvane0.Playtest;

/// <summary>How dangerous a place will be after some seconds.</summary>
internal delegate float Danger(Vector2 place, float seconds);

/// <summary>Foresees where the monsters, iron balls, bullets and thunder on a field will be.</summary>
internal sealed class Hazards
{
    public const float Deadly = 5000;

    private Dictionary<Bullet, Vector2> _bullets = [];
    private double _notedAt;

    /// <summary>Steps from the nearest of some cells to every cell that can be walked to.</summary>
    public static Dictionary<Vector2Int, int> Flood(IEnumerable<Vector2Int> starts, Func<Vector2Int, bool> isOpen)
    {
        var steps = starts.Distinct().ToDictionary(cell => cell, _ => 0);
        var queue = new Queue<Vector2Int>(steps.Keys);
        while (queue.TryDequeue(out var cell))
        {
            Vector2Int[] neighbours = [cell + Vector2Int.Up, cell + Vector2Int.Down, cell + Vector2Int.Left, cell + Vector2Int.Right];
            foreach (var next in neighbours)
            {
                // Whoever is warping or riding meets no walls, not even the map's edge.
                if (IsOnMap(next) && isOpen(next) && steps.TryAdd(next, steps[cell] + 1))
                    queue.Enqueue(next);
            }
        }

        return steps;
    }

    /// <summary>Call before time passes: a bullet's course is read from its last two places.</summary>
    public void NoteBullets() => (_bullets, _notedAt) = (Scene.FindAll<Bullet>().ToDictionary(bullet => bullet, PlaceOf), Time.Now);

    public Danger Survey()
    {
        Danger[] dangers =
        [
            .. Field.Enemies.Where(enemy => enemy.IsAlive).Select(OfEnemy),
            .. _bullets.Where(pair => pair.Key.IsAlive).Select(pair => OfBullet(pair.Key, pair.Value)).OfType<Danger>(),
            .. Scene.FindAll<ThunderPoint>().Select(point => Near(_ => point.Node.Position.XY, 0.6f)),
            FloorHazards.Survey(),
        ];
        return (place, seconds) => dangers.Sum(danger => danger(place, seconds));
    }

    private static bool IsOnMap(Vector2Int cell) =>
        !Field.IsExistsWallTile(new GridCell(cell)) || Field.IsExistsHoleTile(new GridCell(cell));

    // Measured from the middle of the figure, which stands a little above the middle of its cell.
    private static Vector2 PlaceOf(Bullet bullet) => bullet.Node.Position.XY - new Vector2(0.5f, 0.75f);

    private static Danger Near(Func<float, Vector2> placeAt, float radius) =>
        (place, seconds) => Vector2.Distance(place, placeAt(seconds)) is var gap && gap < radius ? Deadly * (1 + radius - gap) : 0;

    private Danger? OfBullet(Bullet bullet, Vector2 before)
    {
        var (now, velocity) = (PlaceOf(bullet), (PlaceOf(bullet) - before) / (float)Math.Max(Time.Now - _notedAt, Time.Delta));
        return Vector2.Distance(now, Field.MyChara!.AnchoredPosition) < 16
            ? Near(seconds => now + velocity * seconds, 1)
            : null;
    }

    private static Danger OfEnemy(PlayerChara enemy) =>
        enemy.IsIronBallNow && enemy.IronBallParams.ChaseState != ChaseState.Return ? OfIronBall(enemy)
        : enemy.BlueEntity.IsTowerBoss ? OfBoss(enemy)
        : enemy.BlueEntity.IsTowerRoundTrip
            ? Near(seconds => enemy.AnchoredPosition + enemy.CurGrid.Direction.ToVector2() * enemy.GetDefaultMoveStep() * seconds, 1.6f)
        : enemy.BlueEntity.IsTowerEnemy ? OfMinion(enemy)
        : OfChaser(enemy);

    /// <summary>A ball catches on the cell that it has just left as well, but not in a niche beside its lane.</summary>
    private static Danger OfIronBall(PlayerChara ball)
    {
        var (ahead, behind) =
            (Near(seconds => AlongRoute(ball, seconds + 0.1f), 0.98f), Near(seconds => AlongRoute(ball, seconds - 0.2f), 0.98f));
        return (place, seconds) => ahead(place, seconds) + behind(place, seconds);
    }

    /// <summary>A volley cannot be dodged from close by, so the boss is given a wide berth.</summary>
    private static Danger OfBoss(PlayerChara boss)
    {
        var (origin, velocity) = (boss.AnchoredPosition, boss.CurGrid.Direction.ToVector2() * boss.GetDefaultMoveStep());
        var (body, range) = (Near(Ahead, 1.5f), Near(Ahead, 3.5f));
        return (place, seconds) => body(place, seconds) + range(place, seconds) / 100;

        Vector2 Ahead(float seconds) => origin + velocity * Math.Min(seconds, 1.5f);
    }

    /// <summary>It waits unseen for most of its life, and then comes through the walls until its time is up.</summary>
    private static Danger OfMinion(PlayerChara minion)
    {
        var (origin, left) = (minion.AnchoredPosition, (float)(minion.PastTimeWillLogout - IngameService.PastTime));
        var speed = minion.GetComponentInChildren<SpriteRenderer>() is null ? 0 : minion.GetDefaultMoveStep();
        return (place, seconds) => 1.3f + speed * Math.Min(seconds, left) - Math.Abs(place.X - origin.X) - Math.Abs(place.Y - origin.Y)
            is > 0 and var depth ? Deadly * (1 + depth) / Math.Max(1, seconds) : 0;
    }

    private static Vector2 AlongRoute(PlayerChara ball, float seconds)
    {
        var (route, place) = (ball.IronBallParams, ball.AnchoredPosition);
        var left = route.IsRotate ? 0 : route.Speed * seconds;
        for (var index = route.CurrentIndex; left > 0; index++)
        {
            Vector2 stop = route.Grids[index % route.Grids.Count].Position;
            (place, left) = (Maths.MoveTowards(place, stop, left), left - Vector2.Distance(place, stop));
            if (left > 0 && !route.IsLoop && (index + 1) % route.Grids.Count == 0)
                place = route.StartGrid.Position;
        }

        return place;
    }

    /// <summary>Wherever it could be by then, and the deeper in that the worse.</summary>
    private static Danger OfChaser(PlayerChara monster)
    {
        var steps = Flood([monster.CurGrid.Position], cell => !monster.IsExistsWall(new GridCell(cell)));
        var speed = monster.GetDefaultMoveStep();
        return (place, seconds) =>
        {
            var gap = Math.Min(
                StepsTo(MathF.Floor(place.X), MathF.Floor(place.Y)), StepsTo(MathF.Ceiling(place.X), MathF.Ceiling(place.Y)));
            var depth = 1.2f + speed * seconds - gap;
            return depth > 0 ? Deadly * (1 + depth) : 0;
        };

        int StepsTo(float x, float y) => steps.GetValueOrDefault(new Vector2Int((int)x, (int)y), int.MaxValue);
    }
}
