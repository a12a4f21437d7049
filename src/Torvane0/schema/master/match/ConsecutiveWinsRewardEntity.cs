namespace Torvane0.Database;

/// <summary>A set of winning-streak rewards for one mode.</summary>
[Table("consecutive_wins_reward")]
public sealed class ConsecutiveWinsRewardEntity : CommonUnlockEntity
{
    [Column("game_mode", ExactName = true)] public ConsecutiveWinGameMode GameMode { get; init; }

    /// <summary>The permanent set of the mode (as opposed to a time-limited set).</summary>
    [Column("is_permanent")] public bool IsPermanent { get; init; }
}
