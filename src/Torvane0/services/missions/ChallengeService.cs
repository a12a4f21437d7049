namespace Torvane0.Database.Service;

/// <summary>The missions and their progress.</summary>
public static partial class ChallengeService
{
    /// <summary>The player's rows by key, kept up by <see cref="PlayerDatas"/>.</summary>
    public static Dictionary<string, PlayerChallengeDetailEntity> PlayerDic { get; set; } = [];

    /// <summary>The sheet that the mission screen opens on.</summary>
    public static int StartChallengeId { get; set; }

    /// <summary>The attack-mode sheet that the mission screen opens on.</summary>
    public static ChallengeAttackType CurrentAttackType { get; set; }

    /// <summary>The player's row of a mission, or a new one that is not appended.</summary>
    public static PlayerChallengeDetailEntity GetPlayerData(int missionId) =>
        PlayerDic.GetValueOrDefault(missionId.ToString()) ?? PlayerDatas.List<PlayerChallengeDetailEntity>().Get(missionId);

    /// <summary>At least two parameters: the single columns when either is set, otherwise the list.</summary>
    public static int[] CalcTaskParams(int taskParam, int taskParamOpt, string? taskParamsString)
    {
        if (taskParam > 0 || taskParamOpt > 0)
            return [taskParam, taskParamOpt];

        var listed = taskParamsString.IntArray();
        return listed is [var only] ? [only, 0] : listed;
    }

    /// <summary>The progress that is shown and judged: the computed one if there is any, else the counted one.</summary>
    public static int CalcProgress(ChallengeDetailEntity detail) =>
        CalcProgress(detail.Task, detail.ChallengeId, detail.TaskParams()) is > 0 and var computed
            ? computed
            : GetPlayerData(detail.id).Progress;

    /// <summary>The progress of the tasks that are computed rather than counted; 0 for the others.</summary>
    public static int CalcProgress(TaskChallenge taskId, int challengeId, int[] taskParams) => taskId switch
    {
        TaskChallenge.ReachLv => MasterDatas.GetLevelUpEntity(PlayerDatas.PlayerEntity.Exp).id,
        TaskChallenge.CompAllIp2Detail => MasterDatas.List<Ip2DetailEntity>()
            .Count(mission => mission.Ip2Id == challengeId && IpService.GetPlayerData(mission.id).Progress >= mission.Goal),
        TaskChallenge.CompleteTower => taskParams.Count(towerId => towerId > 0 && TowerService.GetTower(towerId).IsCleard()),
        _ when taskId.IsTypeOfCompletedCount() => GetCompleteCount(challengeId),
        _ => 0,
    };

    /// <summary>How many rewards of a sheet were taken.</summary>
    public static int GetCompleteCount(int challengeId) => MissionsOf(challengeId).Count(IsReceived);

    public static bool CanReceive(ChallengeDetailEntity c, PlayerChallengeDetailEntity? playerData) =>
        playerData is { IsReceived: false } && CalcProgress(c) >= c.Goal;

    /// <summary>Replaces the progress of every open mission of a task.</summary>
    public static void SetProgress(TaskChallenge task, int progress, bool withSave = false)
    {
        foreach (var mission in GetActiveChallengeDetails(task))
            Touch(mission).Progress = progress;
        if (withSave)
            PlayerDatas.SaveAsync<PlayerChallengeDetailEntity>().Forget();
    }

    /// <summary>
    /// Writes a mission's receipt. The caller saves it with the reward. A list that was open at midnight still pays a mission of the day
    /// before, whose new day stays open.
    /// </summary>
    public static void MarkReceived(ChallengeDetailEntity mission) =>
        PlayerDatas.GetOrAdd<PlayerChallengeDetailEntity>(mission.id).IsReceived |= CalcProgress(mission) >= mission.Goal;

    private static bool IsReceived(ChallengeDetailEntity mission) => GetPlayerData(mission.id).IsReceived;

    private static PlayerChallengeDetailEntity Touch(ChallengeDetailEntity mission)
    {
        var row = GetPlayerData(mission.id);
        PlayerDatas.AddIfEnable(row);
        return row;
    }
}
