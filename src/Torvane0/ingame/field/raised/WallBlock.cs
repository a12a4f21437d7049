namespace Torvane0.Mode3D;

/// <summary>A cube of wall. It turns see-through when it comes between the camera and the action.</summary>
public sealed class WallBlock(Sprite side, Sprite top) : Component
{
    private const int CheckFrames = 10;
    private const int Phases = 10;

    private static readonly Color SeeThrough = Color.White.WithAlpha(0.3f);

    private readonly CubeRenderer _cube = new() { Side = side, Top = top };
    private int _framesToCheck;

    public Color Color => _cube.Color;

    protected override Node Layout() => new Node().AddComponent(_cube);

    // Neighbours take turns, so that the checks spread over frames.
    protected override void OnEnable() => _framesToCheck = Node.SiblingIndex % Phases;

    protected override void OnUpdate()
    {
        if (_framesToCheck-- > 0)
            return;

        _framesToCheck = CheckFrames - 1;
        var isInTheWay = IngameService.HasCompletedCountDown && Mode3DService.Instance.CanTransparent(Node.Position);
        _cube.Color = isInTheWay ? SeeThrough : Color.White;
    }
}
