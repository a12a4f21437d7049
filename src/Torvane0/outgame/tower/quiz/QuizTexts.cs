/*
 * Formats a term's start and end as one period, and a floor's title with its subtitle at size 16
 * on a second line, or the title alone when the subtitle is empty.
 */
namespace Torvane0.Outgame;

/// <summary>What the quiz tower's button and popups say alike.</summary>
public static class QuizTexts
{
    private const int SubTitleSize = 16;

    public static string TermText(this QuizTermEntity term) =>
        TimeFormatType.YearMonthDayHourMinute.Convert(term.StartDateTime, term.EndDateTime);

    public static string FullTitle(this QuizFloorEntity floor) =>
        floor.sub_title.Length == 0 ? floor.title : $"{floor.title}\n{floor.sub_title.Size(SubTitleSize)}";
}
