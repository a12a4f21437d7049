/*
 * Records that a compensation was applied by the row's existence alone, so the row has no content
 * beyond its key.
 */
namespace Torvane0.Database;

/// <summary>A row exists for each mission compensation already applied.</summary>
[Table("player_challenge_compensation_entity")]
public sealed class PlayerChallengeCompensationEntity : CommonPlayerEntity
{
    [Column("challenge_compensation_id"), Key] public int ChallengeCompensationId;

    /// <summary>
    /// Needed because the constructor with an id suppresses the implicit parameterless one.
    /// </summary>
    public PlayerChallengeCompensationEntity() { }

    public PlayerChallengeCompensationEntity(int challengeCompensationId) => ChallengeCompensationId = challengeCompensationId;
}
