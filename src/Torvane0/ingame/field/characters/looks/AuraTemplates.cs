/*
 * Builds in code the node trees of the effects that characters carry, and lists each one as a
 * built-in template under its prefab path. The listed layout functions run only when a template's
 * factory is called, so each instance gets nodes of its own. Every layout goes through Particles,
 * which wraps an Emitter and makes it last; Twinkling is the common base that Sparkle and Glitter
 * adjust.
 */
namespace Torvane0.Ingame;

/// <summary>The effects that characters carry. Lengths are in cells, from the middle of the character's cell.</summary>
public static class AuraTemplates
{
    private const string Pictures = "Ingame/Chara/";

    private static readonly Color Violet = Color.Hex(0xb45cff);

    /// <summary>
    /// Each read creates the templates anew, so keep the result if it is needed often.
    /// </summary>
    public static IEnumerable<Template> All =>
    [
        Of(PrefabsType.aura01, () => Halo(Theme.Amber)),
        Of(PrefabsType.aura02, () => Halo(Color.Hex(0xd5e4ff))),
        Of(PrefabsType.aura03, () => Halo(Color.Hex(0xe0814a))),
        Of(PrefabsType.aura04, () => Halo(Violet)),
        Of(PrefabsType.auraBlueKey, () => Halo(Theme.Flame)),
        Of(PrefabsType.ParticleSkinChangeIngameSsize, () => Sparkle(0.5f)),
        Of(PrefabsType.ParticleSkinChangeIngameMsize, () => Sparkle(0.38f)),
        Of(PrefabsType.ParticleSkinChangeIngameLsize, () => Sparkle(0.26f)),
        Of(PrefabsType.ParticleGritterHuman, Glitter),
        Of(PrefabsType.ParticleSpeedUpHuman, Slipstream),
        Of(PrefabsType.ParticleConfusionHuman, Dizziness),
        Of(PrefabsType.ParticleSpeedDownHuman, Heaviness),
    ];

    /// <summary>
    /// The Aura component sits on the root, so that setting its SortingOrder reaches the renderers
    /// of the whole layout.
    /// </summary>
    private static Template Of(PrefabsType type, Func<Node> layout) =>
        new(type.ObtainPath(), () => new Node("Aura", layout()).With(new Aura()), BuiltIn: true);

    /// <summary>
    /// The pulse ends on the values it starts with, 0.94 in scale and 0.65 in alpha, so the loop
    /// has no jump. The colour fills two of the three particle entries and so outweighs the cream.
    /// </summary>
    private static Node Halo(Color color) => new(
        "Halo",
        new Node("Light") { LocalPosition = new Vector3(0, -0.3f, 0) }
            .With(new SpriteRenderer { Sprite = Art.Sprite(Pictures + "Halo"), Color = color, Shading = Shading.Additive })
            .Animated(new Clip("Pulse", 1.4f, Ease.InOutSine).Looping().Scale("", 0.94f, 1.06f, 0.94f).Alpha("", 0.65f, 1, 0.65f)),
        Particles(y: -0.2f, new()
        {
            Rate = 14,
            Lifetime = (0.7f, 1.2f),
            Area = new Vector2(1.1f, 0.3f),
            Direction = 90,
            Speed = (0.8f, 1.5f),
            Size = (0.16f, 0.3f),
            EndScale = 0.3f,
            Colors = [color, color, Theme.Cream],
        }));

    private static Node Sparkle(float size) => Particles(y: 0.4f, Twinkling(size) with { Area = new Vector2(1.3f, 1.5f) });

    /// <summary>
    /// Replaces the base's white and cream by amber and raises the rate from 6 to 9.
    /// </summary>
    private static Node Glitter() =>
        Particles(y: -0.1f, Twinkling(0.5f) with { Rate = 9, Area = new Vector2(1.2f, 0.5f), Speed = 0.7f, Colors = [Theme.Amber] });

    /// <summary>
    /// The smallest particle is 0.6 of the given size: 0.5 gives a range from 0.3 to 0.5.
    /// </summary>
    private static Emitter Twinkling(float size) => new()
    {
        Sprite = Art.Sprite(Pictures + "Twinkle"),
        Rate = 6,
        Lifetime = (0.5f, 0.9f),
        Direction = 90,
        Speed = 0.15f,
        Size = (size * 0.6f, size),
        FadeIn = 0.4f,
        Colors = [Color.White, Theme.Cream],
    };

    /// <summary>
    /// At 26 a second and a mean life of about 0.43 seconds, some 11 particles are alive at once,
    /// enough for an unbroken stream.
    /// </summary>
    private static Node Slipstream() => Particles(y: -0.2f, new()
    {
        Rate = 26,
        Lifetime = (0.3f, 0.55f),
        Area = new Vector2(0.6f, 0.2f),
        Speed = (0.1f, 0.5f),
        Size = (0.25f, 0.45f),
        EndScale = 0.2f,
        LeavesTrail = true,
        Colors = [Theme.Teal, Theme.Cream],
    });

    /// <summary>
    /// The directions spread 40 degrees to either side of 90, so the swirls fan out as they rise
    /// from above the head.
    /// </summary>
    private static Node Dizziness() => Particles(y: 1, new()
    {
        Sprite = Art.Sprite(Pictures + "Swirl"),
        Shading = default,
        Rate = 3,
        Area = new Vector2(0.9f, 0.2f),
        Direction = (50, 130),
        Speed = 0.3f,
        Size = (0.3f, 0.42f),
        Spin = 300,
        Colors = [Theme.Amber, Theme.Rose],
    });

    /// <summary>
    /// Direction 270 is opposite to the 90 of the rising effects, so these start high and sink past
    /// the character.
    /// </summary>
    private static Node Heaviness() => Particles(y: 0.8f, new()
    {
        Sprite = Art.Sprite(Pictures + "Sink"),
        Shading = default,
        Rate = 4,
        Area = new Vector2(1.2f, 0.4f),
        Direction = 270,
        Speed = 0.9f,
        Size = (0.28f, 0.38f),
        Colors = [Violet, Theme.Muted],
    });

    /// <summary>
    /// Looping is forced here and self-removal turned off, so an effect lasts until its carrier
    /// takes it away, whatever the emitter says.
    /// </summary>
    private static Node Particles(float y, Emitter emitter) => new Node("Particles") { LocalPosition = new Vector3(0, y, 0) }
        .With(new ParticleSystem { Emitter = emitter with { Loops = true }, RemovesItself = false });
}
