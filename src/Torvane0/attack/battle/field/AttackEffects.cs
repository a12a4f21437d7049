/*
 * Defines the battle's particle bursts as templates and plays them by name. Play loads a template
 * from Folder and puts a copy under the anchor. Each template nests its emitters through
 * Particles, and the methods below it supply the settings for one kind of particle each.
 */
namespace Torvane0.Outgame;

/// <summary>The bursts of the battle. Each removes itself.</summary>
internal static class AttackEffects
{
    public const string DefaultHit = "Slash_Straight_03_Normal";
    public const string Explosion = "explosion_2";

    private const string Folder = "Prefabs/Attack/Effect/Prefabs/";

    /// <summary>
    /// The name must match one registered in All, such as DefaultHit; a name that loads nothing
    /// plays nothing.
    /// </summary>
    public static void Play(string name, Node? anchor) => MWResourceLoad.Load<Template>(Folder + name)?.Instantiate(anchor);

    private static IEnumerable<Template> All() =>
    [
        Hit(DefaultHit, "Slash", Color.White),
        Hit("Claw", "Claw", Theme.Rose),
        Hit("Blaze", "Blaze", Theme.Flame),
        Hit("Frost", "Frost", Theme.Teal),
        Hit("Bolt", "Bolt", Theme.Amber),
        Hit("Nova", "Burst", Theme.Muted),
        new(Folder + Explosion, () => Particles(Debris(), Particles(Smoke()), Particles(Mark("Burst", Theme.Amber) with { Size = 3.4f }))),
    ];

    /// <summary>
    /// Sparks go outside because even the shortest lives 0.3 seconds, longer than the 0.24 of the
    /// mark inside. Swapping them would let the outer effect remove itself, and the sparks with it,
    /// too early.
    /// </summary>
    private static Template Hit(string name, string shape, Color color) =>
        new(Folder + name, () => Particles(Sparks(color), Particles(Mark(shape, color))));

    /// <summary>The first emitter must outlive those inside it.</summary>
    private static Node Particles(Emitter emitter, params ReadOnlySpan<Node?> inside) => new Node("Effect", inside)
        .With(new ParticleSystem { Emitter = emitter with { Duration = 0.05f }, RemovesItself = true, SortingOrder = AttackOrder.Effect });

    private static Sprite Shape(string name) => Art.Sprite($"Textures/Attack/Effect/{name}");

    private static Emitter Mark(string shape, Color color) => new()
    {
        Sprite = Shape(shape),
        Shading = Shading.Normal,
        Colors = [color],
        Burst = 1,
        Lifetime = 0.24f,
        Area = new(0.5f),
        Size = 1.5f,
        EndScale = 1.4f,
        Angle = (-25, 25),
    };

    private static Emitter Sparks(Color color) => new()
    {
        Colors = [color, Theme.Cream],
        Burst = 7,
        Lifetime = (0.3f, 0.4f),
        Speed = (4, 9),
        Drag = 5,
        Size = (0.25f, 0.45f),
        EndScale = 0.3f,
    };

    /// <summary>
    /// The longest puff lasts 0.6 seconds, which must stay below the shortest life in Debris, since
    /// the smoke sits inside that emitter.
    /// </summary>
    private static Emitter Smoke() => new()
    {
        Sprite = Shape("Smoke"),
        Shading = Shading.Normal,
        Colors = [Theme.Muted, Theme.Cream],
        Burst = 8,
        Lifetime = (0.35f, 0.6f),
        Area = new(2.4f, 1.6f),
        Speed = (1, 3),
        Size = (1, 1.6f),
        EndScale = 1.6f,
        Angle = (0, 360),
        LeavesTrail = true,
    };

    /// <summary>
    /// This is the outer emitter of the explosion, so its shortest life of 0.65 seconds has to
    /// exceed those of Smoke and Mark. A plank thrown straight up at 12 turns after 12 / 26, about
    /// 0.46 seconds, and so is seen falling.
    /// </summary>
    private static Emitter Debris() => new()
    {
        Sprite = Shape("Plank"),
        Shading = Shading.Normal,
        Burst = 12,
        Lifetime = (0.65f, 0.8f),
        Area = new(2),
        Direction = (10, 130),
        Speed = (6, 12),
        Gravity = new(0, -26),
        Size = (0.5f, 0.9f),
        Angle = (0, 360),
        Spin = (-500, 500),
        FadeIn = 0,
        FadeOut = 0.2f,
        LeavesTrail = true,
    };
}
