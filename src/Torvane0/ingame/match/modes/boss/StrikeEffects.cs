/*
 * Pairs template paths with the functions that build their nodes. The position of a colour in
 * BossEffects.Colors serves as the resource id and ends each path, so reordering that list changes
 * which boss gets which look.
 */
namespace Torvane0.Ingame;

/// <summary>The templates of the tower bosses' strikes: one set for each resource id, in that boss's colour.</summary>
internal static class StrikeEffects
{
    private const string Folder = "Prefabs/Ingame/Tower/";

    /// <summary>
    /// The colour at index 2, for example, yields three templates whose paths end in 2.
    /// </summary>
    private static IEnumerable<Template> Variants() => BossEffects.Colors.SelectMany((color, id) => new Template[]
    {
        new(PrefabsType.ThunderPoint.ObtainPath() + id, () => Node.Create<ThunderPoint>()),
        new(PrefabsType.Thunder.ObtainPath() + id, () => Bolt(id)),
        new(PrefabsType.FlamePillar.ObtainPath() + id, () => Pillar(color)),
    });

    /// <summary>
    /// Each id has its own bolt picture. The flash ends at alpha 0, so the bolt finishes invisible.
    /// </summary>
    private static Node Bolt(int resourceId) => new Node()
        .With(new SpriteRenderer { Sprite = Art.Sprite($"{Folder}bolt{resourceId}"), SortingOrder = BossEffects.Order })
        .With(new Animator(new Clip("Flash", 1).Alpha("", 1, 0.4f, 1, 0.6f, 1, 0).ScaleX("", 0.4f, 1.3f, 0.8f, 1.1f, 0.9f, 0.3f)))
        .With(new Thunder());

    /// <summary>
    /// All ids share one flame picture, and the colour alone tells them apart.
    /// </summary>
    private static Node Pillar(Color color) => new Node().With(new ParticleSystem
    {
        SortingOrder = BossEffects.Order,
        Emitter = new Emitter
        {
            Sprite = Art.Sprite($"{Folder}flame"),
            Colors = [color],
            Loops = true,
            Rate = 48,
            Lifetime = (0.5f, 0.8f),
            Area = new Vector2(0.5f, 0.2f),
            Direction = (86, 94),
            Speed = (2f, 3.6f),
            Size = (0.6f, 0.95f),
            EndScale = 0.2f,
        },
    });
}
