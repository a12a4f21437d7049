namespace Torvane0.Database;

/// <summary>What a mission's columns mean for its cell and its task.</summary>
public static class ChallengeDetailEntityExtension
{
    private const int MaxNarrowGoal = 999;

    /// <summary>The screen that the go button opens, or <see cref="OutgameScreenType.End"/> for none.</summary>
    public static OutgameScreenType TransitionTo(this ChallengeDetailEntity mission) =>
        mission._TransitionType < 1 ? OutgameScreenType.End : (OutgameScreenType)(mission._TransitionType - 1);

    /// <summary>Whether the cell needs the wide progress text.</summary>
    public static bool IsLayout2(this ChallengeDetailEntity mission) =>
        mission.Task is TaskChallenge.PayCoin or TaskChallenge.WalkCount || mission.Goal > MaxNarrowGoal;

    public static int[] TaskParams(this ChallengeDetailEntity mission) =>
        ChallengeService.CalcTaskParams(mission._TaskParam, mission._TaskParamOpt, mission._TaskParamsString);
}
