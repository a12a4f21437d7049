/*
 * Makes a Bullet and a ThunderBall template for each entry of Colors. The entry's index is
 * appended to the prefab path, so index 1 yields both paths ending in 1; reordering Colors changes
 * which look an id loads.
 */
namespace Torvane0.Ingame;

/// <summary>The bullet of each kind of tower boss, and the sparks round its minions.</summary>
internal static class BossEffects
{
    /// <summary>
    /// Above the boss's own 20000, so shots and sparks are drawn over its body.
    /// </summary>
    public const int Order = 30000;

    /// <summary>By the boss's resource id.</summary>
    public static readonly Color[] Colors = [Theme.Flame, Color.Hex(0xc58bff), Color.Hex(0xb5f6ff)];

    private static IEnumerable<Template> Variants() => Colors.SelectMany((color, id) => new Template[]
    {
        new(PrefabsType.Bullet.ObtainPath() + id, () => Node.Create(new Bullet(color))),
        new(PrefabsType.ThunderBall.ObtainPath() + id, () => ThunderBall(color)),
    });

    private static Node ThunderBall(Color color) => new Node().AddComponent(new ParticleSystem
    {
        SortingOrder = Order,
        Emitter = new Emitter
        {
            Loops = true,
            Rate = 40,
            Lifetime = (0.15f, 0.35f),
            Radius = (0.35f, 0.55f),
            Speed = (0.6f, 1.6f),
            Size = (0.08f, 0.14f),
            Stretch = 4,
            Colors = [color, Color.White],
        },
    });
}
