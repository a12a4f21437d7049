namespace Torvane0.UI;

/// <summary>A panel on a <see cref="CommonCanvas"/>, which it takes away when it closes.</summary>
public class CommonCanvasChild : Component
{
    public void Close() => GetComponentInParent<CommonCanvas>()?.Node.Destroy();
}
