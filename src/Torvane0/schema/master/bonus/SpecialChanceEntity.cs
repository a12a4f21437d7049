namespace Torvane0.Database;

/// <summary>A reward offer shown from time to time while active.</summary>
[Table("special_chance")]
public sealed class SpecialChanceEntity : CommonUnlockEntity
{
    [Column("title")] public string Title { get; init; } = "";
    [Column("desc_text")] public string DescText { get; init; } = "";

    /// <summary>Chance in percent that the offer shows when its turn comes.</summary>
    [Column("lot")] public int Lot { get; init; }

    [Column("priority")] public int Priority { get; init; }
    [Column("reward_type")] public RewardType Reward { get; init; }
    [Column("reward_value")] public int RewardValue { get; init; }

    /// <summary>Seconds that must pass after the offer was last shown before it shows again.</summary>
    [Column("display_interval")] public int DisplayInterval { get; init; }

    /// <summary>How often per day the player may receive it.</summary>
    [Column("max_receive_count")] public int MaxReceiveCount { get; init; }

    /// <summary>How often it may be shown.</summary>
    [Column("max_display_count")] public int MaxDisplayCount { get; init; }
}
