namespace Torvane0.Database;

/// <summary>One pet.</summary>
[Table("pet")]
public sealed class PetInfoEntity : CommonUnlockEntity
{
    [Column("name")] public string Name { get; init; } = "";
    [Column("prefab_id")] public int PrefabId { get; init; }
    [Column("costume_id")] public int CostumeId { get; init; }

    /// <summary>Size class (<c>S</c> 0, <c>M</c> 1, <c>L</c> 2, <c>LL</c> 3, <c>Ex</c> 4).</summary>
    [Column("skin_size")] public SkinSize Size { get; init; }

    [Column("rarity")] public int Rarity { get; init; }

    /// <summary>Computer-driven players may carry it.</summary>
    [Column("is_npc_use")] public bool IsNpcUse { get; init; }

    /// <summary>Experience needed for level 2.</summary>
    [Column("lv2")] public int ExpLv2 { get; init; }

    /// <summary>Experience needed for level 3 (the highest level).</summary>
    [Column("lv3")] public int ExpLv3 { get; init; }

    public int GetLv(int exp) => exp < ExpLv2 ? 1 : exp < ExpLv3 ? 2 : 3;

    public int GetLvNeededExp(int lv) => lv switch
    {
        1 => 0,
        2 => ExpLv2,
        _ => ExpLv3,
    };

    /// <summary>The length of the experience gauge at the level that <paramref name="exp"/> gives.</summary>
    public int SliderMaxValue(int exp) => exp < ExpLv2 ? ExpLv2 : ExpLv3 - ExpLv2;

    public int SliderValue(int exp) => exp < ExpLv2 ? exp : Math.Min(exp, ExpLv3) - ExpLv2;

    /// <summary>The name of the pet's sprite sheet at a level.</summary>
    public string GetTextureMetaData(int lv) => $"pet_{PrefabId:000}_{CostumeId:00}_{lv - 1:00}_{Size.ObtainImageId()}";
}
