namespace Torvane0.Database;

/// <summary>What a finishing rank earns; the id is the rank.</summary>
[Table("battle_result")]
public sealed class BattleResultEntity : CommonMasterEntity
{
    /// <summary>Score awarded for the rank.</summary>
    [Column("rank")] public int Score { get; init; }

    [Column("exp")] public int Exp { get; init; }
    [Column("coin")] public int Coin { get; init; }

    /// <summary>In the infection mode, the kill count up to which the row applies.</summary>
    [Column("kill")] public int NecessaryKillCount { get; init; }

    /// <summary>Bonus score of the team.</summary>
    [Column("team_score_bonus")] public int TeamScoreBonus { get; init; }

    /// <summary>Score in the gati game mode.</summary>
    [Column("gati_rank")] public int GatiScore { get; init; }

    /// <summary>Experience in the gati game mode.</summary>
    [Column("gati_exp")] public int GatiExp { get; init; }

    /// <summary>Coins in the gati game mode.</summary>
    [Column("gati_coin")] public int GatiCoin { get; init; }
}
