namespace Torvane0.Ingame;

/// <summary>A tower boss's shot: it flies straight on, and kills the player's character on contact.</summary>
public sealed class Bullet(Color color) : Component
{
    public const string Tag = "Bullet";

    private const float Reach = 1920;
    private const float AimScale = 20;
    private const int PointBlankSqr = 24;
    private const float HitRadius = 0.2f;

    private static readonly Vector2 PointBlankAim = new(5, 5);

    private float _life = 300;
    private float _speed = 4;
    private Vector2 _target;

    public float Speed { set => (_speed, _life) = (value, Reach / value); }

    /// <param name="gap">Degrees off the target. It flies to a point of the world, so boss maps lie near the origin.</param>
    public void Init(GridCell shooter, GridCell target, float gap)
    {
        var aim = target.SqrDistanceTo(shooter) <= PointBlankSqr ? PointBlankAim : target.Position - shooter.Position;
        _target = Vector2.Transform(aim, Matrix3x2.CreateRotation(gap * Maths.DegreesToRadians)) * AimScale;
        Node.Position = new Vector3(shooter.X + 0.5f, shooter.Y + 0.5f, 0);
    }

    protected override Node Layout() => new Node { Tag = Tag }
        .With(new SpriteRenderer { Sprite = Art.Sprite("Textures/Ingame/Tower/Bullet"), Color = color, SortingOrder = BossEffects.Order })
        .With(new CircleCollider { Radius = HitRadius })
        .With(new Body());

    protected override void OnUpdate()
    {
        Node.Position = Maths.MoveTowards(Node.Position, _target.WithZ(0), _speed * Time.Delta);
        _life -= Time.Delta;

        // One that has landed is far off the map, and a boss fires thousands.
        if (_life < 0 || Node.Position.XY == _target)
            Node.Destroy();
    }
}
