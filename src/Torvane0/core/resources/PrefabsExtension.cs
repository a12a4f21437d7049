/*
 * Turns a template type into a placed node or one of its components. The short overloads of
 * InstantiateThis pass NoId and a null parent on to the one that builds the path, loads the
 * template, instantiates it and hands the node to Place. The generic overloads go through that
 * same method and then look up the component, so callers must expect null from each of them.
 */
namespace Torvane0.PrefabUtil;

/// <summary>Makes objects from named templates. A failure is logged and gives null.</summary>
public static class PrefabsExtension
{
    private const int NoId = -1;

    /// <summary>
    /// Indexed by the number of PassiveStatusType, so the order must follow that enum: 2, 3 and 4
    /// have particles.
    /// </summary>
    private static readonly PrefabsType[] ParticlesByStatus =
    [
        PrefabsType.End,
        PrefabsType.End,
        PrefabsType.ParticleSpeedUpHuman,
        PrefabsType.ParticleConfusionHuman,
        PrefabsType.ParticleSpeedDownHuman,
        PrefabsType.End,
        PrefabsType.End,
        PrefabsType.End,
    ];

    public static string ObtainPath(this PrefabsType prefabs) => $"{DirectoryType.Prefabs}/{Prefabs.ResourcePaths[(int)prefabs]}{prefabs}";

    public static Node? InstantiateThis(this PrefabsType prefabs, AssetLoadType loadType = AssetLoadType.AssetBundle) =>
        prefabs.InstantiateThis(NoId, null, loadType);

    public static Node? InstantiateThis(this PrefabsType prefabs, Node? parent, AssetLoadType loadType = AssetLoadType.AssetBundle) =>
        prefabs.InstantiateThis(NoId, parent, loadType);

    /// <summary>An <paramref name="id"/> of 0 or more chooses a numbered variant, such as "ThunderPoint3".</summary>
    public static Node? InstantiateThis(this PrefabsType prefabs, int id, Node? parent, AssetLoadType loadType = AssetLoadType.AssetBundle)
    {
        // Zero is a real variant: ThunderPoint with id 0 ends in "ThunderPoint0", with -1 in
        // "ThunderPoint".
        var path = id < 0 ? prefabs.ObtainPath() : $"{prefabs.ObtainPath()}{id}";
        // The loader's own error report is switched off because the failure is logged here.
        if (MWResourceLoad.Load<Template>(path, loadType, withError: false) is not { } template)
        {
            Log.Error($"Resource Missing: {path} {loadType}");
            return null;
        }

        // Placement is inside the try too, so a failure there also ends in null.
        try
        {
            return Place(template.Instantiate(parent));
        }
        catch (Exception exception)
        {
            Log.Error($"Instantiate error {path}: {exception}");
            Log.Error($"Instantiate Result Missing: {path} {loadType}. Maybe same name resource exists.");
            return null;
        }
    }

    public static T? InstantiateThis<T>(this PrefabsType prefabs, AssetLoadType loadType = AssetLoadType.AssetBundle) where T : class =>
        prefabs.InstantiateThis<T>(NoId, null, loadType);

    public static T? InstantiateThis<T>(this PrefabsType prefabs, Node? parent, AssetLoadType loadType = AssetLoadType.AssetBundle)
        where T : class => prefabs.InstantiateThis<T>(NoId, parent, loadType);

    public static T? InstantiateThis<T>(this PrefabsType prefabs, int id, Node? parent, AssetLoadType loadType = AssetLoadType.AssetBundle)
        where T : class
    {
        var node = prefabs.InstantiateThis(id, parent, loadType);
        var component = node?.GetComponent<T>();
        // A missing node has already been logged, so only a missing component is reported here.
        if (node is not null && component is null)
        {
            Log.Error($"Class Missing: {typeof(T).Name}");
        }

        return component;
    }

    /// <summary><see cref="PrefabsType.End"/> for a state without an effect.</summary>
    public static PrefabsType ParticlePrefabType(this PassiveStatusType value) => ParticlesByStatus.Safe((int)value);

    public static PrefabsType CutinPrefabsType(this AttackQuestListCellType cellType) =>
        cellType.ToAttackBossTimeType() == AttackBossTimeType.AllOutWar ? PrefabsType.AttackBigBossCutin : PrefabsType.AttackBossCutin;

    private static Node Place(Node node)
    {
        // A canvas of its own has already placed itself over the screen.
        if (node.Parent is null && node.GetComponent<Canvas>() is { RenderMode: not DrawSpace.World })
        {
            return node;
        }

        node.LocalPosition = Vector3.Zero;
        // A node without a parent keeps the scale its template gave it; only its position is
        // reset.
        if (node.Parent is not null)
        {
            node.LocalScale = Vector3.One;
        }

        return node;
    }
}
