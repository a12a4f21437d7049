namespace Torvane0.Database;

partial class PlayerDatas
{
    private const int DefaultSkinId = 1;

    /// <summary>
    /// Credits progress to the open missions, pass levels and campaign missions of a task, and answers how many rows were credited.
    /// Only the passes are saved.
    /// </summary>
    public static int AddChallengeProgress(TaskChallenge task, int progress, bool isSet = false) =>
        AddChallengeProgress(task, 0, progress, isSet);

    /// <inheritdoc cref="AddChallengeProgress(TaskChallenge, int, bool)"/>
    public static int AddChallengeProgress(TaskChallenge task, int targetParam, int progress, bool isSet = false) =>
        progress == 0 ? 0 : AddChallengeProgress(task, ChallengeService.GetActiveChallengeDetails(task), targetParam, progress, isSet);

    /// <inheritdoc cref="AddChallengeProgress(TaskChallenge, int, bool)"/>
    public static int AddChallengeProgress(
        TaskChallenge task, IEnumerable<ChallengeDetailEntity> targets, int targetParam, int progress, bool isSet = false)
    {
        if (progress == 0)
            return 0;

        // The first deed of a day may come before the home screen has begun the day.
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        return CreditMissions(targets.Where(mission => IsTarget(mission, targetParam)), progress, isSet)
            + CreditPass<PlayerBattlePassDataDetailEntity>(BattlePassType.Normal, task, progress)
            + CreditPass<PlayerAttackPassDetailEntity>(BattlePassType.Attack, task, progress)
            + CreditCampaignMissions(task)
            + CreditAttackMission(task, targetParam, progress, isSet);
    }

    /// <summary>A mission without parameters takes any target.</summary>
    private static bool IsTarget(ChallengeDetailEntity mission, int targetParam)
    {
        var parameters = mission.TaskParams();
        return mission.Task == TaskChallenge.MapWin
            ? IsMapWin(parameters, targetParam)
            : parameters.All(parameter => parameter < 1) || parameters.Contains(targetParam);
    }

    /// <summary>The parameters are maps and then a skin. 0 stands for any skin, and for any map when it is the only one.</summary>
    private static bool IsMapWin(int[] parameters, int mapId)
    {
        var (maps, skinId) = (parameters[..^1], parameters[^1]);
        return (maps is [< 1] || maps.Contains(mapId))
            && (skinId < 1 || skinId == SkinService.GetOriginalSkinId(PlayerEntity.SkinId, DefaultSkinId));
    }

    private static int CreditMissions(IEnumerable<ChallengeDetailEntity> missions, int progress, bool isSet)
    {
        var count = 0;
        foreach (var mission in missions)
        {
            var row = ChallengeService.GetPlayerData(mission.id);
            row.Progress = isSet ? progress : row.Progress + progress;
            AddIfEnable(row);
            count++;
        }

        return count;
    }

    private static int CreditPass<TRow>(BattlePassType type, TaskChallenge task, int progress) where TRow : PlayerPassDataDetailEntity
    {
        if (!BattlePassService.AddBattlePassChallengeProgress(type, task, progress))
            return 0;

        SaveAsync<TRow>().Forget();
        return 1;
    }

    /// <summary>Campaign missions count occasions, not amounts.</summary>
    private static int CreditCampaignMissions(TaskChallenge task)
    {
        var missions = IpService.GetIp2DetailList(IpService.GetCurrentIp2().id, task);
        foreach (var mission in missions)
            GetOrAdd<PlayerIp2DetailEntity>(mission.id).Progress++;
        return missions.Count;
    }

    private static int CreditAttackMission(TaskChallenge task, int target, int progress, bool isSet)
    {
        var row = GetNextAttackMission();
        if (MasterDatas.List<AttackMissionEntity>().FindById(row.AttackMissionId) is not { } mission || mission.MissionType() != task
            || (task == TaskChallenge.WinAttackDungeon && FirstParam(mission) != target))
            return 0;

        AddIfEnable(row);
        row.Progress = isSet ? progress : row.Progress + progress;
        return 1;
    }
}
