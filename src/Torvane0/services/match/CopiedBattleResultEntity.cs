namespace Torvane0.Database;

/// <summary>The local player's result of one match. It starts as a copy of a master row, so it may be changed freely.</summary>
public sealed partial class CopiedBattleResultEntity : CommonMasterEntity
{
    public CopiedBattleResultEntity() { }

    public CopiedBattleResultEntity(BattleResultEntity copied, bool isGati)
    {
        id = copied.id;
        Score = isGati ? copied.GatiScore : copied.Score;
        Exp = isGati ? copied.GatiExp : copied.Exp;
        Coin = isGati ? copied.GatiCoin : copied.Coin;
        NecessaryKillCount = copied.NecessaryKillCount;
        TeamScoreBonus = copied.TeamScoreBonus;
    }

    public int Score { get; set; }
    public int Exp { get; set; }
    public int Coin { get; set; }
    public int NecessaryKillCount { get; }
    public int TeamScoreBonus { get; }
    public bool IsWin { get; set; }

    /// <summary>The player was the infecting monster.</summary>
    public bool IsInfectionUser { get; set; }

    /// <summary>The infecting monster caught more than any row asks for.</summary>
    public bool IsHighestResult { get; set; }
}
