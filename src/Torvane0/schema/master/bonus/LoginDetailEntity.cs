namespace Torvane0.Database;

/// <summary>One day of a login bonus.</summary>
[Table("login_bonus_detail")]
public sealed class LoginDetailEntity : CommonMasterEntity
{
    [Column("login_bonus_id")] public int LoginBonusId { get; init; }

    /// <summary>The day number within the bonus, from 1.</summary>
    [Column("login_count")] public int LoginDayIndex { get; init; }

    /// <summary>Title of the day.</summary>
    [Column("title")] public string Title { get; init; } = "";

    /// <summary>Message shown for the day before it is reached.</summary>
    [Column("message_before_day")] public string MessageBeforeDay { get; init; } = "";

    /// <summary>Message shown when the day's reward is received.</summary>
    [Column("message_get")] public string MessageGet { get; init; } = "";

    [Column("present_type")] public RewardType RewardType { get; init; }
    [Column("value")] public int Value { get; init; }
}
