namespace Torvane0.Database;

/// <summary>One slot of a spin.</summary>
[Table("spin_detail")]
public sealed class SpinDetailEntity : CommonMasterEntity
{
    [Column("spin_id")] public int SpinId { get; set; }

    /// <summary>Slot index; a slot is found by (spin, index).</summary>
    [Column("reward_index")] public int RewardIndex { get; set; }

    [Column("present_type")] public RewardType RewardType { get; set; }
    [Column("reward_value")] public int RewardValue { get; set; }
}
