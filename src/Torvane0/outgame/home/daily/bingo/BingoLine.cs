/*
 * Draws one line of lights across the card and shows it when Data says so. The cells of its type
 * fix its place, length and angle once, in Layout.
 */
namespace Torvane0.Outgame;

public readonly record struct BingoLineData(BingoLineType BingoLineType, bool CanShow);

/// <summary>The string of lights across one complete line.</summary>
public sealed class BingoLine(BingoLineType type) : Component
{
    private static readonly Clip Drawing = new Clip("Draw", 0.3f, Ease.OutQuad).ScaleX("", 0, 1);

    private Image _image = null!;

    public ReactiveProperty<BingoLineData> Data { get; } = new(new(type, false));

    protected override Node Layout()
    {
        var (from, to) = (BingoCell.Centre(type.Cells()[0]), BingoCell.Centre(type.Cells()[^1]));
        var (middle, span) = ((from + to) / 2, to - from);
        // The extra 48 lets the image reach 24 past the centres of the first and last cells.
        _image = Sliced("Outgame/Daily/BingoLine").Sized(span.Length() + 48, 28).At(Anchor.Center).Hidden().With(new Animator(Drawing));
        var line = Box(0, 0, _image).At(Anchor.Center, middle.X, middle.Y - BingoCell.StampDrop);
        // A row has no vertical span, so its angle is 0.
        line.LocalAngle = float.RadiansToDegrees(MathF.Atan2(span.Y, span.X));
        return line;
    }

    protected override void OnCreate() => Data.Subscribe(data => _image.SetActive(data.CanShow)).AddTo(this);
}
