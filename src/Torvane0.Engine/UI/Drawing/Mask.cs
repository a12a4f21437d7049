namespace Torvane0.Engine;

/// <summary>Keeps a node's children, for the eye and for the pointer, inside its rectangle.</summary>
public sealed class Mask : Component
{
    /// <summary>When set, the children show only through this sprite's alpha.</summary>
    public Sprite? Shape { get; set; }

    /// <summary>Cuts <see cref="Shape"/> out of the children instead, as a spotlight does. The pointer passes through the hole.</summary>
    public bool IsInverted { get; set; }

    /// <summary>How far the children may still show beyond the left and right edges, as badges and scroll marks need to.</summary>
    public float SideRoom { get; set; }

    internal bool LetsThrough(bool isInside) => isInside != IsInverted;

    internal void Push(DrawList list, Rect rect)
    {
        if (!IsInverted)
            list.PushClip(new Rect(rect.X - SideRoom, rect.Y, rect.Width + 2 * SideRoom, rect.Height));

        if (Shape is not null)
            list.PushMask(Shape, rect, IsInverted);
    }

    internal void Pop(DrawList list)
    {
        if (Shape is not null)
            list.PopMask();

        if (!IsInverted)
            list.PopClip();
    }
}
