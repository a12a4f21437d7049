namespace Torvane0.Engine;

/// <summary>Everything that exists now, and the change from one scene to the next.</summary>
public static class Scene
{
    internal static readonly List<Node> RootList = [];

    private static readonly Queue<string> Pending = new();
    private static readonly Dictionary<Type, HashSet<Component>> ByType = [];
    private static readonly Dictionary<Type, HashSet<Component>[]> ByQuery = [];

    /// <summary>Raised with the scene's name after its creation hooks and before its start hooks.</summary>
    public static event Action<string>? Loaded;

    /// <summary>Raised with the name of the scene that has just made way for another.</summary>
    public static event Action<string>? Unloaded;

    public static string Name { get; private set; } = "";

    /// <summary>Another scene has been asked for, and comes with the next step.</summary>
    public static bool IsLeaving => Pending.Count > 0;

    public static IReadOnlyList<Node> Roots => RootList;

    /// <summary>
    /// At the start of the next step, destroys all that is not kept and builds the named scene, which may be the active one.
    /// </summary>
    public static void Load(string name) => Pending.Enqueue(name);

    /// <summary>The first T in the scene. Asking for a type of which there is none, or one, costs next to nothing.</summary>
    public static T? Find<T>(bool includeInactive = false) where T : class
    {
        Component? only = null;
        foreach (var set in SetsOf(typeof(T)))
        {
            foreach (var component in set)
            {
                if (!includeInactive && !component.Node.ActiveInHierarchy)
                    continue;
                if (only is not null)
                    return FindAll<T>(includeInactive)[0];
                only = component;
            }
        }
        return only as T;
    }

    /// <summary>A snapshot, depth first in sibling order.</summary>
    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        if (Array.TrueForAll(SetsOf(typeof(T)), static set => set.Count == 0))
            return found;
        foreach (var root in RootList)
        {
            if (includeInactive || root.Active)
                root.Collect(found, includeInactive);
        }
        return found;
    }

    /// <summary>A snapshot of every node, depth first in sibling order.</summary>
    public static List<Node> Nodes(bool includeInactive = false) =>
        [.. RootList.Where(root => includeInactive || root.Active).SelectMany(root => root.Tree(includeInactive))];

    public static List<Node> FindByTag(string tag) => Nodes().FindAll(node => node.Tag == tag);

    /// <summary>The first active node whose path ends with these "a/b" names.</summary>
    public static Node? FindByPath(string path)
    {
        string[] names = path.Split('/', 2);
        return Nodes().Where(node => node.Name == names[0])
            .Select(node => names.Length == 1 ? node : node.Find(names[1]))
            .FirstOrDefault(node => node is { ActiveInHierarchy: true });
    }

    internal static void Register(Component component)
    {
        if (!ByType.TryGetValue(component.GetType(), out var set))
        {
            ByType[component.GetType()] = set = [];
            ByQuery.Clear();
        }
        set.Add(component);
    }

    internal static void Unregister(Component component) => ByType[component.GetType()].Remove(component);

    internal static void LoadPending()
    {
        for (int left = Pending.Count; left > 0; left--)
            LoadNow(Pending.Dequeue());
    }

    internal static void LoadNow(string name)
    {
        if (Templates.FindScene(name) is not { } scene)
        {
            Log.Error($"There is no scene \"{name}\".");
            return;
        }
        foreach (var root in RootList.FindAll(root => !root.KeepAcrossScenes))
            root.DestroyImmediate();
        Log.Guard(() => Unloaded?.Invoke(Name));
        Name = name;
        Log.Guard(() => scene.Instantiate());
        Log.Guard(() => Loaded?.Invoke(name));
    }

    internal static void Reset()
    {
        while (RootList.Count > 0)
            RootList[^1].DestroyImmediate();
        SceneObject.DestroyPending();
        Pending.Clear();
        (Name, Loaded, Unloaded) = ("", null, null);
    }

    private static HashSet<Component>[] SetsOf(Type query) =>
        ByQuery.TryGetValue(query, out var sets) ? sets : ByQuery[query] = FindSets(query);

    private static HashSet<Component>[] FindSets(Type query) =>
        [.. ByType.Where(pair => pair.Key.IsAssignableTo(query)).Select(pair => pair.Value)];
}
