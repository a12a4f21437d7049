namespace Torvane0.Database;

/// <summary>One mission of a campaign.</summary>
[Table("ip2_detail")]
public sealed class Ip2DetailEntity : CommonMasterEntity
{
    [Column("ip2_id")] public int Ip2Id { get; init; }
    [Column("present_type")] public int RewardTypeInt { get; init; }
    [Column("value")] public int RewardValue { get; init; }
    [Column("title")] public string Title { get; init; } = "";
    [Column("sub")] public string SubTitle { get; init; } = "";

    /// <summary>Image of the mission cell.</summary>
    [Column("image_name")] public string ImageName { get; init; } = "";

    [Column("task_param")] public int _TaskParam { get; init; }
    [Column("task_param_opt")] public int _TaskParamOpt { get; init; }

    /// <summary>Comma list of task parameters.</summary>
    [Column("task_params")] public string _TaskParamsString { get; init; } = "";

    [Column("goal")] public int Goal { get; init; }

    /// <summary>The task kind (<c>TaskChallenge</c> number).</summary>
    [Column("task_id")] public TaskChallenge TaskId { get; init; }
}
