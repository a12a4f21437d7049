namespace Torvane0.Database;

/// <summary>One row per ranking event the player has taken part in.</summary>
[Table("player_event_entity")]
public sealed class PlayerEventEntity : CommonPlayerEntity
{
    [Column("event_id"), Key] public int EventId;
    [Column("wembric_token", Reserved = true)] public string _WembricToken = "0";

    /// <summary>The player's rank in the event's ranking; -1 while unranked.</summary>
    [Column("rank")] public int Rank = -1;

    [Column("score", Whole = true)] public double Score;

    /// <summary>Matches counted for the event.</summary>
    [Column("battle_count")] public int BattleCount;

    [Column("state", Default = "Default", ByName = true, Reserved = true)] public PlayerEventState State;

    /// <summary>The event's ranking reward was taken.</summary>
    [Column("is_rewarded")] public bool HasRewarded;

    /// <summary>The player was told the event's result.</summary>
    [Column("is_notified")] public bool HasNoticed;

    /// <summary>Number of ranked players when the rank was fetched; with <c>rank</c> it picks the player's ranking title.</summary>
    [Column("pn")] public int Pn;

    /// <summary>The player's ranking token on the score server for this event; "0" when there is none.</summary>
    [Column("wembric_token_uuid_v4")] public string WembricTokenUUIDv4 = "0";

    /// <summary>The player's team in a team event; 0 while the player has joined none.</summary>
    [Column("team_id")] public int TeamId;

    /// <summary>Progress counted towards the event's progress rewards.</summary>
    [Column("blue_flag_progress")] public int FlagProgress;

    /// <summary>Blue flags held in the event; the blue-flag gacha spends them.</summary>
    [Column("blue_flag_count")] public int BlueFlagCount;

    /// <summary>Rank of the player's team.</summary>
    [Column("team_rank")] public int TeamRank;

    [Column("last_time_show_pop_match_progress", Reserved = true)] public int _LastTimeShowPopMatchProgress;
    [Column("blocked_normal_aura")] public bool IsBlockedNormalAura;
    [Column("is_restored", Reserved = true)] public int _Restored;
    [Column("is_restored_2", Reserved = true)] public int _Restored2;
    [Column("last_send_score_at", Reserved = true)] public int _LastSendScoreAt;

    /// <summary>Running average, in whole seconds, of how long a successful score post took; the match flow keeps it.</summary>
    [Column("network_avg_time")] public int NetworkAvgSeconds;

    public PlayerEventEntity() { }

    public PlayerEventEntity(int eventId) => EventId = eventId;

    public double GetScore() => Score;

    public void SetScore(double value) => Score = value;

    public void AddScore(double value) => Score += value;

    /// <summary>The count never decreases.</summary>
    public void SetBattleCountIfEnable(int value) => BattleCount = Math.Max(BattleCount, value);
}
