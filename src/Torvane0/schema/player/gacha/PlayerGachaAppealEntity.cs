namespace Torvane0.Database;

/// <summary>The home screen's gacha appeal popup per gacha term.</summary>
[Table("player_gacha_appeal")]
public sealed class PlayerGachaAppealEntity : CommonPlayerEntity
{
    [Column("gacha_id"), Key] public int GachaTermId;

    /// <summary>When the popup was last shown.</summary>
    [Column("last_displayed_at")] public long LastDisplayedAt;

    [Column("is_never_show")] public bool IsNeverShow;

    public PlayerGachaAppealEntity() { }

    public PlayerGachaAppealEntity(int gachaTermId) => GachaTermId = gachaTermId;
}
