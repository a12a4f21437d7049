/*
 * Offers helpers that place a node under a parent, look among its children, switch or destroy
 * them, and set one coordinate at a time. FitCells places its new cells with SetParentDefault.
 * Methods called on a nullable node answer null or an empty list when it is missing; the others
 * need a node.
 */
namespace Torvane0.Extension.Transforms;

/// <summary>Moves, finds and clears the children of a node.</summary>
public static class TransformExtension
{
    public static Node? FindOrNull(this Node? node, string path) => node.IfAlive()?.Find(path);

    /// <summary>Puts the node on its anchors under the target, unscaled. Without a target nothing happens.</summary>
    public static void SetParentDefault(this Node node, Node? target)
    {
        if (!target.IsAlive)
            return;

        // Scale and position are relative to the parent, so they are reset after the move.
        node.SetParent(target);
        node.LocalScale = Vector3.One;
        node.LocalPosition = Vector3.Zero;
        node.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>
    /// Looks at direct children only; those without a T stay.
    /// </summary>
    public static void DestroyChildren<T>(this Node node) where T : class
    {
        foreach (var child in node.Children.Where(child => child.GetComponent<T>() is not null))
            child.Destroy();
    }

    public static void SetChildrenActive(this Node node, bool isActive)
    {
        // A copy is walked, so handlers that add or remove children meanwhile do not disturb the
        // loop.
        foreach (var child in node.Children.ToArray())
            child.SetActive(isActive);
    }

    /// <summary>
    /// ActiveInHierarchy takes the parents into account, so under a hidden root no child counts.
    /// </summary>
    public static Node? GetFirstActiveChild(this Node? root) => root.IfAlive()?.Children.FirstOrDefault(child => child.ActiveInHierarchy);

    public static Node? SetLocalYPosition(this Node? t, float y)
    {
        // On null the whole assignment is skipped. Otherwise X and Z are kept: (3, 5, 0) with y 8
        // becomes (3, 8, 0).
        t?.LocalPosition = t.LocalPosition with { Y = y };
        return t.IfAlive();
    }

    public static Node? SetLocalZPosition(this Node? t, float z)
    {
        t?.LocalPosition = t.LocalPosition with { Z = z };
        return t.IfAlive();
    }

    public static Node SetAnchoredPosition(this Node rect, Vector2 pos)
    {
        rect.AnchoredPosition = pos;
        return rect;
    }

    public static Node SetAnchoredPositionX(this Node rect, float x) => rect.SetAnchoredPosition(rect.AnchoredPosition with { X = x });

    /// <summary>The active nodes below, depth first.</summary>
    public static IEnumerable<Node> EnumChildrenRecursive(this Node parent) => parent.Tree().Where(node => node != parent);

    /// <summary>The T of the first root of the scene that has this name and a T.</summary>
    public static T? FindComponentFromRoot<T>(string path) where T : class =>
        Scene.Roots.Where(root => root.Name == path).Select(root => root.GetComponent<T>()).FirstOrDefault(found => found is not null);

    /// <summary>
    /// Starting from the children leaves out a T on the node itself; a child that is switched off
    /// is skipped with all below it.
    /// </summary>
    public static List<T> GetComponentsInChildrenWithoutSelf<T>(this Node? self) where T : class =>
        self.IsAlive ? [.. self.Children.Where(child => child.Active).SelectMany(child => child.GetComponentsInChildren<T>())] : [];

    public static T? GetComponentInChildrenWithoutSelf<T>(this Node self) where T : class =>
        self.GetComponentsInChildrenWithoutSelf<T>().FirstOrDefault();
}
