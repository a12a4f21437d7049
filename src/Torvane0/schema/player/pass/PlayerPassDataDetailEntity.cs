namespace Torvane0.Database;

/// <summary>The progress on one step of a pass and which of its two rewards were taken.</summary>
public abstract class PlayerPassDataDetailEntity : CommonPlayerEntity
{
    /// <summary>Battle pass: the step (pass detail master row); wolf and attack pass: the pass.</summary>
    [Column("challenge_detail_id"), Key] public int DataTableId;

    /// <summary>Counted progress of the step; a negative stored value is read as 0.</summary>
    [Column("progress")] public int Progress;

    [Column("is_free_received")] public bool IsFreeReceived;
    [Column("is_pay_received")] public bool IsPayReceived;

    /// <summary>Wolf and attack pass: the step; battle pass: 0.</summary>
    [Column("data_detail_id")] public int DetailId;

    protected override void OnLoaded(DataRow row) => Progress = Math.Max(Progress, 0);
}
