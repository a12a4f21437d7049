namespace Torvane0.Database;

/// <summary>The player's winning streak on one reward track.</summary>
[Table("player_consecutive_wins_reward")]
public sealed class PlayerConsecutiveWinsRewardEntity : CommonPlayerEntity
{
    /// <summary>Consecutive-win reward master row.</summary>
    [Column("consecutive_wins_reward_id"), Key] public int ConsecutiveWinsRewardId;

    /// <summary>Current run of wins.</summary>
    [Column("win_count")] public int WinCount;

    /// <summary>Win count at which a reward was last taken.</summary>
    [Column("last_received_win_count")] public int LastReceivedWinCount;
}
