using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>One turn of a recurrence: its number since the epoch, its first moment and the first moment after it.</summary>
internal readonly record struct Term(int Number, DateTime Start, DateTime Next);

/// <summary>A rule such as "day" or "2 weeks". "week 2/4" is the second week of four, and "month keep 5" has five ended terms.</summary>
internal sealed partial record Recurrence(string Unit, int Length, int Slot, int Slots, int Kept)
{
    /// <summary>A Monday and the first of a month. Ids are counted from here, so it must never move.</summary>
    public static readonly DateTime Epoch = new(2024, 1, 1);

    /// <summary>How far ahead terms are laid out, which is how long a backend can run on one build.</summary>
    private const int DaysAhead = 42;

    /// <summary>Recently ended terms stay, since their results and rewards are still shown.</summary>
    private const int DaysBehind = 2;

    public static Recurrence Parse(string text)
    {
        var match = Syntax().Match(text);
        int Number(string group) => match.Groups[group].Success ? int.Parse(match.Groups[group].Value) : 1;
        if (!match.Success || Number("slot") > Number("slots"))
            throw new FormatException($"'{text}' is neither a period (day, 2 weeks, month, week 1/4) nor the name of a repeating row");
        return new Recurrence(match.Groups["unit"].Value, Number("length"), Number("slot") - 1, Number("slots"), Number("kept"));
    }

    /// <summary>The terms round a day, always with the latest one that has ended and the first that has not begun.</summary>
    public IEnumerable<Term> Around(DateOnly today)
    {
        var now = today.ToDateTime(TimeOnly.MinValue);
        var number = 0;
        while (TermOf(number + 1).Next <= now.AddDays(-DaysBehind))
            number++;

        number = Math.Max(0, number - (Kept - 1));
        do
        {
            yield return TermOf(number);
        }
        while (TermOf(number++).Start <= now.AddDays(DaysAhead));
    }

    private Term TermOf(int number)
    {
        var period = number * Slots + Slot;
        return new Term(number, StartOf(period), StartOf(period + 1));
    }

    private DateTime StartOf(int period) => Unit switch
    {
        "day" => Epoch.AddDays(period * Length),
        "week" => Epoch.AddDays(period * Length * 7),
        _ => Epoch.AddMonths(period * Length),
    };

    [GeneratedRegex(
        @"^((?<length>[1-9]\d*) )?(?<unit>day|week|month)s?( (?<slot>[1-9]\d*)/(?<slots>[1-9]\d*))?( keep (?<kept>[1-9]\d*))?$")]
    private static partial Regex Syntax();
}
