namespace Torvane0.Engine;

/// <summary>What a track moves: an "a/b" path below the animator ("" for its own node), or one particular node or component.</summary>
public readonly struct ClipTarget
{
    private readonly string? _path;
    private readonly Node? _node;

    private ClipTarget(string? path, Node? node) => (_path, _node) = (path, node);

    public static implicit operator ClipTarget(string path) => new(path, null);

    public static implicit operator ClipTarget(Node node) => new(null, node);

    public static implicit operator ClipTarget(Component component) => new(null, component.Node);

    public override string ToString() => _path ?? _node?.Name ?? "";

    internal Node? Resolve(Node root) => _node ?? (string.IsNullOrEmpty(_path) ? root : root.Find(_path));
}
