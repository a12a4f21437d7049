namespace Torvane0.Engine;

/// <summary>What a finger meets at a point of the screen: the graphic drawn last there among those that catch the pointer.</summary>
public static class HitTest
{
    public static Node? At(Vector2 screenPoint)
    {
        Canvas? front = null;
        Node? hit = null;
        foreach (var canvas in Canvas.Shown)
        {
            if (!IsBehind(canvas, front) && !IsPassedThrough(canvas.Node.Parent) && OnCanvas(canvas, screenPoint) is { } point
                && Search(canvas.Node, point) is { } found)
            {
                (front, hit) = (canvas, found);
            }
        }
        return hit;
    }

    /// <summary>Whether a finger at this point lands on the node or on something below it.</summary>
    public static bool Reaches(Node node, Vector2 screenPoint) => At(screenPoint)?.IsUnder(node) == true;

    /// <summary>A point of the screen in the own space of a node on a canvas.</summary>
    public static Vector2? ToLocal(Node node, Vector2 screenPoint) =>
        node.GetComponentInParent<Canvas>() is { } canvas && OnCanvas(canvas, screenPoint) is { } point ? Localise(node, point) : null;

    /// <summary>Where the middle of a node on a canvas shows on the screen.</summary>
    public static Vector2 ScreenCenter(Node node)
    {
        var world = node.ToWorld(node.Rect.Center.WithZ(0));
        var isInWorld = node.GetComponentInParent<Canvas>() is { Space: DrawSpace.World };
        return isInWorld && Camera.Main is { } camera ? camera.WorldToScreen(world).XY : world.XY;
    }

    private static bool IsBehind(Canvas canvas, Canvas? other) => other is not null && Rank(canvas).CompareTo(Rank(other)) < 0;

    private static (bool, int, int) Rank(Canvas canvas) =>
        (canvas.Space == DrawSpace.Overlay, (int)canvas.SortingLayer, canvas.SortingOrder);

    private static bool IsPassedThrough(Node? node) =>
        node is not null && (node.GetComponent<CanvasGroup>() is { BlocksRaycasts: false } || IsPassedThrough(node.Parent));

    private static Vector2? OnCanvas(Canvas canvas, Vector2 screenPoint) =>
        canvas.Space == DrawSpace.World ? Camera.Main?.ScreenToGround(screenPoint) : screenPoint;

    private static Vector2? Localise(Node node, Vector2 point)
    {
        ref readonly var world = ref node.LocalToWorld;
        var flat = new Matrix3x2(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
        return Matrix3x2.Invert(flat, out var inverse) ? Vector2.Transform(point, inverse) : null;
    }

    private static bool Contains(Node node, Vector2 point) => Localise(node, point) is { } local && node.Rect.Contains(local);

    private static Node? Search(Node node, Vector2 point)
    {
        if (node.GetComponent<CanvasGroup>() is { BlocksRaycasts: false })
            return null;

        var reachesChildren = node.GetComponent<Mask>() is not { Enabled: true } mask || mask.LetsThrough(Contains(node, point));
        for (var i = node.Children.Count - 1; i >= 0 && reachesChildren; i--)
        {
            if (node.Children[i] is { Active: true } child && child.GetComponent<Canvas>() is null && Search(child, point) is { } hit)
                return hit;
        }
        return node.GetComponent<Graphic>() is { RaycastTarget: true, Enabled: true } && Contains(node, point) ? node : null;
    }
}
