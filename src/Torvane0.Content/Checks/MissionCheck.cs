namespace Torvane0.Content;

/// <summary>Missions that nothing a player does would advance.</summary>
internal sealed class MissionCheck : ContentCheck
{
    private const int FirstUnknownTask = 110;

    private static readonly (string Table, string Task)[] Columns =
    [
        ("AttackBattlePassDetailEntity", "task_id"),
        ("AttackMissionEntity", "mission_type_int"),
        ("battle_pass_challenge_detail", "task_id"),
        ("challenge_detail_3", "task_id"),
        ("ip2_detail", "task_id"),
    ];

    private static readonly string[] ParameterColumns = ["task_param", "task_param_opt", "task_params", "mission_params"];

    /// <summary>Tasks of the game that no part of it reports.</summary>
    private static readonly int[] Unreported = [29, 46, 47, 48, 50, 51, 102];

    /// <summary>Tasks that are reported once a match, with what was done in it: chests, lockers, items, steps and the like.</summary>
    private static readonly int[] Tallied = [12, 13, 14, 19, 20, 21, 22, 23, 35, 36, 40, 41, 42, 45, 60, 64, 68, 70, 74, 82];

    /// <summary>The tasks that are reported for one thing of many, by the column that lists those things.</summary>
    private static readonly Dictionary<int, (string Table, string Column)> Targets = new()
    {
        [30] = ("emotion_word", "id"),
        [33] = ("skin_costume", "id"),
        [34] = ("skin_costume", "id"),
        [77] = ("tower", "id"),
        [86] = ("RunMapEntity", "map_id"),
        [105] = ("AttackDungeonEntity", "id"),
        [106] = ("AttackDungeonEntity", "id"),
        [107] = ("AttackDungeonDetailEntity", "id"),
        [108] = ("map", "map_id"),
    };

    public override void Run(CheckContext context)
    {
        foreach (var edition in context.Editions)
        {
            foreach (var (table, column) in Columns)
            {
                foreach (var row in edition.Rows(table))
                    Check(edition, row, column);
            }
        }
    }

    private static void Check(MasterEdition edition, MasterRow row, string column)
    {
        var task = (int)row.Number(column);
        if (task >= FirstUnknownTask || Unreported.Contains(task))
            row.At(column).Error($"{column}: the game never reports task {task}, so this can never be done");
        if (row["ip2_id"] != "" && Tallied.Contains(task) && !(row["title"] + row["sub"]).Contains("バトル"))
            row.At("title").Error($"title: a campaign counts the matches (バトル) in which task {task} was done, not how often it was");
        if (!Targets.TryGetValue(task, out var target))
            return;

        // Without parameters any target will do.
        var wanted = ParameterColumns.SelectMany(name => row[name].Split(',')).Where(id => id is not ("" or "0")).ToHashSet();
        if (wanted.Count > 0 && !edition.Rows(target.Table).Any(one => wanted.Contains(one[target.Column])))
            row.At(ParameterColumns.First(name => row[name] is not ("" or "0")))
                .Error($"task {task} is reported for a {target.Table}.{target.Column}, and there is none of these");
    }
}
