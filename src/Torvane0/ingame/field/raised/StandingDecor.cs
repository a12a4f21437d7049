namespace Torvane0.Mode3D;

/// <summary>A tile of scenery in the 3D views: a prop that faces the camera, or an ornament flat on a wall's front.</summary>
public sealed class StandingDecor(Sprite sprite, Color tint, WallBlock? wall) : Renderer
{
    // A prop's foot is drawn this far below the middle of its cell.
    private const float FootDrop = 0.42f;

    private static readonly Vector3 WallFront = new(0, -0.51f, -0.5f);

    public static StandingDecor Place(Node stage, Vector2Int cell, Sprite sprite, Color tint, WallBlock? wall)
    {
        var decor = Node.Create(new StandingDecor(sprite, tint, wall), stage);
        decor.Node.Position = new Vector3(cell.X + 0.5f, cell.Y + 0.5f, 0) + (wall is not null ? WallFront : default);
        return decor;
    }

    public override void Draw(DrawList list)
    {
        if (list.View is not { } view)
            return;

        var (right, up) = wall is not null ? (Vector3.UnitX, -Vector3.UnitZ) : (view.Right, view.Up);
        var bounds = sprite.Bounds;
        var corner = Node.Position + right * bounds.X + up * (bounds.Y + (wall is not null ? 0 : FootDrop));
        list.Parallelogram(sprite.Texture, corner, right * bounds.Width, up * bounds.Height, sprite.Uv, wall?.Color ?? tint);
    }

    protected override bool IsSeenFrom(CameraView view) =>
        view.Sees(Node.Position, sprite.Size.Length()) && (wall is null || view.Position.Y < Node.Position.Y);
}
