namespace Torvane0.Mode3D;

/// <summary>A wall cube that turns see-through when it stands close in front of the camera.</summary>
public sealed class WallBlock(TileTheme theme) : Component
{
    private static readonly Color SeeThrough = Color.White.WithAlpha(0.3f);

    private readonly CubeRenderer _cube = new() { Side = theme.CubeSide, Top = theme.CubeTop, Enabled = false };

    protected override Node Layout() => new Node(nameof(WallBlock)).With(_cube);

    protected override void OnStart() => this.EveryFrames(60, Check, first: Rng.Range(0, 10));

    private void Check()
    {
        if (!IngameService.HasCompletedCountDown)
            return;

        _cube.Enabled = true;
        _cube.Color = Mode3DService.Instance.CanTransparent(Node.Position) ? SeeThrough : Color.White;
    }
}
