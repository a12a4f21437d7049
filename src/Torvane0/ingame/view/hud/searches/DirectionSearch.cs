namespace Torvane0.Ingame;

/// <summary>A plate with an arrow that points, in eight directions, from the player to something on the map.</summary>
public abstract class DirectionSearch : Component
{
    // The picture points up. In rows: the target is in line, to the left, to the right; in each: below, above, level.
    private static readonly float[] Angles = [180, 0, 0, 135, 45, 90, -135, -45, -90];

    private Image _imageArrow = null!;

    protected Node Compass() => Box(56, 56,
        Sliced("UI/Hud/Dial").Filling(),
        _imageArrow = Icon("UI/Hud/Arrow", 44).Named("Arrow").At(Anchor.Center));

    protected void Aim(GridCell me, GridCell target)
    {
        var row = target.X == me.X ? 0 : target.X < me.X ? 1 : 2;
        var column = target.Y == me.Y ? 2 : target.Y < me.Y ? 0 : 1;
        _imageArrow.Node.LocalAngle = Angles[row * 3 + column];
    }
}
