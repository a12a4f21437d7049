namespace Torvane0.Engine;

/// <summary>A recipe for a tree of nodes, known by its resource path.</summary>
/// <param name="BuiltIn">Whether it ships with the application; the others wait for the bundles that hold their art.</param>
public sealed record Template(string Path, Func<Node> Layout, bool BuiltIn = false)
{
    /// <summary>The last part of the path, which the root of every copy is named after.</summary>
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    public Node Instantiate(Node? parent = null) => Node.Build(() =>
    {
        var root = Layout();
        root.Name = Name;
        return root;
    }, parent);

    /// <summary>Makes a copy and returns the T on its root.</summary>
    public T Instantiate<T>(Node? parent = null) where T : class =>
        Instantiate(parent).GetComponent<T>() ?? throw new InvalidOperationException($"Template \"{Path}\" has no {typeof(T).Name}.");
}

/// <summary>
/// Registers a component's layout, or a static method without parameters that returns a node or a component, under a path.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method, AllowMultiple = true, Inherited = false)]
public class TemplateAttribute(string path) : Attribute
{
    public string Path => path;

    public bool BuiltIn { get; set; }
}

/// <summary>Registers the template that <see cref="Scene.Load"/> builds for this name.</summary>
public sealed class SceneAttribute(string name) : TemplateAttribute(Templates.SceneFolder + name);
