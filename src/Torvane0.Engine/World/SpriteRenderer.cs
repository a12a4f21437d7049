namespace Torvane0.Engine;

public enum SpriteFill
{
    /// <summary>At the sprite's own size.</summary>
    Simple,

    /// <summary>Nine-sliced to <see cref="SpriteRenderer.Size"/>.</summary>
    Sliced,

    /// <summary>Repeated over <see cref="SpriteRenderer.Size"/>.</summary>
    Tiled,
}

/// <summary>Draws a sprite with its pivot on the node.</summary>
public sealed class SpriteRenderer : Renderer, ITinted, ISpriteHolder
{
    private const float NearestStanding = 1.5f;

    public Sprite? Sprite { get; set; }
    public Color Color { get; set; } = Color.White;
    public Shading Shading { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public SpriteFill Fill { get; set; }

    /// <summary>In units, for the sliced and tiled fills.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>A sheet of the same layout, from which a simple sprite's rectangle is cut instead of from its own texture.</summary>
    public Texture? TextureOverride { get; set; }

    /// <summary>Slides the picture of a simple sprite, in whole textures; for one that <see cref="Texture.Repeats"/>.</summary>
    public Vector2 TextureOffset { get; set; }

    /// <summary>What it covers in the node's own space.</summary>
    public Rect LocalBounds
    {
        get
        {
            var rect = Sprite is null ? default : Unflipped(Sprite);
            return rect with { X = FlipX ? -rect.Max.X : rect.X, Y = FlipY ? -rect.Max.Y : rect.Y };
        }
    }

    /// <summary>A piece of a standing picture turns and sorts with the whole, or it would come off when seen from the side.</summary>
    internal override Vector3 Foot => StandsUp(Node.LocalToWorld) && Host is SpriteRenderer whole && StandsUp(whole.Node.LocalToWorld)
        ? whole.Foot
        : base.Foot;

    public override void Draw(DrawList list)
    {
        if (Sprite is not { } sprite)
            return;
        if (list.View is { } view && StandsUp(list.Transform))
        {
            // It turns with the camera's heading, or it would be seen edge on; and it keeps out of a camera that stands where it does.
            var foot = Foot;
            if (Vector3.Distance(view.Position, foot) < NearestStanding)
                return;
            list.Transform *= Matrix4x4.CreateRotationZ(MathF.Atan2(view.Right.Y, view.Right.X), foot);
        }
        if (FlipX || FlipY)
            list.Transform = Matrix4x4.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1, 1) * list.Transform;

        if (Fill == SpriteFill.Sliced)
            list.Sliced(sprite, Unflipped(sprite), Color, 1 / sprite.PixelsPerUnit, Shading);
        else if (Fill == SpriteFill.Tiled)
            list.Tiled(sprite, Unflipped(sprite), Color, sprite.Size, Shading);
        else
            list.Quad(TextureOverride ?? sprite.Texture, sprite.Bounds, sprite.Uv.Shifted(TextureOffset), Color, Shading);
    }

    protected internal override bool IsSeenFrom(CameraView view)
    {
        if (Sprite is null)
            return false;
        var bounds = LocalBounds;
        ref readonly var transform = ref Node.LocalToWorld;
        var across = Vector3.TransformNormal(new Vector3(bounds.Width, 0, 0), transform);
        var up = Vector3.TransformNormal(new Vector3(0, bounds.Height, 0), transform);
        float radius = MathF.Sqrt(MathF.Max((across + up).LengthSquared(), (across - up).LengthSquared())) / 2;
        return view.Sees(Vector3.Transform(bounds.Center.WithZ(0), transform), radius);
    }

    private static bool StandsUp(in Matrix4x4 transform) => transform.M23 < -0.1f;

    private Rect Unflipped(Sprite sprite) => Fill == SpriteFill.Simple ? sprite.Bounds : new Rect(-sprite.Pivot * Size, Size);
}
