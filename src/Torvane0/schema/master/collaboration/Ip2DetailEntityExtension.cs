/*
 * Turns a mission's three raw task columns into one parameter array through ChallengeService, then
 * passes that array with the task kind and campaign id to compute progress.
 */
namespace Torvane0.Database;

/// <summary>The task of a collaboration mission.</summary>
public static class Ip2DetailEntityExtension
{
    public static int[] TaskParams(this Ip2DetailEntity mission) =>
        ChallengeService.CalcTaskParams(mission._TaskParam, mission._TaskParamOpt, mission._TaskParamsString);

    public static int CalcProgress(this Ip2DetailEntity mission) =>
        ChallengeService.CalcProgress(mission.TaskId, mission.Ip2Id, mission.TaskParams());
}
