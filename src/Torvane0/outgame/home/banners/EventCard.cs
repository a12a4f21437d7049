using System.Text.RegularExpressions;

namespace Torvane0.Outgame;

/// <summary>The home screen's card of an event that runs for a term: a picture, a name and the dates. Five stand in a row.</summary>
public static class EventCard
{
    public const float PictureSize = 56;

    private const float Width = 120;
    private const float Height = 132;
    private const float TextWidth = 106;

    /// <param name="art">A card of Outgame/HomeCards.</param>
    public static Button Of(string art, Node picture, string title, out Label period)
    {
        period = Line(size: Theme.TextSmall);
        return Tappable(Box(
            Width, Height,
            Picture($"Outgame/HomeCards/{art}", Width, Height).Named("Card").At(Anchor.Center),
            picture.Sized(PictureSize).At(Anchor.Top, 0, -10),
            Outlined(title, Theme.TextSmall).Sized(TextWidth, 28).At(Anchor.Top, 0, -60),
            period.Sized(TextWidth, 38).At(Anchor.Bottom, 0, 7)));
    }

    /// <summary>Without the years, for which a card has no room at a size that can be read.</summary>
    public static string Period(DateTime start, DateTime end) =>
        Regex.Replace(TimeFormatType.YearMonthDayHourMinute.Convert(start, end), @"\b\d{4} ", "").Replace(" 〜 ", "〜\n");
}
