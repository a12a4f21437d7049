namespace Torvane0.Run.Ingame;

/// <summary>Keeps the view inside the box collider on its node.</summary>
public sealed class RunCameraArea : Component
{
    protected override void OnStart() => Scene.Find<VirtualCamera>()?.Confiner = GetComponent<BoxCollider>();
}
