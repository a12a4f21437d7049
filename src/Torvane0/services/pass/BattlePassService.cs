namespace Torvane0.Database.Service;

/// <summary>The start and end date texts of the current battle pass.</summary>
public sealed record BattlePassContext(string TermBegin, string TermEnd);

/// <summary>The rules of the season's battle pass. <see cref="BattlePassTypeExtension"/> offers them for any pass.</summary>
public static partial class BattlePassService
{
    /// <summary>The level last found current.</summary>
    public static BattlePassChallengeDetailEntity? CurrentChallenge { get; private set; }

    /// <summary>The pass that the pass screen shows.</summary>
    public static BattlePassType CurrentType { get; set; }

    /// <summary>The running term, or a blank one.</summary>
    public static PassDataEntity GetCurrentBattlePassData() => MasterDatas.FirstUnlocked<BattlePassTermEntity>() ?? new();

    public static BattlePassContext GetCurrentBattlePassContext()
    {
        var term = GetCurrentBattlePassData();
        return new(term.StartDate, term.EndDate);
    }

    public static List<BattlePassChallengeDetailEntity> GetCurrentDetailList()
    {
        var challengeId = GetCurrentBattlePassData().ChallengeId;
        return MasterDatas.List<BattlePassChallengeDetailEntity>().FindAll(level => level.ChallengeId == challengeId);
    }

    /// <summary>The first level not reached; the last once all are.</summary>
    public static BattlePassChallengeDetailEntity GetCurrentPassDataDetail()
    {
        var levels = GetCurrentDetailList();
        return CurrentChallenge = levels.Find(level => !IsReached(level)) ?? levels.LastOrDefault() ?? new();
    }

    public static int GetCurrentPassIndex(PassDataDetailEntity? e) =>
        e is null ? 0 : GetCurrentDetailList().FindIndex(level => level.id == e.id);

    public static bool IsPassDataCompleted() => GetCurrentDetailList().TrueForAll(IsReached);

    public static BattlePassChallengeState GetPlayerPassDetailState(PassDataDetailEntity e) =>
        IsReached(e) ? BattlePassChallengeState.Clear
        : e.id == (CurrentChallenge ?? GetCurrentPassDataDetail()).id ? BattlePassChallengeState.Open
        : BattlePassChallengeState.Close;

    /// <summary>Adds to the current level of any pass if that is its task. A surplus does not spill over; the caller saves.</summary>
    public static bool AddBattlePassChallengeProgress(BattlePassType type, TaskChallenge task, int progress)
    {
        if (progress == 0)
            return false;

        var level = type.GetCurrentPassDataDetail();
        if (level.Task != task || type.GetPlayerDetailData(level.id) is not { } row || row.Progress >= level.Goal)
            return false;

        row.Progress += progress;
        type.AddIfEnable(row);
        if (type == BattlePassType.Normal && row.Progress >= level.Goal)
            AnalyticsService.SendBattlePassClearLvLogEvent(GetCurrentPassIndex(level) + 1);
        return true;
    }

    /// <summary>Starts every level that the master data still holds afresh, and saves.</summary>
    public static void ResetPlayerBattlePassChallengeReceiveStateIfNeeded()
    {
        var levels = MasterDatas.List<BattlePassChallengeDetailEntity>();
        foreach (var row in PlayerDatas.List<PlayerBattlePassDataDetailEntity>().Where(row => levels.FindById(row.DataTableId) != null))
            (row.Progress, row.IsFreeReceived, row.IsPayReceived) = (0, false, false);
        PlayerDatas.SaveAsync<PlayerBattlePassDataDetailEntity>().Forget();
    }

    private static bool IsReached(PassDataDetailEntity level) => BattlePassType.Normal.IsReached(level);
}
