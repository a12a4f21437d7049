namespace Torvane0.Database;

/// <summary>One gacha machine for one period. A term with an id below 1 stands for the blue-ball gacha's page.</summary>
[Table("gacha_term")]
public sealed class GachaTermEntity : CommonUnlockEntity
{
    public GachaTermEntity() { }

    public GachaTermEntity(int id) => this.id = id;

    /// <summary>Comma list of the prize groups of draws that cost nothing or a video; their pick-up prizes are advertised.</summary>
    [Column("purchase_gacha_group_ids")] public string PurchaseGachaGroupIds { get; init; } = "";

    /// <summary>Prize groups of draws paid with coins (and with the attack mode's gems or videos).</summary>
    [Column("coin_gacha_group_ids")] public string CoinGachaGroupIds { get; init; } = "";

    /// <summary>Prize groups of draws paid with tickets.</summary>
    [Column("ticket_gacha_group_ids")] public string TicketGachaGroupIds { get; init; } = "";

    /// <summary>Prize groups of draws paid with pieces.</summary>
    [Column("piece_gacha_group_ids")] public string PieceGachaGroupIds { get; init; } = "";

    /// <summary>Text of the description band on the gacha screen.</summary>
    [Column("gacha_obi_description")] public string GachaObiDescription { get; init; } = "";

    /// <summary>Display order of running terms, higher first.</summary>
    [Column("priority_order")] public int PriorityOrder { get; init; }

    [Column("title")] public string Title { get; init; } = "";

    /// <summary>The term is a revival.</summary>
    [Column("is_reopen")] public bool IsReopen { get; init; }

    /// <summary>Number of the gacha-screen header image.</summary>
    [Column("banner_id")] public int GachaTopBannerId { get; init; }

    /// <summary>Number of the home-screen banner image.</summary>
    [Column("home_banner_id")] public int HomeBannerId { get; init; }

    /// <summary>Stamp card of the term (0: none).</summary>
    [Column("gacha_stamp_id")] public int GachaStampId { get; init; }

    /// <summary>The gacha screen shows the button to the medal-collecting event.</summary>
    public bool can_show_gather_button => GatherButtonValue > 0;

    [Column("can_show_gather_button")] private int GatherButtonValue { get; init; }

    /// <summary>Row of the price-id table that lists the term's price rows.</summary>
    [Column("gacha_price_id_table_id")] public int gacha_price_id_table_id { get; init; }

    [Column("rule_type")] public int rule_type_int { get; init; }

    [Column("purchase_only_type")] public int purchase_only_type_int { get; init; }

    public PurchaseOnlyType PurchaseOnlyType => (PurchaseOnlyType)purchase_only_type_int;

    /// <summary>Appear-rate table of draws of every consume type other than coins, tickets and pieces.</summary>
    [Column("purchase_gacha_appear_table_id")] public int purchase_gacha_appear_table_id { get; init; }

    /// <summary>Appear-rate table of coin draws.</summary>
    [Column("coin_gacha_appear_table_id")] public int coin_gacha_appear_table_id { get; init; }

    /// <summary>Appear-rate table of ticket draws.</summary>
    [Column("ticket_gacha_appear_table_id")] public int ticket_gacha_appear_table_id { get; init; }

    /// <summary>Appear-rate table of piece draws.</summary>
    [Column("piece_gacha_appear_table_id")] public int piece_gacha_appear_table_id { get; init; }
}
