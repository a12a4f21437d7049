namespace Torvane0.Engine;

partial class Node
{
    /// <summary>Components whose hooks are owed, shared by nested activations so that switching a node allocates nothing.</summary>
    private static readonly List<Component> Affected = [];

    private static List<Component> _held = [];
    private static int _buildDepth;

    /// <summary>A new T on the node that its layout builds.</summary>
    public static T Create<T>(Node? parent = null) where T : Component, new() => Create(new T(), parent);

    /// <summary>Puts a component, made with whatever arguments it needs, on the node that its layout builds.</summary>
    public static T Create<T>(T component, Node? parent = null) where T : Component
    {
        Build(() =>
        {
            var node = component.BuildLayout();
            node.Name = component.GetType().Name;
            return node.AddComponent(component);
        }, parent);
        return component;
    }

    /// <summary>Builds a tree with every hook held back until it stands complete under its parent.</summary>
    public static Node Build(Func<Node> layout, Node? parent = null)
    {
        _buildDepth++;
        try
        {
            var root = layout();
            if (parent is not null)
                root.SetParent(parent);
            return root;
        }
        finally
        {
            if (--_buildDepth == 0)
                ReleaseHeld();
        }
    }

    /// <summary>Adds behaviour to this node as it is: the component's own layout is not built.</summary>
    public T AddComponent<T>() where T : Component, new() => AddComponent(new T());

    /// <inheritdoc cref="AddComponent{T}()"/>
    public T AddComponent<T>(T component) where T : Component
    {
        component.Attach(this, holdHooks: _buildDepth > 0);
        _components.Add(component);
        if (_isEnding)
            component.End();
        else if (_buildDepth > 0)
            _held.Add(component);
        else
            component.SyncHooks();
        return component;
    }

    public void SetActive(bool active)
    {
        if (_active == active || IsDestroyed)
            return;
        _active = active;
        RefreshActivity();
    }

    /// <summary>Destroys this node and all under it at the end of the frame; until then it is still a child.</summary>
    public void Destroy() => DestroyLater();

    public void DestroyChildren()
    {
        foreach (var child in _children)
            child.Destroy();
    }

    public void DestroyImmediate()
    {
        if (_isEnding)
            return;
        EndTree();
        Unlink();
        Parent = null;
    }

    internal void Detach(Component component) => _components.Remove(component);

    private protected override void DestroyNow() => DestroyImmediate();

    private static void ReleaseHeld()
    {
        var held = _held;
        _held = [];
        foreach (var component in held)
            component.ReleaseHooks();
    }

    private void EndTree()
    {
        _isEnding = true;
        foreach (var component in _components.ToArray())
            component.End();
        foreach (var child in _children.ToArray())
        {
            if (child.Parent == this && !child._isEnding)
                child.EndTree();
        }
        ActiveInHierarchy = false;
        EndLifetime();
    }

    private void RefreshActivity()
    {
        int first = Affected.Count;
        SpreadActivity();
        for (int i = first, end = Affected.Count; i < end; i++)
            Affected[i].SyncHooks();
        Affected.RemoveRange(first, Affected.Count - first);
    }

    private void SpreadActivity()
    {
        bool active = _active && !IsDestroyed && Parent?.ActiveInHierarchy != false;
        if (active == ActiveInHierarchy)
            return;
        ActiveInHierarchy = active;
        foreach (var child in _children)
            child.SpreadActivity();
        Affected.AddRange(_components);
    }
}
