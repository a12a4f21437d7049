/*
 * Maps the two attack-mode tabs to their mission sheets; the beginner tab starts at day 1, and
 * other tabs give None.
 */
namespace Torvane0.Common.Enum;

/// <summary>Which attack-mode sheet a mission tab opens on.</summary>
public static class TabTypeChallengeExtension
{
    public static ChallengeAttackType ToChallengeAttackType(this TabTypeChallenge type) => type switch
    {
        TabTypeChallenge.AttackDaily => ChallengeAttackType.Daily,
        TabTypeChallenge.AttackBeginner => ChallengeAttackType.BeginnerDay1,
        _ => ChallengeAttackType.None,
    };
}
