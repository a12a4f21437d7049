namespace Torvane0.Engine;

public enum ImageFill
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,
    CounterClockwise,
}

/// <summary>A sprite in a rectangle, nine-sliced when it has a border; without a sprite, a block of colour.</summary>
public class Image : Graphic, ISpriteHolder
{
    public Image() => RaycastTarget = true;

    public Sprite? Sprite
    {
        get;
        set => (field = value)?.Texture.Announce();
    }

    /// <summary>Fits the sprite into the rectangle without stretching it.</summary>
    public bool PreserveAspect { get; set; }

    /// <summary>In a rectangle lower than this, a nine-sliced border shrinks in proportion.</summary>
    public float FullBorderHeight { get; set; }

    /// <summary>Whether a missing sprite draws nothing, as befits a picture that is set later.</summary>
    public bool IsBlankWithoutSprite { get; set; }

    public Shading Shading { get; set; }

    public Material? Material { get; set; }

    public ImageFill Fill { get; set; }

    /// <summary>The share that shows, 0 to 1. A nine-sliced bar gets shorter and keeps its ends; other sprites are cut.</summary>
    public float FillAmount
    {
        get;
        set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>The sprite's size on a canvas.</summary>
    public Vector2 NativeSize => (Sprite?.Size ?? Vector2.Zero) * Sprite.DefaultPixelsPerUnit;

    public void SetNativeSize() => Node.SizeDelta = NativeSize;

    protected internal override void Draw(DrawList list, Rect rect, float alpha)
    {
        if ((Sprite is null && IsBlankWithoutSprite) || FillAmount <= 0)
            return;

        var sprite = Sprite ?? Sprite.White;
        var color = Color with { A = Color.A * alpha };
        var outer = list.Material;
        list.Material = Material ?? outer;
        DrawSprite(list, sprite, PreserveAspect ? Fit(rect, sprite.Size) : rect, color);
        list.Material = outer;
    }

    private static Rect Fit(Rect rect, Vector2 shape)
    {
        var size = shape * Math.Min(rect.Width / shape.X, rect.Height / shape.Y);
        return new Rect(rect.X + (rect.Width - size.X) / 2, rect.Y + (rect.Height - size.Y) / 2, size.X, size.Y);
    }

    private void DrawSprite(DrawList list, Sprite sprite, Rect rect, Color color)
    {
        if (FillAmount < 1 && Fill is ImageFill.Clockwise or ImageFill.CounterClockwise)
        {
            DrawSector(list, sprite, rect, color);
            return;
        }

        var (min, max) = Fill switch
        {
            ImageFill.FromLeft => (Vector2.Zero, new Vector2(FillAmount, 1)),
            ImageFill.FromRight => (new Vector2(1 - FillAmount, 0), Vector2.One),
            ImageFill.FromBottom => (Vector2.Zero, new Vector2(1, FillAmount)),
            _ => (new Vector2(0, 1 - FillAmount), Vector2.One),
        };
        var part = new Rect(rect.X + rect.Width * min.X, rect.Y + rect.Height * min.Y,
            rect.Width * (max.X - min.X), rect.Height * (max.Y - min.Y));
        if (sprite.Border.IsEmpty)
        {
            list.Quad(sprite.Texture, part, sprite.Uv.Part(min.X, min.Y, max.X, max.Y), color, Shading);
        }
        else
        {
            var shrink = rect.Height < FullBorderHeight ? rect.Height / FullBorderHeight : 1;
            list.Sliced(sprite, part, color, shrink * Sprite.DefaultPixelsPerUnit / sprite.PixelsPerUnit, Shading);
        }
    }

    // A fan from the top, an eighth of a turn at a time, so that each triangle ends on one edge of the rectangle.
    private void DrawSector(DrawList list, Sprite sprite, Rect rect, Color color)
    {
        const float eighth = 1 / 8f;
        var centre = At(Vector2.Zero);
        for (var turn = 0f; turn < FillAmount; turn += eighth)
            list.Quad(sprite.Texture, centre, OnEdge(turn), OnEdge(Math.Min(turn + eighth, FillAmount)), centre, Shading);

        Vertex OnEdge(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau * (Fill == ImageFill.Clockwise ? 1 : -1));
            return At(new Vector2(sin, cos) / (2 * Math.Max(Math.Abs(sin), Math.Abs(cos))));
        }

        Vertex At(Vector2 fromCentre)
        {
            var (x, y) = (fromCentre.X + 0.5f, fromCentre.Y + 0.5f);
            return new Vertex(new Vector2(rect.X + rect.Width * x, rect.Y + rect.Height * y), sprite.Uv.At(x, y), color);
        }
    }
}
