namespace Torvane0.Database;

/// <summary>One mission.</summary>
[Table("challenge_detail_3")]
public sealed class ChallengeDetailEntity : CommonMasterEntity
{
    [Column("challenge_id")] public int ChallengeId { get; init; }

    /// <summary>Mission title; when empty, the screen uses the fallback title of <c>ChallengeEmptyTitleEntity</c> for its task.</summary>
    [Column("title")] public string Title { get; init; } = "";

    /// <summary>Sub-line under the title.</summary>
    [Column("sub")] public string SubText { get; init; } = "";

    /// <summary>The mission stays hidden until the mission it depends on (chosen by the mission service) is received.</summary>
    [Column("is_dependent")] public bool IsDependent { get; init; }

    /// <summary>Above 0: the reward is received by watching a rewarded video.</summary>
    [Column("video_type")] public int video_type { get; init; }

    /// <summary>The task kind (<c>TaskChallenge</c> number).</summary>
    [Column("task_id")] public TaskChallenge Task { get; init; }

    [Column("task_param")] public int _TaskParam { get; init; }
    [Column("task_param_opt")] public int _TaskParamOpt { get; init; }

    /// <summary>Comma list of task parameters, used when both single parameters are 0.</summary>
    [Column("task_params")] public string _TaskParamsString { get; init; } = "";

    [Column("goal")] public int Goal { get; init; }
    [Column("present_id")] public RewardType RewardType { get; init; }
    [Column("value")] public int RewardValue { get; init; }

    /// <summary>Screen the mission's go button opens: 0 or below for none, else the out-game screen number plus 1.</summary>
    [Column("transition_type")] public int _TransitionType { get; init; }

    /// <summary>Comma list of parameters passed to that screen.</summary>
    [Column("transition_param")] public string TransitionParams { get; init; } = "";
}
