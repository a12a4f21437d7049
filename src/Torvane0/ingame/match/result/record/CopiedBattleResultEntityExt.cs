/*
 * Works out a result's coins, the equipped pet's share, the captions of the score bonuses and
 * whether the pet trains. ApplyCoin replaces Coin with a base chosen by BaseCoin plus PetBonus.
 * Where that base is Coin itself, a second call would add the pet's share again. The answers rest
 * on the state of ThisMatch as well as on the entity.
 */
namespace Torvane0.Database;

/// <summary>The coins and bonuses of a result.</summary>
public static class CopiedBattleResultEntityExt
{
    private const int CoinsPerWeekdayTreasure = 10;

    public static void ApplyCoin(this CopiedBattleResultEntity entity, int racePlace) =>
        entity.Coin = ThisMatch.IsWolf ? 0 : BaseCoin(entity, racePlace) + entity.PetBonus(SkillType.result_coin);

    /// <summary>The captions of the bonuses that raised the score.</summary>
    public static List<string> BonusList(this CopiedBattleResultEntity entity)
    {
        // InjectTeamBattle sets the rare count and the streak to 0, so neither caption shows after
        // a team battle.
        var isGrandPrix = VorgelGameMode.RaceGP.IsNow();
        (bool Applies, string Caption)[] bonuses =
        [
            (!ThisMatch.IsRace && entity is { RareEncount: > 0, IsInfectionUser: false }, "レアヴォルゲ出現"),
            (!ThisMatch.IsRace && entity is { ContinuousWinCount: > 1, IsInfectionUser: false }, $"連続1位 {entity.ContinuousWinCount}回目ボーナス"),
            (isGrandPrix && entity.IsWin && RaceService.IsNewRecord(), "ベストタイム"),
            (isGrandPrix && RaceGPService.BetTickets > 1, "チケットボーナス"),
        ];
        return [.. bonuses.Where(bonus => bonus.Applies).Select(bonus => bonus.Caption)];
    }

    /// <summary>
    /// The cast drops the fraction, so a skill value of 12.9 adds 12.
    /// </summary>
    public static int PetBonus(this CopiedBattleResultEntity entity, SkillType skill) =>
        ThisMatch.IsBoss || ThisMatch.IsTower || entity.IsInfectionUser ? 0 : (int)PetService.GetCurPetSkillValue(skill);

    /// <summary>Whether the result is a win that the equipped pet learns from.</summary>
    public static bool TrainsPet(this CopiedBattleResultEntity entity) =>
        entity is { IsWin: true, IsInfectionUser: false }
        && !(ThisMatch.IsTower || ThisMatch.IsBoss || ThisMatch.IsFive || ThisMatch.IsWolf || ThisMatch.IsRace);

    /// <summary>
    /// The first matching case wins. Seven treasures on a weekday pay 70 coins; a lost tower pays
    /// the floor's FailBonus, while a won one falls through to the row's Coin.
    /// </summary>
    private static int BaseCoin(CopiedBattleResultEntity entity, int racePlace) => entity switch
    {
        { IsInfectionUser: false } when ThisMatch.IsWeekday => entity.TreasureCount * CoinsPerWeekdayTreasure,
        _ when ThisMatch.IsRace => (int)MasterDatas.GetParam($"race_money_{racePlace}", 10),
        _ when ThisMatch.IsFive => entity.IsWin ? (int)MasterDatas.GetParam("dravik_five_saite_hosyo_gem", 0) : 0,
        { IsWin: false } when ThisMatch.IsTower => TowerService.GetNowTowerCurrentFloor().FailBonus,
        _ => entity.Coin,
    };
}
