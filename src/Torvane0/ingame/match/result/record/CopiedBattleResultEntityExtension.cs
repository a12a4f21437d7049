/*
 * Turns a result into the number its ranking receives, and the time left in a tower into coins.
 * CalcScore caps what RawScore yields, RawScore picks a formula by mode, and SurvivalScore serves
 * the matches without teams that no earlier case takes. The counts, streak and score must be
 * filled in beforehand, as InjectBattleResults does.
 */
namespace Torvane0.Database;

/// <summary>The scores of a result.</summary>
public static class CopiedBattleResultEntityExtension
{
    private const int GrandPrixScoreLimit = 100_000_000;
    private const int PointsPerFind = 10;
    private const int MaxScoredTreasures = 50;
    private const int SecondsPerTowerCoin = 10;

    /// <summary>
    /// Whole division drops the rest, so 95 seconds give 9 coins, before the cap applies.
    /// </summary>
    public static int CoinByTowerRemainTime(this CopiedBattleResultEntity resultData) =>
        Math.Min(resultData.TowerRemainTime / SecondsPerTowerCoin, (int)MasterDatas.GetParam("tower_coin_bonus_by_remain_time", 300));

    /// <summary>What the result is worth in its ranking.</summary>
    public static double CalcScore(this CopiedBattleResultEntity entity) => Math.Min(
        RawScore(entity), VorgelGameMode.RaceGP.IsNow() ? GrandPrixScoreLimit : (int)MasterDatas.GetParam("send_score_limit", 3500));

    /// <summary>The race points of the place, for each ticket staked.</summary>
    public static float GrandPrixPoints(this CopiedBattleResultEntity entity) =>
        RaceGPService.BetTickets > 0 ? MasterDatas.GetParam($"gp_race_score_{entity.id}", 10) : 0;

    /// <summary>
    /// Named modes are tried before the broader tests, so their order matters. A weekday sends the
    /// better of the old best and this count: a best of 12 and 9 treasures now still send 12.
    /// </summary>
    private static double RawScore(CopiedBattleResultEntity entity) => ThisMatch.Mode switch
    {
        VorgelGameMode.Gati => (int)(entity.Score + ThisMatch.KillCount * MasterDatas.GetParam("gati_blue_kill_score", 10)),
        VorgelGameMode.DravikFive => entity.IsWin ? (int)MasterDatas.GetParam("dravik_five_saite_hosyo_score", 0) : 0,
        VorgelGameMode.Race => (int)MasterDatas.GetParam($"race_score_{entity.id}", 10),
        VorgelGameMode.RaceGP => entity.IsWin ? RaceService.ConvertRapTimeToScore(RaceService.RaceTimeMilliseconds()) : 0,
        VorgelGameMode.RaceGPYosen => entity.IsWin ? RaceGPService.TicketWinReward : RaceGPService.TicketLoseReward,
        _ when ThisMatch.IsTower => entity.TowerRemainTime,
        _ when ThisMatch.IsWeekday => Math.Max(PlayerDatas.PlayerEntity.BestWeekdayTreasureCount, entity.TreasureCount),
        _ when entity.IsInfectionUser => entity.IsTeamBattle ? 0 : entity.Score,
        _ => entity.IsTeamBattle ? entity.Score : SurvivalScore(entity),
    };

    private static int SurvivalScore(CopiedBattleResultEntity entity)
    {
        // Only the treasures are capped: 3 blues and 60 treasures make 53 finds.
        var finds = entity.BlueEncount + Math.Min(entity.TreasureCount, MaxScoredTreasures);
        var rareBonus = entity.RareEncount * (int)MasterDatas.GetParam("rare_encount_bonus", 30);
        var streakRate = entity.ContinuousWinCount > 1 ? MasterDatas.GetParam("continuous_win_bonus2", 1.2f) : 1;
        // With the default parameters, a score of 100, 53 finds, one rare and a streak of 2 give
        // 1.2 * (100 + 530 + 30) = 792. The fraction is cut only after the streak rate is applied.
        return (int)(streakRate * (entity.Score + PointsPerFind * finds + rareBonus));
    }
}
