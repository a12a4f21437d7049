/*
 * Builds the node tree of a wall and lists its kinds as templates. The picture and the places for
 * humans hang under one body node, while the collider sits beside it. Each kind differs in its
 * places and scale, and its template is keyed by the path that TemplatePath makes from the
 * resource id.
 */
namespace Torvane0.Outgame;

partial class AttackEnemyWall(Vector2[] humanPlaces, float scale)
{
    private const float GroundY = -2.5f;

    /// <summary>
    /// The clip finds its target by the name Body. The collider lies outside that node, so a shake
    /// does not move it.
    /// </summary>
    private static readonly Clip Shake = new Clip("Shake", 0.2f).MoveX("Body", 0, 0.2f, -0.08f, 0.05f, 0);

    private SpriteRenderer _spriteRenderer = null!;

    public static string TemplatePath(int resourceId) => $"{ResourcesData.AttackPath}EnemyWall/AttackEnemyWall_{resourceId}";

    protected override Node Layout()
    {
        _spriteRenderer = new Node("Sprite") { LocalScale = new(scale) }
            .AddComponent(new SpriteRenderer { Sprite = Art.Sprite("Textures/Attack/Wall/001"), SortingOrder = AttackOrder.Wall });
        var body = new Node("Body", _spriteRenderer) { LocalPosition = new(0, GroundY, 0) };
        // The containers are not children of the scaled sprite, so their places are scaled by
        // hand: 1.15 at 1.2 becomes 1.38.
        foreach (var place in humanPlaces)
            body.Add(Node.Create(new AttackEnemyWall_HumanContainer(SkinSize.M, place * scale)));
        return new Node("", body, Node.Create<AttackEnemyWall_Collider>()).With(Health).With(new Animator(new Clip("Rest"), Shake));
    }

    /// <summary>A barricade, a boss's larger one, and the rampart of an all-out war, whose giant is a cut-in.</summary>
    private static IEnumerable<Template> Kinds() =>
    [
        Kind(1, [new(-0.95f, 1.95f), new(0.05f, 2.05f), new(1, 1.95f)], 1),
        Kind(2, [new(-1.15f, 1.95f), new(-0.4f, 2.05f), new(0.4f, 2.05f), new(1.15f, 1.95f)], 1.2f),
        Kind(3, [new(-0.8f, 1.95f)], 1),
    ];

    /// <summary>
    /// The wall is built inside the lambda, so each call of it makes a new one with its own health
    /// and humans.
    /// </summary>
    private static Template Kind(int resourceId, Vector2[] humanPlaces, float scale) =>
        new(TemplatePath(resourceId), () => Node.Create(new AttackEnemyWall(humanPlaces, scale)).Node);
}
