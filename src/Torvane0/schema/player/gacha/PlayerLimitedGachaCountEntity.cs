namespace Torvane0.Database;

/// <summary>How often a price row with a draw limit was drawn within a term.</summary>
[Table("player_limited_gacha_count")]
public sealed class PlayerLimitedGachaCountEntity : CommonPlayerEntity
{
    [Column("gacha_price_id", Default = "1"), Key] public int GachaPriceId;
    [Column("draw_count", Default = "1")] public int ExecutedCount;

    /// <summary>Day of the last draw: whole days of the game clock since its epoch.</summary>
    [Column("last_draw_day", Default = "1")] public int LastDrawDay;

    [Column("gacha_term_id", Default = "1"), Key] public int GachaTermId;
}
