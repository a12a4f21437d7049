namespace Torvane0.Database;

/// <summary>One row per skin the player owns or has met.</summary>
[Table("player_skin_entity")]
public sealed class PlayerSkinEntity : CommonPlayerEntity
{
    [Column("skin_id"), Key] public int SkinId;

    /// <summary>Newly obtained, shown as new in the collection.</summary>
    [Column("new")] public bool IsNew;

    [Column("count", Default = "1")] public int Count = 1;

    /// <summary>The colour-changed look is in use.</summary>
    [Column("now_skin_change")] public bool IsNowSkinChange;

    /// <summary>The skin's maximum-count popup has been opened.</summary>
    [Column("open_skin_max_pop")] public bool IsOpenSkinMaxPop;

    [Column("is_favorite")] public bool IsFavorite;

    /// <summary>The skin has been evolved.</summary>
    [Column("is_evolved")] public bool IsEvolved;

    /// <summary>The evolved look is in use.</summary>
    [Column("now_evolve_skin_change")] public bool IsUsingEvolvedSkin;

    /// <summary>The skin's evolution popup has been opened.</summary>
    [Column("open_skin_evolve_pop")] public bool IsOpenSkinEvolvePop;

    public PlayerSkinEntity Clone() => (PlayerSkinEntity)MemberwiseClone();
}
