namespace Torvane0.Database;

/// <summary>Display and receive counters of one special-chance offer.</summary>
[Table("player_special_chance_entity")]
public sealed class PlayerSpecialChanceEntity : CommonPlayerEntity
{
    [Column("special_chance_id"), Key] public int SpecialChanceId;

    /// <summary>Times the offer was taken.</summary>
    [Column("count_received")] public int CountReceived;

    /// <summary>Times it was shown since the last reset.</summary>
    [Column("count_displayed")] public int CountDisplayed;

    /// <summary>Time of the last showing.</summary>
    [Column("before_displayed_at")] public long BeforeDisplayedAt;

    /// <summary>Time at which the display count is next reset.</summary>
    [Column("count_displayed_next_reset_at")] public long CountDisplayedNextResetAt;

    /// <summary>Creation time of the row.</summary>
    [Column("created_at")] public long CreatedAt = (long)MWUtil.Time.GetNow();
}
