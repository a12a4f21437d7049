namespace Torvane0.Database;

/// <summary>One pet-gacha term with its validity window.</summary>
public sealed class PetGachaTermEntity : CommonUnlockEntity
{
    /// <summary>The egg kind this term serves, a <c>GachaEggType</c>.</summary>
    public int gacha_type { get; set; }

    /// <summary>Id of the <c>PetGachaAppearTableEntity</c> row whose rates are rolled.</summary>
    public int appear_table_id { get; set; }

    /// <summary><c>PetGachaGroupEntity.group_id</c> drawn for every rarity without a group of its own.</summary>
    public int group_normal_1 { get; set; }

    /// <summary>Group drawn for rarity <c>Normal2</c>.</summary>
    public int group_normal_2 { get; set; }

    /// <summary>Group drawn for rarity <c>Normal3</c>.</summary>
    public int group_normal_3 { get; set; }

    /// <summary>Group drawn for rarity <c>Pickup3</c>.</summary>
    public int group_pick_up_3 { get; set; }
}
