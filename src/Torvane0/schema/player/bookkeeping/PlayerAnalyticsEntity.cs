/*
 * Stores plain counters that start at 0 and the last match's type and map; it declares no key
 * column, and PlayerAnalyticsEntityExt derives the match total from it.
 */
namespace Torvane0.Database;

/// <summary>Running totals that the analytics events report, a single row.</summary>
[Table("player_analytics")]
public sealed class PlayerAnalyticsEntity : CommonPlayerEntity
{
    /// <summary>
    /// Starts as empty text, not null, until a match type is written.
    /// </summary>
    [Column("last_match_type")] public string LastMatchType = "";
    [Column("last_match_map_id")] public int LastMatchMapId;
    [Column("total_launch_app_count")] public int TotalLaunchAppCount;
    /// <summary>
    /// TotalMatchCount adds this to TotalRandomMatchCount, so 3 friend and 4 random matches give 7.
    /// </summary>
    [Column("total_friend_match_count")] public int TotalFriendMatchCount;
    [Column("total_random_match_count")] public int TotalRandomMatchCount;
    [Column("total_video_watched_count")] public int TotalVideoWatchedCount;
    [Column("total_gacha_free_1_count")] public int TotalGachaFree1Count;
    [Column("total_gacha_free_10_count")] public int TotalGachaFree10Count;
    [Column("total_gacha_purchase_limit_1_count")] public int TotalGachaPurchaseLimit1Count;
    [Column("total_gacha_purchase_limit_3_count")] public int TotalGachaPurchaseLimit3Count;
    [Column("total_gacha_purchase_1_count")] public int TotalGachaPurchase1Count;
    [Column("total_gacha_purchase_10_count")] public int TotalGachaPurchase10Count;
    /// <summary>
    /// Not part of TotalMatchCount, so raising it leaves that sum unchanged.
    /// </summary>
    [Column("total_wolf_match_count")] public int TotalWolfMatchCount;
}
