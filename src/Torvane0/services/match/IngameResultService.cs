namespace Torvane0.Database.Service;

/// <summary>What a finished match gives and records.</summary>
public static partial class IngameResultService
{
    /// <summary>How the last match ended, for the home screen to report.</summary>
    public static IngameResult IngameResultInfo { get; set; } = new();

    public static void Init() => InitPlayerConsecutiveWinsReward();

    public static CopiedBattleResultEntity GetCopiedResult(int rank) => Copy(MasterDatas.List<BattleResultEntity>().FindById(rank));

    /// <summary>The infecting monster is placed by its catches.</summary>
    public static CopiedBattleResultEntity GetCopiedResultInfection(int myKillCount)
    {
        var rows = MasterDatas.List<BattleResultEntity>().OrderBy(row => row.NecessaryKillCount).ToList();
        var reached = rows.Find(row => row.NecessaryKillCount >= myKillCount);
        var result = Copy(reached ?? rows.LastOrDefault());
        var rate = MasterDatas.GetParam("rate_exp_infection", 1);
        result.Exp = (int)(result.Exp * rate);
        result.Score = (int)(result.Score * rate);
        result.Coin = (int)(result.Coin * rate);
        result.IsHighestResult = reached == null;
        result.IsInfectionUser = true;
        return result;
    }

    private static CopiedBattleResultEntity Copy(BattleResultEntity? row) => row == null ? new() : new(row, VorgelGameMode.Gati.IsNow());
}
