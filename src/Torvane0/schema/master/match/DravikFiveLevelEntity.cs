namespace Torvane0.Database;

/// <summary>The result rewards of the five-player escape mode for one combination of escape and rescue counts.</summary>
[Table("dravik_five_level")]
public sealed class DravikFiveLevelEntity : CommonUnlockEntity
{
    public DravikFiveLevelEntity() { }

    public DravikFiveLevelEntity(int id, int escapeSuccessCount, int rescueCount, int rankPt, int exp, int gem)
    {
        this.id = id;
        EscapeSuccessCount = escapeSuccessCount;
        RescueCount = rescueCount;
        RankPt = rankPt;
        Exp = exp;
        Gem = gem;
    }

    /// <summary>Successful escapes, 0 to 5.</summary>
    [Column("escape_success_count")] public int EscapeSuccessCount { get; set; }

    /// <summary>Rescues, 0 to 4.</summary>
    [Column("rescue_count")] public int RescueCount { get; set; }

    [Column("rank_pt")] public int RankPt { get; set; }
    [Column("exp")] public int Exp { get; set; }
    [Column("gem")] public int Gem { get; set; }
}
