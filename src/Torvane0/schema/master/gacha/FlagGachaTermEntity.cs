namespace Torvane0.Database;

/// <summary>The gacha drawn with flags collected in a flag event.</summary>
[Table("flag_gacha_term")]
public sealed class FlagGachaTermEntity : CommonMasterEntity
{
    /// <summary>The single gacha group this gacha draws from.</summary>
    [Column("gacha_id")] public int GachaId { get; init; }

    /// <summary>The event whose collecting period makes this term the current one.</summary>
    [Column("event_id")] public int EventId { get; init; }

    [Column("title")] public string Title { get; init; } = "青旗甲子園";
    [Column("banner_id")] public int BannerId { get; init; } = 1;
    [Column("header_id")] public int HeaderId { get; init; } = 1;
}
