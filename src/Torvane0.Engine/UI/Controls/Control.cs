namespace Torvane0.Engine;

/// <summary>Something that answers the pointer. It has no look of its own: a look reads its state.</summary>
public abstract class Control : Component, IPressHandler, IHoverHandler
{
    public bool Interactable { get; set; } = true;

    public bool IsPressed { get; private set; }

    public bool IsHovered { get; private set; }

    /// <summary>Whether this control and every group above it allow input.</summary>
    public bool IsUsable
    {
        get
        {
            var isUsable = Interactable && Node.ActiveInHierarchy;
            for (var node = Node; node is not null && isUsable; node = node.Parent)
                isUsable = node.GetComponent<CanvasGroup>() is not { Interactable: false };

            return isUsable;
        }
    }

    public virtual void OnPointerDown(PointerEvent pointer) => IsPressed = IsUsable;

    public virtual void OnPointerUp(PointerEvent pointer) => IsPressed = false;

    void IPressHandler.OnPointerClick(PointerEvent pointer)
    {
        if (IsUsable)
            OnTap();
    }

    void IHoverHandler.OnHover(bool isOver) => IsHovered = isOver;

    protected override void OnDisable() => IsPressed = false;

    protected virtual void OnTap()
    {
    }
}
