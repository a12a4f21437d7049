namespace Torvane0.Outgame;

/// <summary>The missions that welcome a new player.</summary>
public static class BeginnerMissionService
{
    // TODO(challenge): the first open set that is not complete
    public static ChallengeEntity? GetEnable() => null;
}
