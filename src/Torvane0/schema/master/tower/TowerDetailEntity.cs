namespace Torvane0.Database;

/// <summary>One floor of a tower.</summary>
[Table("tower_detail")]
public sealed class TowerDetailEntity : CommonMasterEntity
{
    [Column("tower_id")] public int TowerId { get; init; }

    /// <summary>Comma list of the maps the floor may use.</summary>
    [Column("map_id")] public int[] MapIds { get; init; } = [];

    /// <summary>Floor number (1 is the bottom).</summary>
    [Column("floor")] public int Floor { get; init; }

    /// <summary>Tower tickets needed to enter.</summary>
    [Column("ticket")] public int Ticket { get; init; }

    /// <summary>Reward type of the floor (<c>RewardType</c>).</summary>
    [Column("present_type")] public RewardType RewardType { get; init; }

    [Column("value")] public int RewardValue { get; init; }
    [Column("success_bonus")] public int SuccessBonus { get; init; }
    [Column("fail_bonus")] public int FailBonus { get; init; }

    /// <summary>The floor may be skipped.</summary>
    [Column("is_enable_skip")] public bool IsEnableSkip { get; init; }

    /// <summary>The floor cell is highlighted.</summary>
    [Column("is_highlight")] public bool IsHighlight { get; init; }

    /// <summary>Skin given by the extra boss of the floor.</summary>
    [Column("ex_reward_skin_id")] public int ExRewardSkinId { get; init; }

    /// <summary>Banner of the extra boss.</summary>
    [Column("ex_boss_banner_id")] public int ExBossBannerId { get; init; }

    [Column("desc")] public string Description { get; init; } = "";

    /// <summary>Description of the extra variant.</summary>
    [Column("desc_ex")] public string DescriptionEx { get; init; } = "";

    /// <summary>Keys needed on ruin floors.</summary>
    [Column("key_amount")] public int RuinKeyAmount { get; init; }

    /// <summary>Music of the floor.</summary>
    [Column("bgm")] public string BgmName { get; init; } = "";

    public TowerDetailEntity Clone() => (TowerDetailEntity)MemberwiseClone();
}
