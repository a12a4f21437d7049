namespace Torvane0.Database;

/// <summary>A correction of one player's progress on one mission.</summary>
[Table("challenge_compensation")]
public sealed class ChallengeCompensationEntity : CommonUnlockEntity
{
    /// <summary>The player's old player id.</summary>
    [Column("player_id")] public string PlayerId { get; init; } = "";

    [Column("challenge_detail_id")] public int ChallengeDetailId { get; init; }

    /// <summary>The progress value the player's mission is set to.</summary>
    [Column("progress")] public int Progress { get; init; }
}
