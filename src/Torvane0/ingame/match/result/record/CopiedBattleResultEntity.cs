namespace Torvane0.Database;

/// <summary>A boss's skin, or the one given in its place. Its id is 0 when there was none to give.</summary>
public readonly record struct BossSkinGift(int SkinId, bool IsReplacement);

/// <summary>The local player's result of one match. It starts as a copy of a master row, so it may be changed freely.</summary>
public sealed class CopiedBattleResultEntity : CommonMasterEntity
{
    private const int FlagsPerBigFlag = 30;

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

    public WinReason Reason { get; set; }

    /// <summary>The verdict line of the result screen.</summary>
    public string Description { get; set; } = "";

    public int CurrentSkinId { get; set; }

    /// <summary>What the character looked like at the end, which its id alone does not tell: a player may end as a monster.</summary>
    public SkinEntity? WornSkin { get; set; }

    public bool IsDotMode { get; set; }

    public int BlueEncount { get; set; }
    public int RareEncount { get; set; }
    public int TreasureCount { get; set; }
    public int ContinuousWinCount { get; set; }

    /// <summary>Coins picked up on the field, as opposed to those that the place pays.</summary>
    public int TotalCoin { get; set; }

    public int TotalBall { get; set; }

    public bool IsTeamBattle { get; set; }
    public int BlueFlagGot { get; set; }
    public int BlueFlagBonus { get; set; }
    public int BigFlagCount { get; set; }
    public int TotalBlueFlagCount => BlueFlagGot + BlueFlagBonus + FlagsPerBigFlag * BigFlagCount;

    public int TowerRemainTime { get; set; }

    /// <summary>The floor had been cleared before this win.</summary>
    public bool IsAbleToChallengeTowerExBoss { get; set; }

    /// <summary>The reward of a floor whose term ends before the player is back from the climb.</summary>
    public (RewardType Type, int Value)? LateFloor { get; set; }

    // What the result has given besides, for the popups after it to tell of.
    public List<ConsecutiveWinsStep> StreakRewards { get; } = [];
    public NameRewardEntity? NameReward { get; set; }
    public Func<BasePopup?>? TellOfLateFloor { get; set; }
    public BossSkinGift InfectionSkin { get; set; }
    public BossSkinGift TowerExSkin { get; set; }
    public bool TookVirus { get; set; }

    /// <summary>The best treasure count until now; null when it still stands.</summary>
    public int? BeatenTreasureCount { get; set; }

    /// <summary>What a lost boss stage has paid for the way fled.</summary>
    public int FlightCoins { get; set; }

    // Where the level bars start from.
    public int LastPlayerExp { get; set; }
    public int LastPetExp { get; set; }
    public int LastWolfPoint { get; set; }
}
