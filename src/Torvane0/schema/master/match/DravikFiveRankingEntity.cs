namespace Torvane0.Database;

/// <summary>One ranking period of the five-player escape mode, looked up by <c>RankingId</c>.</summary>
[Table("dravik_five_ranking")]
public sealed class DravikFiveRankingEntity : CommonUnlockEntity
{
    /// <summary>Ranking number used with the score server.</summary>
    [Column("ranking_id")] public int RankingId { get; set; }

    /// <summary>Ranking number of the previous period.</summary>
    [Column("last_ranking_id")] public int LastRankingId { get; set; }
}
