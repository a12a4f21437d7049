namespace Torvane0.Content;

/// <summary>
/// Places frames on shelves, tallest first. Equal sizes give equal places, so one skin's texture fits another's rectangles.
/// </summary>
internal sealed class AtlasLayout
{
    /// <summary>Each frame's edge is repeated this far, so that filtering never picks up a neighbour.</summary>
    public const int Padding = 4;

    private const int WidthStep = 64;

    /// <summary>Frames that would make the page taller than <paramref name="maxSide"/> are left out.</summary>
    public AtlasLayout(IReadOnlyList<PackFrame> frames, int maxSide)
    {
        var area = frames.Sum(frame => (long)Padded(frame.Width) * Padded(frame.Height));
        var squareSide = ((int)(Math.Sqrt(area) * 1.1) / WidthStep + 1) * WidthStep;
        var shelfWidth = Math.Max(frames.Max(frame => Padded(frame.Width)), Math.Min(squareSide, maxSide));
        var (x, y) = (0, 0);
        foreach (var (index, frame) in frames.Index().OrderByDescending(item => item.Item.Height))
        {
            if (x + Padded(frame.Width) > shelfWidth)
                (x, y) = (0, Height);
            if (y + Padded(frame.Height) > maxSide)
                break;

            Placed[index] = frame with { X = x + Padding, Y = y + Padding };
            x += Padded(frame.Width);
            Width = Math.Max(Width, x);
            Height = Math.Max(Height, y + Padded(frame.Height));
        }
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>The frames that fit, by their index.</summary>
    public SortedDictionary<int, PackFrame> Placed { get; } = [];

    private static int Padded(int length) => length + 2 * Padding;
}
