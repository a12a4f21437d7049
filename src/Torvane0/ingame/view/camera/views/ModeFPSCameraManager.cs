/*
 * Moves its node to the player's position plus an eye offset in each late update, and the
 * first-person cameras below it come along. Without a player it stays where it is.
 */
namespace Torvane0.Ingame;

/// <summary>Carries the first-person cameras at the height of the player's eyes.</summary>
public sealed class ModeFPSCameraManager : Component
{
    /// <summary>
    /// The middle of the cell, 1.25 above the floor, as up is negative Z.
    /// </summary>
    private static readonly Vector3 EyeOffset = new(0.5f, 0.5f, -1.25f);

    private Node _debugCube = null!;

    protected override Node Layout() =>
        new("", _debugCube = new Node("DebugCube") { LocalScale = new Vector3(0.1f) }.With(new CubeRenderer()).Hidden());

    protected override void OnStart() =>
        this.EveryFrames(60, () => _debugCube.Active = ApplicationExtension.IsEditor && Mode3DService.Instance.Mode == Mode3DType.FPS);

    protected override void OnLateUpdate()
    {
        if (ThisMatch.Me is { } me)
            Node.Position = me.Node.Position + EyeOffset;
    }
}
