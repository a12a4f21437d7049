namespace Torvane0.Common.Enum;

partial class VorgelGameModeExtension
{
    /// <summary>The event medals that a result earns on top of those picked up.</summary>
    public static int CalcResultGatherBonus(this VorgelGameMode mode, CopiedBattleResultEntity result) => (int)(mode switch
    {
        _ when ThisMatch.IsOfflineOnly => result.IsWin
            ? MasterDatas.GetParam("gather_result_bonus_win_offline_only", 3)
            : MasterDatas.GetParam("gather_result_bonus_lose_offline_only", 0),
        VorgelGameMode.Vs100 => result.id switch
        {
            <= 1 => MasterDatas.GetParam("gather_result_bonus_1", 5),
            <= 10 => MasterDatas.GetParam("gather_result_bonus_2-9", 3),
            _ => MasterDatas.GetParam("gather_result_bonus_10-", 1),
        },
        VorgelGameMode.DravikFive or VorgelGameMode.Gati or VorgelGameMode.Wolf => result.IsWin
            ? MasterDatas.GetParam("gather_result_bonus_win", 3)
            : MasterDatas.GetParam("gather_result_bonus_lose", 1),
        _ => 0,
    });
}
