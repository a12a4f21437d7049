namespace Torvane0.Database.Service;

/// <summary>The missions and their progress.</summary>
public static partial class ChallengeService
{
    /// <summary>At least two parameters: the single columns when either is set, otherwise the list.</summary>
    public static int[] CalcTaskParams(int taskParam, int taskParamOpt, string? taskParamsString)
    {
        if (taskParam > 0 || taskParamOpt > 0)
            return [taskParam, taskParamOpt];

        var listed = taskParamsString.IntArray();
        return listed is [var only] ? [only, 0] : listed;
    }

    // TODO(services): the progress of the tasks that are computed rather than counted
    public static int CalcProgress(TaskChallenge taskId, int challengeId, int[] taskParams) => 0;

    /// <summary>The player's rows by key, kept up by <see cref="PlayerDatas"/>.</summary>
    public static Dictionary<string, PlayerChallengeDetailEntity> PlayerDic { get; set; } = [];
}
