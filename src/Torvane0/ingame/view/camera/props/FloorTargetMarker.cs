namespace Torvane0.Mode3D;

/// <summary>A ring on the floor that shows, in the 3D views, which cell the player stands on.</summary>
public sealed class FloorTargetMarker : Component
{
    private const float Depth = -0.02f + 0.003f;
    private static readonly Vector2 CellCentre = new(0.5f);

    private readonly SpriteRenderer _spriteRenderer = new() { Sprite = Art.Sprite("UI/Hud/FloorRing"), SortingOrder = 1, Enabled = false };

    protected override Node Layout() => new Node(nameof(FloorTargetMarker)).With(_spriteRenderer);

    protected override void OnLateUpdate()
    {
        if (ThisMatch.Me is not { } me)
            return;

        _spriteRenderer.Enabled = Mode3DService.Instance.IsNow;
        Node.Position = (me.Node.Position.XY + CellCentre).WithZ(Depth);
    }
}
