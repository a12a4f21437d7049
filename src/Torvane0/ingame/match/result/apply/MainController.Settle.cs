namespace Torvane0.Ingame;

partial class MainController
{
    private static bool IsDecided => ThisMatch.Field is not null && IngameService.IsResultShown;

    /// <summary>Pays a result into the player's data. Only the pet and a new level are saved here.</summary>
    public static void ApplyBattleResult(CopiedBattleResultEntity entity)
    {
        PlayerDatas.PlayerEntity.Coin += entity.Coin;
        PayModePoints(entity);
        if (entity.TrainsPet())
            TrainPet();

        var season = EventGameService.PlayerEventEntityInOneGame;
        season.FlagProgress += entity.TotalBlueFlagCount;
        season.BlueFlagCount += entity.TotalBlueFlagCount;
        PlayerDatas.AddIfEnable(season);

        foreach (var blue in ThisMatch.Field?.Blues.Where(blue => blue.IsAlive && blue.BlueEntity is not null) ?? [])
            PlayerDatas.GetOrAdd<PlayerBlueEntity>(blue.BlueEntity!.id).IsOpen = true;
        PayGatherTokens(entity);
        GainExp(entity.Exp);
    }

    /// <summary>Enough good places make the home screen ask for a review.</summary>
    public static void IncreaseCountForReviewIfNeeded(int rank)
    {
        var player = PlayerDatas.PlayerEntity;
        if (!player.EnableReview)
            return;

        var (goodPlace, needed) = player.IsFirstReviewCompleted
            ? (MasterDatas.GetParam("ranking_for_update_review", 0), MasterDatas.GetParam("count_for_update_review", 0))
            : (MasterDatas.GetParam("ranking_for_first_review", 0), MasterDatas.GetParam("count_for_first_review", 0));
        if (rank <= (int)goodPlace)
            player.CountForReview++;
        if (player.CountForReview >= (int)needed)
            player.IsFirstReviewCompleted = CommonService.CanShowReviewPopup = true;
    }

    private Task SettleAsync(CopiedBattleResultEntity result, CancellationToken token)
    {
        if (!ThisMatch.IsBoss)
        {
            ApplyBattleResult(result);
            ApplyBattleChallenge(result);
        }

        Multiplayer.LocalPlayer.SetSourceVotedPlayerIds("");
        return PostResultAsync(result, token);
    }

    /// <summary>The skins found in boxes that the player keeps: those of the special boxes always do.</summary>
    private static List<int> CarriedSkins(Func<int, bool> isAlsoKept)
    {
        int[] alwaysKept =
            [(int)MasterDatas.GetParam("skin_id_from_tobrik_treasure", 0), (int)MasterDatas.GetParam("skin_id_from_tobrik2_treasure", 0)];
        return [.. ThisMatch.Me?.SkinIdFromTreasureList.Where(id => alwaysKept.Contains(id) || isAlsoKept(id)) ?? []];
    }

    /// <summary>A level's reward is saved in one commit with the experience that reached it; the level bar only tells of it.</summary>
    private static void GainExp(int exp)
    {
        var player = PlayerDatas.PlayerEntity;
        var levels = MasterDatas.List<LevelUpEntity>().FindAll(level => level.Exp > player.Exp && level.Exp <= player.Exp + exp);
        player.Exp += exp;
        foreach (var level in levels)
            PlayerDatas.ApplyReward((int)level.RewardType, level.RewardParam);
        if (levels.Count > 0)
            RewardService.SaveData();
    }

    private static void PayModePoints(CopiedBattleResultEntity entity)
    {
        switch (ThisMatch.Mode)
        {
            case VorgelGameMode.Wolf:
                WolfService.AddPassProgresses(ThisMatch.Me?.WP() ?? 0);
                break;
            case VorgelGameMode.Race:
                ThisMatch.RaceStanding.Score += (int)entity.CalcScore();
                break;
            case VorgelGameMode.RaceGP:
                ThisMatch.GrandPrixStanding.Score += (int)(RaceGPService.BetTickets * entity.GrandPrixPoints());
                break;
            case VorgelGameMode.RaceGPYosen:
                ThisMatch.GrandPrixStanding.Ticket += entity.IsWin ? RaceGPService.TicketWinReward : RaceGPService.TicketLoseReward;
                break;
        }
    }

    private static void TrainPet()
    {
        if (PlayerDatas.PlayerEntity.CurPetId < 1 || DebugService.IsPetDuplicateLvUp)
            return;

        PlayerDatas.GetOrAdd<PlayerPetEntity>(PlayerDatas.PlayerEntity.CurPetId).Exp += (int)MasterDatas.GetParam("pet_win_exp", 0);
        PlayerDatas.SaveAsync<PlayerPetEntity>().Forget();
    }

    private static void PayGatherTokens(CopiedBattleResultEntity entity)
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is not { } gather)
            return;

        var rate = MasterDatas.List<GatherBonusEntity>().Where(bonus => bonus.group_id == gather.bonus_group_id).GetRate();
        var tokens = GatherService.TmpGatherTokenCount + ThisMatch.Mode.CalcResultGatherBonus(entity);
        PlayerDatas.ApplyReward((int)RewardType.GatherToken, (int)((rate + 1) * tokens));
    }
}
