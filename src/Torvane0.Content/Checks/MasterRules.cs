/*
 * Checks the tables of each edition against demands that the game itself does not report. Run
 * takes every edition through three passes: single rows against Rules, details against their
 * Parents, and the sequence of rows against Rising and Gapless. The tables at the top hold the
 * knowledge, so a new demand of a known kind needs only a new entry there. Errors are placed at
 * the offending cell. A table without a file has no rows and so passes.
 */
namespace Torvane0.Content;

/// <summary>What the game silently expects of particular tables.</summary>
internal sealed class MasterRules : ContentCheck
{
    /// <summary>
    /// Follows a comma in the demand, so it has to read on from there.
    /// </summary>
    private const string LostProgress = "or the player's progress is dropped at the next launch";

    /// <summary>
    /// Holds is true for a good row, and Demand is printed after the column's name. An id of 899 or
    /// 2001 passes the first rule, while 900 and 2000 fail it. The map rule also fails on text that
    /// does not parse as a version.
    /// </summary>
    private static readonly (string Table, string Column, Func<MasterRow, bool> Holds, string Demand)[] Rules =
    [
        ("challenge_detail_3", "id", row => row.Id is <= 899 or >= 2001, $"must be up to 899 or from 2001, {LostProgress}"),
        IdFrom("battle_pass_challenge_detail", 1157, LostProgress),
        IdFrom("info_news", 81, LostProgress),
        IdFrom("tower_term", 31, LostProgress),
        ("event", "id", row => row.Id is >= 171 and <= 898, "must be 171 to 898: lower ones are dropped, and 899 is the total ranking"),
        IdFrom("dravik_five_ranking", 900, "as lower ones are the seasons' rankings"),
        IdFrom("special_event", 301, "or the row is dropped"),
        IdFrom("gacha_term", 2, "or the machine is never shown"),
        Filled("compensation", "start_date", "or it is never offered"),
        Filled("compensation", "end_date", "or it is never offered"),
        Filled("ScratchTermEntity", "limit_date", "or it has already passed"),
        Filled("RunEntity", "start_date_hard", "or the hard course never opens"),
        Filled("battle_pass_term", "end_date", "or its period reads blank"),
        Filled("blue_ball_gacha_term", "end_date", "or its period reads blank"),
        Filled("info_news", "start_date", "as the news is sorted by it"),
        Filled("event", "collect_end_date", "or the season never stops collecting"),
        Filled("ng_name", "name", "or every name is forbidden"),
        ("map", "last_version_android",
            row => Version.TryParse(row["last_version_android"], out var last) && last >= Version.Parse(App.Version),
            "must be a version such as 99.0.0, or the map is never playable"),
    ];

    /// <summary>Details that are dropped at load when no parent has their number.</summary>
    private static readonly (string Table, string Column, string Parent, string ParentColumn)[] Parents =
    [
        ("challenge_detail_3", "challenge_id", "challenge", "id"),
        ("battle_pass_challenge_detail", "challenge_id", "battle_pass_term", "challenge_id"),
    ];

    /// <summary>Columns by which the game takes a table, or each track of it, to be sorted.</summary>
    private static readonly (string Table, string Column, string Track)[] Rising =
    [
        ("event", "start_date", ""),
        ("level_up", "exp", ""),
        ("GatherRewardEntity", "score", "gather_id"),
        ("race_reward", "score", "group_id"),
    ];

    /// <summary>Tables that the game reads by position.</summary>
    private static readonly string[] Gapless = ["level_up", "battle_result"];

    /// <summary>
    /// A faulty row can turn up in several editions; ProblemList.Sorted later keeps one mistake per
    /// place.
    /// </summary>
    public override void Run(CheckContext context)
    {
        foreach (var edition in context.Editions)
        {
            CheckRows(edition);
            CheckParents(edition);
            CheckOrder(edition);
        }
    }

    /// <summary>
    /// The bound is inclusive: with 81, id 81 passes and 80 is reported.
    /// </summary>
    private static (string, string, Func<MasterRow, bool>, string) IdFrom(string table, int first, string reason) =>
        (table, "id", row => row.Id >= first, $"must be {first} or more, {reason}");

    /// <summary>
    /// Only the empty string fails; whether the text is a proper date or name is not examined here.
    /// </summary>
    private static (string, string, Func<MasterRow, bool>, string) Filled(string table, string column, string reason) =>
        (table, column, row => row[column] != "", $"must not be empty, {reason}");

    private static void CheckRows(MasterEdition edition)
    {
        foreach (var (table, column, holds, demand) in Rules)
        {
            foreach (var row in edition.Rows(table).Where(row => !holds(row)))
                row.At(column).Error($"{column} {demand}");
        }
    }

    /// <summary>
    /// A detail is an error when its cell matches no parent's cell. Cells are compared as text, so
    /// "7" and "07" would be different numbers here.
    /// </summary>
    private static void CheckParents(MasterEdition edition)
    {
        foreach (var (table, column, parent, parentColumn) in Parents)
        {
            var known = edition.Rows(parent).Select(row => row[parentColumn]).ToHashSet();
            foreach (var row in edition.Rows(table).Where(row => !known.Contains(row[column])))
                row.At(column).Error($"{column}: there is no {parent}.{parentColumn} {row[column]}");
        }
    }

    /// <summary>
    /// Relies on the rows being in the order in which the edition lists them; nothing is sorted
    /// first, as that would hide the very mistake sought.
    /// </summary>
    private static void CheckOrder(MasterEdition edition)
    {
        foreach (var (table, column, track) in Rising)
        {
            // Ticks where the column yields a date and the plain number otherwise, so that one
            // comparison serves both start_date and score.
            double Key(MasterRow row) => row.Date(column)?.Ticks ?? row.Number(column);

            // A team battle interrupts a season, and so stands before them all.
            var rows = edition.Rows(table).Where(row => row["is_team_battle"] != "1").ToList();
            // Compares each row with the one before it, and only within a track, so that a new
            // track may start low again. Scores 10, 30, 20 report the row with 20; equal
            // neighbours pass.
            foreach (var (_, row) in rows.Zip(rows.Skip(1)).Where(pair => pair.First[track] == pair.Second[track] && Key(pair.Second) < Key(pair.First)))
                row.At(column).Error($"{column} must rise with the id");
        }

        // Index counts from 0 and ids from 1. With ids 1, 2, 4, 5 the row with 4 stands at index 2
        // and is told to be 3. The row with 5 is off as well, but only because of that gap, so one
        // report per table is enough.
        var firstGaps = Gapless.SelectMany(table => edition.Rows(table).Index().Where(at => at.Item.Id != at.Index + 1).Take(1));
        foreach (var (index, row) in firstGaps)
            row.At("id").Error($"id must be {index + 1}: this table counts from 1 without gaps");
    }
}
