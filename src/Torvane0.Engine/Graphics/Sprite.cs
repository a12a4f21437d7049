namespace Torvane0.Engine;

/// <summary>The edges of a nine-slice sprite that keep their size, in pixels.</summary>
public readonly record struct SpriteBorder(float Left, float Bottom, float Right, float Top)
{
    public SpriteBorder(float all) : this(all, all, all, all) { }

    public bool IsEmpty => this == default;
}

/// <summary>A named rectangle of a texture.</summary>
public sealed class Sprite
{
    public const float DefaultPixelsPerUnit = 100;

    /// <param name="rect">In pixels, from the texture's top left corner.</param>
    /// <param name="pivot">From (0, 0), bottom left, to (1, 1); the centre when left out.</param>
    public Sprite(
        string name, Texture texture, Rect rect, Vector2? pivot = null, float pixelsPerUnit = DefaultPixelsPerUnit,
        SpriteBorder border = default)
    {
        (Name, Texture, Rect, PixelsPerUnit, Border) = (name, texture, rect, pixelsPerUnit, border);
        Pivot = pivot ?? new Vector2(0.5f);
        Size = new Vector2(rect.Width, rect.Height) / pixelsPerUnit;
        Bounds = new Rect(-Pivot.X * Size.X, -Pivot.Y * Size.Y, Size.X, Size.Y);
        Uv = UvRect.OfPixels(texture, rect);
        var inset = MathF.Min(1, MathF.Min(rect.Width, rect.Height) / 2);
        SeamlessUv = UvRect.OfPixels(texture, new Rect(rect.X + inset, rect.Y + inset, rect.Width - 2 * inset, rect.Height - 2 * inset));
    }

    /// <summary>A plain square of one unit, to be tinted.</summary>
    public static Sprite White { get; } = Whole(Texture.White, pixelsPerUnit: 1);

    public string Name { get; }
    public Texture Texture { get; }
    public Rect Rect { get; }
    public Vector2 Pivot { get; }
    public float PixelsPerUnit { get; }
    public SpriteBorder Border { get; }
    public UvRect Uv { get; }

    /// <summary>Pixels per unit of the drawing that it was rendered from; <see cref="PixelsPerUnit"/> already allows for it.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>A pixel short of each edge, so that filtering draws no seam between sprites laid side by side.</summary>
    public UvRect SeamlessUv { get; }

    /// <summary>In units.</summary>
    public Vector2 Size { get; }

    /// <summary>In units, round the pivot.</summary>
    public Rect Bounds { get; }

    public static Sprite Whole(Texture texture, Vector2? pivot = null, float pixelsPerUnit = DefaultPixelsPerUnit) =>
        new(texture.Name, texture, new Rect(0, 0, texture.Width, texture.Height), pivot, pixelsPerUnit);

    public override string ToString() => Name;
}
