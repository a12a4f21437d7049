namespace Torvane0.Engine;

/// <summary>Something that a <see cref="Canvas"/> draws in its node's rectangle.</summary>
public abstract class Graphic : Component, ITinted
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether the rectangle catches the pointer, whatever is drawn in it.</summary>
    public bool RaycastTarget { get; set; }

    /// <summary>Draws in the node's own space. <paramref name="alpha"/> is that of the groups above.</summary>
    protected internal abstract void Draw(DrawList list, Rect rect, float alpha);
}
