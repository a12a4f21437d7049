namespace Torvane0.Outgame;

/// <summary>The side tile of a daily game, whose picture and captions change with the term.</summary>
public static class PictureTile
{
    private const float Side = 88;

    public static Button Of(Node picture, params Label[] captions) => Tappable(Box(
        Side, Side,
        [
            Sliced("UI/Kit/Card").Filling(),
            picture.Sized(66).At(Anchor.Center, 0, 3),
            .. captions.Select(caption => Touchable(caption).Sized(Side + 32, 28).At(Anchor.Bottom, 0, -14)),
        ]));

    public static Label Text(string text = "") => Outlined(text, Theme.TextSmall);
}
