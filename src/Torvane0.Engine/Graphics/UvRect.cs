namespace Torvane0.Engine;

/// <summary>The texture coordinates at the four edges of a quad. v grows downwards, as the rows of a picture do.</summary>
public readonly record struct UvRect(float Left, float Bottom, float Right, float Top)
{
    public static UvRect Whole => new(0, 1, 1, 0);

    /// <summary>A pixel rectangle, measured from the texture's top left corner.</summary>
    public static UvRect OfPixels(Texture texture, Rect rect) => new(
        rect.X / texture.Width, (rect.Y + rect.Height) / texture.Height, (rect.X + rect.Width) / texture.Width, rect.Y / texture.Height);

    /// <summary>The coordinates at a point of the quad, from (0, 0), bottom left, to (1, 1).</summary>
    public Vector2 At(float x, float y) => new(Left + (Right - Left) * x, Bottom + (Top - Bottom) * y);

    public UvRect Shifted(Vector2 by) => new(Left + by.X, Bottom - by.Y, Right + by.X, Top - by.Y);

    /// <summary>The part between two such points.</summary>
    public UvRect Part(float left, float bottom, float right, float top)
    {
        var (min, max) = (At(left, bottom), At(right, top));
        return new UvRect(min.X, min.Y, max.X, max.Y);
    }
}
