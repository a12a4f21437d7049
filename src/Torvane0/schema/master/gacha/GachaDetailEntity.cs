namespace Torvane0.Database;

/// <summary>A prize of a gacha group.</summary>
[Table("gacha_detail")]
public sealed class GachaDetailEntity : CommonMasterEntity
{
    [Column("group_id")] public int group_id { get; init; }

    /// <summary>The prize's <c>RewardType</c>, written by value name.</summary>
    [Column("item_type")] public string _item_type { get; init; } = "";

    /// <summary>The prize's value: skin id, amount or other reward parameter.</summary>
    [Column("item_id")] public int item_value { get; init; }

    /// <summary>Weight of the prize in a normal draw.</summary>
    [Column("percent")] public int percentRaw { get; init; }

    /// <summary>The prize can come out of a guaranteed draw.</summary>
    [Column("is_guarentee")] public bool is_guarantee { get; init; }

    /// <summary>Weight of the prize in a guaranteed draw.</summary>
    [Column("guarentee_percent")] public int guaranteePercentRaw { get; init; }

    /// <summary>1 or more: a pick-up prize that the machine advertises.</summary>
    [Column("is_pick_up")] public int is_pick_up { get; init; }

    /// <summary>Display order within the rarity.</summary>
    [Column("sort_order")] public int sort_order { get; init; }

    /// <summary>Rarity class of the prize when the draw rolls a rarity from an appear-rate table first.</summary>
    [Column("appear_rarity")] public int appear_rarity { get; init; }
}
