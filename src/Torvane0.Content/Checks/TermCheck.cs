/*
 * Checks the dates and times of rows. Run first passes the rows of all editions to CheckDates and
 * CheckWindow, which judge a row by itself. It then takes the edition with the latest day and
 * looks for tables in which nothing is left running by then.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>Dates and daily windows that the game would take for "never", and calendars that run out.</summary>
internal sealed partial class TermCheck : ContentCheck
{
    /// <summary>An operator writes their rows for one occasion.</summary>
    private static readonly string[] OneOffTables = ["compensation", "challenge_compensation", "parameter_overwrite"];

    public override void Run(CheckContext context)
    {
        foreach (var row in context.Editions.SelectMany(edition => edition.Tables).SelectMany(table => table.Rows))
        {
            CheckDates(row);
            CheckWindow(row);
        }

        // There must be at least one edition, or this is null and the loop below fails.
        var future = context.Editions.MaxBy(edition => edition.Day)!;
        foreach (var table in future.Tables.Where(table => table.Rows.Count > 0 && !OneOffTables.Contains(table.Name)))
        {
            var today = future.Day.ToDateTime(default);
            // A row without an end date compares as false, so one such row is enough to keep its
            // table running. The last row carries the error.
            if (table.Rows.All(row => row.Date("end_date") < today))
                table.Rows[^1].At("end_date").Error($"every {table.Name} row has ended by {future.Day.Year}; use @every or no end");
        }
    }

    private static void CheckDates(MasterRow row)
    {
        foreach (var column in row.Columns.Where(column => column.Type == ColumnType.Text && DateName().IsMatch(column.Name)))
        {
            if (row[column.Name] != "" && row.Date(column.Name) is null)
                row.At(column.Name).Error($"{column.Name}: '{row[column.Name]}' is not a date of the form {MasterColumn.DateFormat}");
        }

        // Equal dates pass, and so does a term with either date missing.
        if (row.Date("end_date") < row.Date("start_date"))
            row.At("end_date").Error("the term ends before it starts");
    }

    private static void CheckWindow(MasterRow row)
    {
        // With both times empty the row has no daily window; with just one of them it goes on to
        // the error below.
        if (row["start_time"] + row["end_time"] == "")
            return;

        if (TimeOf(row["start_time"]) is not { } start || TimeOf(row["end_time"]) is not { } end)
            row.At("start_time").Error($"a daily window needs start_time and end_time, of the form {MasterColumn.TimeFormat}");
        else if (end < start)
            row.At("end_time").Error("a daily window that crosses midnight never opens; write two rows");
    }

    private static TimeOnly? TimeOf(string text) => TimeOnly.TryParseExact(text, MasterColumn.TimeFormat, out var time) ? time : null;

    /// <summary>
    /// Matches date as a whole word between underscores, as in start_date, or Date with a capital
    /// anywhere; a name like update_count does not match.
    /// </summary>
    [GeneratedRegex("(^|_)date(_|$)|Date")]
    private static partial Regex DateName();
}
