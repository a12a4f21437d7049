namespace Torvane0.Database;

/// <summary>One step of a pass, with a free and a premium reward.</summary>
public class PassDataDetailEntity : CommonMasterEntity
{
    /// <summary>The pass that this step belongs to.</summary>
    [Column("challenge_id")] public int ChallengeId { get; init; }

    /// <summary>The steps of the wolf pass are made in code and keep this wording.</summary>
    [Column("title")] public string Title { get; init; } = "ウルフポイント(WP)を貯めよう！";

    [Column("sub")] public string SubText { get; init; } = "ヴォルゲ人狼をプレイするとWPをゲット！";
    [Column("task_id")] public TaskChallenge Task { get; init; }
    [Column("goal")] public int Goal { get; set; }
    [Column("free_reward_type")] public RewardType FreeRewardType { get; set; }
    [Column("pay_reward_type")] public RewardType PayRewardType { get; set; }
    public int[] FreeRewardValues { get; set; } = [];
    public int[] PayRewardValues { get; set; } = [];

    /// <summary>The id of the row in its own pass table.</summary>
    public int DataTableId { get; set; }

    /// <summary>The position of the step in the pass, from 0.</summary>
    public int Index { get; set; }

    /// <summary>The step repeats the last one.</summary>
    public bool IsLoop { get; set; }

    [Column("free_reward_value")] private int FreeRewardValue { get; init; }
    [Column("pay_reward_value")] private int PayRewardValue { get; init; }

    protected override void OnLoaded(DataRow row)
    {
        FreeRewardValues = [FreeRewardValue];
        PayRewardValues = [PayRewardValue];
    }
}
