namespace Torvane0.UI;

/// <summary>An item of a <see cref="BaseScrollRect"/>. It keeps its place while its visuals are hidden.</summary>
public class BaseScrollRectContent : Component
{
    public Node WrapperVisible { get; set; } = null!;

    public bool IsVisible => WrapperVisible.Active;

    public void SetVisible(bool isVisible) => WrapperVisible.Active = isVisible;
}
