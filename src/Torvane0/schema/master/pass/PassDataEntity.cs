namespace Torvane0.Database;

/// <summary>The term of a pass season.</summary>
public class PassDataEntity : CommonUnlockEntity
{
    /// <summary>The number that selects the term's pass steps.</summary>
    [Column("challenge_id")] public int ChallengeId { get; init; }
}
