/*
 * Maps names to values for Formula; extending a scope yields a new one and leaves the old intact,
 * and whole numbers are stored as long because Formula calculates with no other integer type.
 */
using System.Collections.Immutable;

namespace Torvane0.Content;

/// <summary>The names that the formulas of one occurrence of a row can use.</summary>
internal sealed record FormulaScope(ImmutableDictionary<string, object> Values)
{
    public static FormulaScope Empty { get; } = new(ImmutableDictionary<string, object>.Empty);

    /// <summary>
    /// The end is the last second inside the term: a week from 2024-1-1 ends at 2024-1-7 23:59:59.
    /// </summary>
    public static FormulaScope Of(Term term) => Empty
        .With("n", (long)term.Number)
        .With("start", term.Start)
        .With("end", term.Next.AddSeconds(-1))
        .With("days", (long)(term.Next - term.Start).Days)
        .With("month", (long)term.Start.Month)
        .WithDay(term.Start);

    public FormulaScope With(string name, object value) => new(Values.SetItem(name, value));

    public FormulaScope WithDay(DateTime day) =>
        With("day", day).With("d", (long)(day - Recurrence.Epoch).Days).With("weekday", (long)day.DayOfWeek);

    public object? Find(string name) => Values.GetValueOrDefault(name);
}
