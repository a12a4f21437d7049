namespace Torvane0.UI;

/// <summary>Fits its node to the safe area. Once is enough: the picture is letterboxed and never changes shape.</summary>
public sealed class SafeAreaBounds : Component
{
    public void Refresh()
    {
        (Node.AnchorMin, Node.AnchorMax) = (Screen.SafeArea.Min / Screen.Size, Screen.SafeArea.Max / Screen.Size);
        Node.SizeDelta = Vector2.Zero;
    }

    protected override void OnCreate() => Refresh();
}
