namespace Torvane0.Database;

/// <summary>A candidate skin of a skin change.</summary>
[Table("skin_change_detail")]
public sealed class SkinChangeDetailEntity : CommonMasterEntity
{
    [Column("skin_change_id")] public int SkinChangeId { get; init; }

    /// <summary>The skin the monster turns into.</summary>
    [Column("skin_id")] public int SkinId { get; init; }

    /// <summary>Draw weight among the kind's candidates.</summary>
    [Column("lot")] public int Lot { get; init; }
}
