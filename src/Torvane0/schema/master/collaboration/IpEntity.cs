namespace Torvane0.Database;

/// <summary>A collaboration campaign; the current one is chosen by the collaboration service.</summary>
[Table("ip")]
public sealed class IpEntity : CommonUnlockEntity
{
    /// <summary>The map type of the collaboration maps; on a map of this type the campaign's infection skin and sound apply.</summary>
    [Column("map_type_key")] public string MapTypeKey { get; set; } = "";

    /// <summary>Information news ids behind the campaign popup's three buttons.</summary>
    [Column("info_ids")] public int[] InfoIds { get; set; } = [];

    /// <summary>Skin of the infected monster on collaboration maps (0 for the normal draw).</summary>
    [Column("infection_skin_id")] public int InfectionSkinId { get; set; }

    /// <summary>Infection goal for a player whose skin is the infection skin.</summary>
    [Column("infection_goal")] public int InfectionGoal { get; set; }

    /// <summary>Skin rewarded for the infection goal.</summary>
    [Column("infection_reward_skin_id")] public int InfectionRewardSkinId { get; set; }

    /// <summary>Effect sound played with the normal music on collaboration maps.</summary>
    [Column("effect_sound")] public string EffectSoundName { get; set; } = "";

    /// <summary>Comma list of gacha terms of the campaign; <c>GachaTermIds</c> returns it parsed.</summary>
    [Column("gacha_term_id")] public string GachaTermIdsSource { get; set; } = "";

    /// <summary>The campaign's mission group.</summary>
    [Column("challenge_id")] public int ChallengeId { get; set; }

    /// <summary>Shop tab opened from the campaign popup; also exposed as <c>ShopMode</c>.</summary>
    [Column("shop_type")] public int ShopTypeSource { get; set; }

    public int[] GachaTermIds => GachaTermIdsSource.IntArray();
    public SkinShopMode ShopMode => (SkinShopMode)ShopTypeSource;
}
