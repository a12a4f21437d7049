/*
 * Fills the result record from the match as it stands. InjectBattleResults takes the counts, the
 * starting points of the level bars, the team battle, the place and experience, and last the
 * character's own figures and the coins. Later steps rest on earlier ones: the team step clears
 * counts set by the first, and ApplyCoin reads the race place from id. IsWin and IsInfectionUser
 * are only read here, so the caller has to set them first.
 */
namespace Torvane0.Service;

partial class IngameCharaService
{
    private const int LastRacePlace = 5;

    /// <summary>Fills a record from the field. Call it once, before the result changes the player's data.</summary>
    public static CopiedBattleResultEntity InjectBattleResults(CopiedBattleResultEntity entity)
    {
        var chara = ThisMatch.Me;
        var info = GetIngamePlayerInfo(chara);
        if (!entity.IsInfectionUser)
            InjectCounts(entity, info);
        // GetNewExp reads the present value, so these three must be taken before any reward is
        // paid; afterwards the bars would start where they end.
        entity.LastPlayerExp = ResultSliderMode.Player.GetNewExp();
        entity.LastPetExp = ResultSliderMode.Pet.GetNewExp();
        entity.LastWolfPoint = ResultSliderMode.Wolf.GetNewExp();
        if (!ThisMatch.IsOfflineOnly && EventGameService.PlayerEventEntityInOneGame.TeamId > 0)
            InjectTeamBattle(entity, info);
        InjectPlaceAndExp(entity, chara);
        entity.IsDotMode = IngameService.IsDotMode;
        // Without a character the coins stay as copied from the row, with no mode rule or pet
        // bonus applied.
        if (chara is null)
            return entity;

        entity.TotalCoin = chara.TotalCoin;
        entity.TotalBall = chara.TotalBall;
        entity.CurrentSkinId = chara.SkinId;
        entity.WornSkin = chara.Skin;
        // In a race, id holds the place by now, set in InjectPlaceAndExp.
        entity.ApplyCoin(entity.id);
        return entity;
    }

    private static void InjectCounts(CopiedBattleResultEntity entity, IngamePlayerInfo info)
    {
        entity.BlueEncount = ThisMatch.Field?.Blues.Count ?? 0;
        // BlueEncount takes in the whole list, but this counts just the living ones with a rarity
        // of 2 or more.
        entity.RareEncount = ThisMatch.Field?.Blues.Count(blue => blue.IsAlive && blue.BlueEntity is { Rarity: > 1 }) ?? 0;
        entity.TreasureCount = ThisMatch.Tally(TaskChallenge.Treasure);
        entity.BigFlagCount = Math.Min(info.BigFlagCount, (int)MasterDatas.GetParam("get_max_big_flag", 8));
        entity.ContinuousWinCount = IngameResultService.GetConsecutiveWinCount(IngameResultService.CurrentPermanentConsecutiveWinRewardId);
    }

    private static void InjectTeamBattle(CopiedBattleResultEntity entity, IngamePlayerInfo info)
    {
        entity.IsTeamBattle = true;
        entity.Score = entity.ContinuousWinCount = entity.RareEncount = 0;
        // An infecting monster and a match of five keep the zero score set above and report no
        // flags.
        if (entity.IsInfectionUser || ThisMatch.IsFive)
            return;

        entity.BlueFlagGot = info.BlueFlagCount;
        entity.BlueFlagBonus = entity.TeamScoreBonus;
        // 12 flags picked up, a bonus of 10 and 2 big flags make 12 + 10 + 60 = 82, which the rate
        // then multiplies.
        entity.Score = entity.TotalBlueFlagCount * (int)MasterDatas.GetParam("zurezov_pt_rate", 1);
        PlayerDatas.AddChallengeProgress(TaskChallenge.GetBlueFlag, entity.TotalBlueFlagCount);
        AnaLogType.get_frag_in_match.LogEvent(entity.TotalBlueFlagCount);
    }

    /// <summary>Without rivals the clock is the rival: who has not finished comes in last.</summary>
    private static void InjectPlaceAndExp(CopiedBattleResultEntity entity, PlayerChara? chara)
    {
        if (ThisMatch.IsFive)
        {
            entity.id = chara?.RescueCount ?? 0;
            entity.Exp = entity.IsWin ? (int)MasterDatas.GetParam("dravik_five_saite_hosyo_exp", 0) : 0;
        }
        else if (ThisMatch.IsRace)
        {
            // A missing field compares as false, so only the list of finished players can then
            // prove a rival.
            var hasRival = RaceGameService.GoaledPlayerIds.Count > 0 || ThisMatch.Field?.GatiPlayers.Count > 1;
            entity.id = entity.IsWin || hasRival ? chara?.RacePlace ?? 0 : LastRacePlace;
            entity.Exp = 0;
        }
        else if (ThisMatch.IsWolf)
        {
            entity.Exp = entity.Score = 0;
        }
        else
        {
            entity.Exp += entity.PetBonus(SkillType.result_exp);
        }
    }
}
