namespace Torvane0.Engine;

/// <summary>An object in the scene: a place in the tree, a transform, a rectangle and the components that give it behaviour.</summary>
public sealed partial class Node : SceneObject
{
    private readonly List<Node> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;
    private bool _isEnding;

    /// <summary>A new root of the scene, until it is added to a parent.</summary>
    public Node(string name = "", params ReadOnlySpan<Node?> children)
    {
        Name = name;
        Scene.RootList.Add(this);
        Add(children);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    public Node? Parent { get; private set; }

    public Node Root => Parent?.Root ?? this;

    /// <summary>The live list: copy it before moving or destroying children at once.</summary>
    public IReadOnlyList<Node> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>This node's own switch; <see cref="ActiveInHierarchy"/> also needs every ancestor's.</summary>
    public bool Active
    {
        get => _active;
        set => SetActive(value);
    }

    public bool ActiveInHierarchy { get; private set; } = true;

    /// <summary>A kept root survives scene loads.</summary>
    public bool KeepAcrossScenes { get; set; }

    /// <summary>The place among the siblings, which is draw and hit order in UI. Out-of-range values are clamped.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (Siblings.Remove(this))
                Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
        }
    }

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    private protected override SceneObject? Holder => Parent;

    private List<Node> Siblings => Parent?._children ?? Scene.RootList;

    /// <summary>Appends children, skipping nulls, and returns this node.</summary>
    public Node Add(params ReadOnlySpan<Node?> children)
    {
        foreach (var child in children)
            child?.SetParent(this);
        return this;
    }

    /// <summary>Becomes the parent's last child. The local transform is kept, unless the world position is to be.</summary>
    public void SetParent(Node? parent, bool keepWorldPosition = false)
    {
        if (IsDestroyed || parent == Parent)
            return;
        if (parent?.IsUnder(this) == true)
            throw new InvalidOperationException($"{this} cannot be put under its own descendant {parent}.");

        var world = keepWorldPosition ? Position : default;
        Unlink();
        Parent = parent;
        Siblings.Add(this);
        InvalidateTransform();
        if (keepWorldPosition)
            Position = world;
        RefreshActivity();
        if (parent is { IsDestroyed: true })
            Destroy();
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>True for the node itself too.</summary>
    public bool IsUnder(Node ancestor) => this == ancestor || Parent?.IsUnder(ancestor) == true;

    public override string ToString() => Path;

    private void Unlink()
    {
        int index = Siblings.LastIndexOf(this);
        if (index >= 0)
            Siblings.RemoveAt(index);
    }
}
