namespace Torvane0.Database;

/// <summary>The free coin-gacha counter of a term and price.</summary>
[Table("player_free_gacha")]
public sealed class PlayerFreeGachaEntity : CommonPlayerEntity
{
    [Column("gacha_term_id"), Key] public int GachaTermId;
    [Column("gacha_price_id"), Key] public int GachaPriceId;

    /// <summary>Free draws made in the current day.</summary>
    [Column("draw_count")] public int DrawCount;

    /// <summary>Time of the last free draw; the column keeps this name although it holds the last draw.</summary>
    [Column("next_draw_at")] public long LastDrawnAt;
}
