namespace Torvane0.Database;

/// <summary>An official or bot account.</summary>
[Table("official")]
public sealed class OfficialEntity : CommonUnlockEntity
{
    /// <summary>The account's player id.</summary>
    [Column("player_id")] public string PlayerId { get; init; } = "";

    /// <summary>Its ranking image; empty matches any.</summary>
    [Column("ranking_image_id")] public string RankingImageId { get; init; } = "";

    /// <summary>Its name; empty matches any.</summary>
    [Column("user_name")] public string UserName { get; init; } = "";

    /// <summary>The account is a bot only.</summary>
    [Column("is_bot")] public bool IsBotOnly { get; init; }

    /// <summary>The official mark is shown beside its name in a match.</summary>
    [Column("is_show_icon")] public bool IsShowIcon { get; init; }

    /// <summary>Rooms it creates ignore the concurrent-user limit.</summary>
    [Column("is_skip_ccu_limit")] public bool IsSkipCcuLimit { get; init; }
}
