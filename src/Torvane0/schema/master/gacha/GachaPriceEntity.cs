namespace Torvane0.Database;

/// <summary>What a draw costs and how many prizes it gives.</summary>
[Table("gacha_price")]
public sealed class GachaPriceEntity : CommonMasterEntity
{
    /// <summary>What a draw costs, a <c>GachaConsumeType</c>.</summary>
    [Column("consume_type")] public int ConsumeTypeRaw { get; init; }

    [Column("get_item_count")] public int _DrawCount { get; init; }

    /// <summary>Draws allowed per term; below 1: unlimited.</summary>
    [Column("draw_limit")] public int LimitCount { get; init; }

    /// <summary>Price of one draw in the consume type's unit.</summary>
    [Column("cost_value")] public int _CostValue { get; init; }

    /// <summary>Guaranteed prizes among the prizes of a draw.</summary>
    [Column("guarentee_count")] public int GuaranteeCount { get; init; }

    /// <summary>Pieces the player receives with each draw, shown on the draw button.</summary>
    [Column("piece_count")] public int PieceCount { get; init; }

    /// <summary>Row of the extra-video draw table.</summary>
    [Column("additional_video_gacha_param_id")] public int AdditionalVideoGachaParamId { get; init; }

    /// <summary>The price kind, a <c>GachaPriceType</c>.</summary>
    [Column("gacha_type")] public int _price_type_int { get; init; }

    /// <summary>Row of the table of videos offered when the player lacks tokens.</summary>
    [Column("not_enough_token_video_id")] public int not_enough_token_video_id { get; init; }
}
