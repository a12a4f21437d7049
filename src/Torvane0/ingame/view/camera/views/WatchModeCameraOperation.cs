namespace Torvane0.Ingame;

/// <summary>A strip of the screen that zooms a camera when dragged: downwards widens the view.</summary>
public sealed class WatchModeCameraOperation(VirtualCamera? camera, float speed) : Component
{
    private float _defaultValue;

    protected override void OnCreate()
    {
        if (camera is null)
            return;

        var surface = Node.GetOrAddComponent<PointerTrigger>();
        surface.BeginDrag.AddListener(_ => _defaultValue = camera.FieldOfView);
        surface.Drag.AddListener(pointer => camera.FieldOfView = Math.Clamp(
            _defaultValue + (pointer.PressPosition.Y - pointer.Position.Y) * speed, TopDownCamera.NarrowestView, TopDownCamera.WidestView));
    }
}
