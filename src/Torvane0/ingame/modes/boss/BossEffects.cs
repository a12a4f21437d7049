/*
 * Builds the nodes of the bosses' strikes, each method tied to one or more resource paths by its
 * Template attributes. Bolts and pillars have one method for each resource id from 0 to 2, which
 * hands the id to a shared builder. A bolt carries a Thunder that counts updates and then destroys
 * the node, while a pillar's emitter loops and nothing here ends it.
 */
namespace Torvane0.Ingame;

/// <summary>The templates of the tower bosses' strikes: one set for each resource id, in that boss's colour.</summary>
public static class BossEffects
{
    public const int AboveTheField = 20000;

    private const string Folder = "Prefabs/Ingame/Tower/";

    /// <summary>
    /// Indexed by resource id, so Pillar(1) burns in Theme.Rose. A further pillar needs a further
    /// colour, or the index runs out of range.
    /// </summary>
    private static readonly Color[] Colors = [Theme.Flame, Theme.Rose, Theme.Amber];

    /// <summary>
    /// The method is not told which of the three paths was asked for, so the point is built alike
    /// for each id.
    /// </summary>
    [Template(Folder + "ThunderPoint0"), Template(Folder + "ThunderPoint1"), Template(Folder + "ThunderPoint2")]
    public static Node Point() => Node.Create<ThunderPoint>();

    [Template(Folder + "Thunder0")]
    public static Node Bolt0() => Bolt(0);

    [Template(Folder + "Thunder1")]
    public static Node Bolt1() => Bolt(1);

    [Template(Folder + "Thunder2")]
    public static Node Bolt2() => Bolt(2);

    [Template(Folder + "FlamePillar0")]
    public static Node Pillar0() => Pillar(0);

    [Template(Folder + "FlamePillar1")]
    public static Node Pillar1() => Pillar(1);

    [Template(Folder + "FlamePillar2")]
    public static Node Pillar2() => Pillar(2);

    private static Node Bolt(int resourceId) => new Node()
        .With(new SpriteRenderer { Sprite = Art.Sprite($"{Folder}bolt{resourceId}"), SortingOrder = AboveTheField })
        .With(new Animator(new Clip("Flash", 1).Alpha("", 1, 0.4f, 1, 0.6f, 1, 0).ScaleX("", 0.4f, 1.3f, 0.8f, 1.1f, 0.9f, 0.3f)))
        .With(new Thunder());

    private static Node Pillar(int resourceId) => new Node().With(new ParticleSystem
    {
        SortingOrder = AboveTheField,
        Emitter = new Emitter
        {
            Sprite = Art.Sprite($"{Folder}flame"),
            Colors = [Colors[resourceId]],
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

/// <summary>A bolt of lightning, gone after a second.</summary>
public sealed class Thunder : Component
{
    private int life = 60;

    protected override void OnUpdate()
    {
        // The count drops before the test: the 60th update leaves 0 and the 61st gives -1, which
        // destroys the node. It counts updates, not seconds, so the real time depends on the frame
        // rate.
        if (--life < 0)
            Node.Destroy();
    }
}
