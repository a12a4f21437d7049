namespace Torvane0.Outgame;

/// <summary>The missions that welcome a new player.</summary>
public static class BeginnerMissionService
{
    public static ChallengeEntity? Current =>
        MasterDatas.List<ChallengeEntity>().Find(sheet => ChallengeService.IsBeginner(sheet) && MasterDatas.IsUnlock(sheet));

    /// <summary>The current set, until all of it has been received.</summary>
    public static ChallengeEntity? GetEnable() =>
        Current is { } sheet && ChallengeService.GetCompleteCount(sheet.id) != ChallengeService.GetDetails(sheet).Count ? sheet : null;
}
