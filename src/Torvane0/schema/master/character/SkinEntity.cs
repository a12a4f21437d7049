namespace Torvane0.Database;

/// <summary>A look that a player can wear.</summary>
[Table("skin_costume")]
public sealed class SkinEntity : CommonUnlockEntity
{
    public SkinEntity() { }

    public SkinEntity(bool isBlue, int prefabId, SkinSize skinSize)
    {
        IsBlue = isBlue;
        PrefabId = prefabId;
        SkinSize = skinSize;
    }

    /// <summary>A monster worn as a skin.</summary>
    public SkinEntity(BlueEntity? blue) : this(true, blue?.PrefabId ?? 0, blue?.SkinSize ?? SkinSize.M)
    {
        if (blue is null)
            return;

        id = blue.id;
        Name = blue.Name;
        CostumeId = blue.CostumeId;
        CostumeColorId = blue.CostumeColorId;
        Rarity = blue.Rarity;
        Voice = blue.Voice;
        IpLogoId = blue.IpLogoId;
        IsInvisibleInSkinList = blue.IsIronBall;
        RefreshDateTimes(blue.StartDate, blue.EndDate);
    }

    [Column("name")] public string Name { get; init; } = "";
    [Column("prefab_id")] public int PrefabId { get; init; } = 1;
    [Column("costume_id")] public int CostumeId { get; init; }
    [Column("costume_color_id")] public int CostumeColorId { get; init; }
    [Column("skin_size")] public SkinSize SkinSize { get; init; } = SkinSize.M;
    [Column("rarity")] public int Rarity { get; init; }

    /// <summary>Skin every player owns from the start.</summary>
    [Column("is_default")] public bool IsDefault { get; init; }

    /// <summary>When longer than 2 characters, only the player with this id may use the skin.</summary>
    [Column("player_id")] public string PlayerId { get; init; } = "";

    /// <summary>Emotion word that comes with the skin.</summary>
    [Column("emotion_word_id")] public int EmotionWordId { get; init; }

    /// <summary>Skin of the pixel-art (dot) mode.</summary>
    [Column("is_dot")] public bool IsDot { get; init; }

    /// <summary>Skin that computer players wear.</summary>
    [Column("is_npc")] public bool IsNpc { get; init; }

    /// <summary>Skin in the boss-stage reward pool.</summary>
    [Column("is_boss_reward")] public bool IsBossReward { get; init; }

    /// <summary>Skin in the random-skin reward pool.</summary>
    [Column("is_random_reward")] public bool IsRandomReward { get; init; }

    /// <summary>Prefix of the analytics event that counts online matches played in this skin.</summary>
    [Column("tiskal_prefix")] public string TiskalPrefix { get; init; } = "";

    /// <summary>Special-event group in which computer players wear the skin.</summary>
    [Column("is_npc_special_event_npc_group_id")] public int IsNpcWithSpecialEventNpcGroupId { get; init; }

    /// <summary>Number of copies needed to change the skin.</summary>
    [Column("duplicate_nunber")] public int CountForSkinChange { get; init; }

    /// <summary>The other-colour skin it changes into.</summary>
    [Column("change_skin_id")] public int ChangeSkinId { get; init; }

    /// <summary>Groups of the skin: the text split at ","; kept only when the first part is not empty.</summary>
    [Column("group_name")] public List<string> Groups { get; init; } = [];

    [Column("voice")] public string Voice { get; init; } = "";

    /// <summary>Number of copies needed to evolve.</summary>
    [Column("duplicate_number_for_evolve")] public int CountForEvolve { get; init; }

    /// <summary>The skin it evolves into.</summary>
    [Column("evolve_skin_id")] public int EvolveSkinId { get; init; }

    /// <summary>Evolution books consumed by the evolution.</summary>
    [Column("consume_evolve_book_count")] public int ConsumeEvolveBookCount { get; init; }

    [Column("ip_logo_id")] public int IpLogoId { get; init; }

    /// <summary>The skin is a monster worn as a skin.</summary>
    public bool IsBlue { get; init; }

    /// <summary>Hidden in the skin lists.</summary>
    public bool IsInvisibleInSkinList { get; init; }

    public bool HasChangedSkin => CountForSkinChange > 0;
    public bool HasOtherColorSkin => ChangeSkinId > 0;
    public bool HasEvolveSkin => EvolveSkinId > 0;

    public override string ToString() => $"SkinEntity({id}, {Name}, {PrefabId}, {CostumeId}, {CostumeColorId}, {SkinSize}, {Rarity})";
}
