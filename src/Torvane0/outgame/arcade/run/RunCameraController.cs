namespace Torvane0.Run.Ingame;

/// <summary>Marks the cameras of the running game.</summary>
public sealed class RunCameraController : Component;
