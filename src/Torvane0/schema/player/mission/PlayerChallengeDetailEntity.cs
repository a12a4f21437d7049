namespace Torvane0.Database;

/// <summary>One row per mission the player has progress on.</summary>
[Table("player_challenge_entity")]
public sealed class PlayerChallengeDetailEntity : CommonPlayerEntity
{
    /// <summary>Mission (challenge detail master row).</summary>
    [Column("challenge_detail_id"), Key] public int ChallengeDetailId;

    [Column("progress")] public int Progress;

    /// <summary>The reward was taken.</summary>
    [Column("is_received")] public bool IsReceived;

    public PlayerChallengeDetailEntity() { }

    public PlayerChallengeDetailEntity(int challengeDetailId) => ChallengeDetailId = challengeDetailId;
}
