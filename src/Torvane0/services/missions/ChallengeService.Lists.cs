namespace Torvane0.Database.Service;

// Which missions a sheet holds, shows and can pay out.
partial class ChallengeService
{
    public static List<ChallengeDetailEntity> GetDetails(ChallengeEntity sheet) => MissionsOf(sheet.id);

    public static List<ChallengeDetailEntity> GetDetailsByChallengeList(IEnumerable<ChallengeEntity> sheets) =>
        [.. sheets.SelectMany(GetDetails)];

    /// <summary>The missions on show: those that can be received, then those in progress, then those already received.</summary>
    public static ChallengeDetailEntity[] GetDetailsByChallengeList(ChallengeEntity? sheet)
    {
        if (sheet is null)
            return [];

        // Flags are won in a team battle only, but what they have earned stays.
        var hasFlags = EventGameService.GetNowEventInfo().IsTeamBattle;
        return GetDetails(sheet)
            .Where(mission => !IsDependentAndInvisible(mission))
            .Where(mission => hasFlags || mission.Task is not (TaskChallenge.GetBlueFlag or TaskChallenge.BlueFlagGacha)
                || CanReceive(mission, GetPlayerData(mission.id)))
            .OrderBy(mission => CanReceive(mission, GetPlayerData(mission.id)) ? 0 : IsReceived(mission) ? 2 : 1)
            .ToArray();
    }

    public static List<ChallengeDetailEntity> GetCanReceives(
        ChallengeEntity sheet, IReadOnlyDictionary<string, PlayerChallengeDetailEntity> playerDataDictionary) =>
        GetDetails(sheet).FindAll(mission =>
            CanReceive(mission, playerDataDictionary.GetValueOrDefault(mission.id.ToString()) ?? new()) && !IsDependentAndInvisible(mission));

    /// <summary>What "receive all" takes: a reward that needs a video is left for its own button.</summary>
    public static List<ChallengeDetailEntity> GetAllCanReceives(IEnumerable<ChallengeDetailEntity> missions) => missions
        .Where(mission => !IsDependentAndInvisible(mission) && mission.video_type == 0 && CanReceive(mission, GetPlayerData(mission.id)))
        .ToList();

    /// <summary>The missions of a task among the given ones, by default among those of every open sheet.</summary>
    public static ChallengeDetailEntity[] GetActiveChallengeDetails(
        TaskChallenge targetTask, IEnumerable<ChallengeDetailEntity>? missions = null) =>
        [.. (missions ?? GetDetailsByChallengeList(OpenSheets())).Where(mission => mission.Task == targetTask)];

    /// <summary>The mission before this one on its sheet, or a blank one.</summary>
    public static ChallengeDetailEntity GetDependent(ChallengeDetailEntity mission) =>
        MasterDatas.List<ChallengeDetailEntity>().FindById(mission.id - 1) is { } before && before.ChallengeId == mission.ChallengeId
            ? before
            : new();

    public static bool IsDependentAndInvisible(ChallengeDetailEntity mission) =>
        !DebugService.Challenge.CanShowHidden && mission.IsDependent && !IsReceived(GetDependent(mission));

    private static List<ChallengeDetailEntity> MissionsOf(int sheetId) =>
        MasterDatas.List<ChallengeDetailEntity>().FindAll(mission => mission.ChallengeId == sheetId);
}
