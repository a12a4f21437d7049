namespace Torvane0.Engine;

/// <summary>
/// A unit cube round the node, standing on the map with its top towards -z. It is solid unless its colour is see-through.
/// </summary>
public sealed class CubeRenderer : Renderer
{
    // Each face's outward direction, which way is up on it, and how much of the light it gets.
    private static readonly (Vector3 Normal, Vector3 Up, float Light)[] Faces =
    [
        (-Vector3.UnitZ, Vector3.UnitY, 1f),
        (-Vector3.UnitY, -Vector3.UnitZ, 0.95f),
        (Vector3.UnitY, -Vector3.UnitZ, 0.85f),
        (-Vector3.UnitX, -Vector3.UnitZ, 0.72f),
        (Vector3.UnitX, -Vector3.UnitZ, 0.72f),
        (Vector3.UnitZ, Vector3.UnitY, 0.5f),
    ];

    public Sprite Side { get; set; } = Sprite.White;

    /// <summary>The side's picture when there is none.</summary>
    public Sprite? Top { get; set; }
    public Color Color { get; set; } = Color.White;

    protected internal override bool IsSolid => Color.A >= 1;

    public override void Draw(DrawList list)
    {
        var transform = list.Transform;
        foreach (var (normal, faceUp, light) in Faces)
        {
            var center = Vector3.Transform(normal / 2, transform);
            var sight = list.View is { Lens.IsOrthographic: false } view ? center - view.Position : list.View?.Forward ?? Vector3.UnitZ;
            if (Vector3.Dot(sight, center - transform.Translation) >= 0)
                continue;
            var right = Vector3.TransformNormal(Vector3.Cross(normal, faceUp), transform);
            var up = Vector3.TransformNormal(faceUp, transform);
            var sprite = normal.Z == 0 ? Side : Top ?? Side;
            var tint = Color * new Color(light, light, light);
            list.Parallelogram(sprite.Texture, center - (right + up) / 2, right, up, sprite.SeamlessUv, tint);
        }
    }

    protected internal override bool IsSeenFrom(CameraView view) =>
        view.Sees(Node.Position, Vector3.TransformNormal(new Vector3(0.5f), Node.LocalToWorld).Length());
}
