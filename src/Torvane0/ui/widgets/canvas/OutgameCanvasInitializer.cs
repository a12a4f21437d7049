namespace Torvane0.UI;

/// <summary>Draws the first canvas under it through the camera, so that popups and effects sort against it.</summary>
public sealed class OutgameCanvasInitializer : Component
{
    public void Refresh() => GetComponentInChildren<Canvas>(includeInactive: true)?.RenderMode = DrawSpace.Camera;

    protected override void OnCreate() => Refresh();
}
