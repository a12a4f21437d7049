namespace Torvane0.Database;

/// <summary>One level of the blue-ball gacha within a term.</summary>
[Table("blue_ball_gacha_exp")]
public sealed class BlueBallGachaExpEntity : CommonMasterEntity
{
    [Column("term_id")] public int TermId { get; init; }
    [Column("lv")] public int Lv { get; init; }

    /// <summary>Ball count that reaches this level.</summary>
    [Column("capacity")] public int Capacity { get; init; }

    /// <summary>Comma list of the gacha groups drawn at this level.</summary>
    [Column("gacha_group_ids")] public string gacha_group_ids { get; init; } = "";
}
