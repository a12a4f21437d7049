/*
 * Reads a sheet's raw attack type as an enum and derives from it, and from ChallengeService, which
 * tab the sheet belongs to and whether it has rewards waiting.
 */
namespace Torvane0.Outgame.Challenge;

/// <summary>Where a sheet of missions stands on the mission screen.</summary>
public static class CategoryChallengeExtension
{
    public static ChallengeAttackType AttackType(this ChallengeEntity challenge) => (ChallengeAttackType)challenge.attack_type;

    public static bool IsBeginnerDay(this ChallengeAttackType type) =>
        type is >= ChallengeAttackType.BeginnerDay1 and <= ChallengeAttackType.BeginnerDay7;

    public static bool HasCanReceives(
        this ChallengeEntity challenge, Dictionary<string, PlayerChallengeDetailEntity> playerDataDictionary) =>
        ChallengeService.GetCanReceives(challenge, playerDataDictionary).Count > 0;

    /// <summary>
    /// The order matters: a sheet that ChallengeService calls daily or total gets that tab before
    /// its attack type is looked at. Whatever matches no case ends up under Special.
    /// </summary>
    public static TabTypeChallenge ToTabTypeChallenge(this ChallengeEntity challenge) => challenge.AttackType() switch
    {
        _ when ChallengeService.IsDaily(challenge) => TabTypeChallenge.Daily,
        _ when ChallengeService.IsTotal(challenge) => TabTypeChallenge.Total,
        ChallengeAttackType.Daily => TabTypeChallenge.AttackDaily,
        var type => type.IsBeginnerDay() ? TabTypeChallenge.AttackBeginner : TabTypeChallenge.Special,
    };
}
