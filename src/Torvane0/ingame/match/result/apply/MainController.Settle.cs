/*
 * Pays a decided result into the player's data, for wins and losses alike. SettleAsync sends a
 * boss stage to PayFlight and other matches through ApplyBattleResult, the missions and the gifts;
 * then it begins the score's post and starts the save. The paying methods work from the finished
 * result, so coins, place and outcome have to be set in it beforehand. Both endings await
 * SettleAsync before they show anything.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    /// <summary>
    /// Without a field a match never counts as decided, so the guard at the start of both endings
    /// lets it through.
    /// </summary>
    private static bool IsDecided => ThisMatch.Field is not null && IngameService.IsResultShown;

    /// <summary>Pays a result into the player's data. The caller saves.</summary>
    public static void ApplyBattleResult(CopiedBattleResultEntity entity)
    {
        // Adds whatever the result holds by now; on a tower win ClearTowerFloor has already
        // replaced its coins.
        PlayerDatas.PlayerEntity.Coin += entity.Coin;
        PayModePoints(entity);
        if (entity.TrainsPet())
            TrainPet();

        // The same season object gets its score later, in AddToSeason, when the post begins.
        var season = EventGameService.PlayerEventEntityInOneGame;
        season.FlagProgress += entity.TotalBlueFlagCount;
        season.BlueFlagCount += entity.TotalBlueFlagCount;
        PlayerDatas.AddIfEnable(season);

        // Opens the entries of the blues still alive at the end, adding a record where there is
        // none. Those without an entity are passed over, and without a field the loop is empty.
        foreach (var blue in ThisMatch.Field?.Blues.Where(blue => blue.IsAlive && blue.BlueEntity is not null) ?? [])
            PlayerDatas.GetOrAdd<PlayerBlueEntity>(blue.BlueEntity!.id).IsOpen = true;
        PayGatherTokens(entity);
        PlayerDatas.GainExp(entity.Exp);
    }

    /// <summary>Enough good places make the home screen ask for a review.</summary>
    public static void IncreaseCountForReviewIfNeeded(int rank)
    {
        var player = PlayerDatas.PlayerEntity;
        if (!player.EnableReview)
            return;

        // The first review has thresholds of its own; once it is completed, the pair for updates
        // applies.
        var (goodPlace, needed) = player.IsFirstReviewCompleted
            ? (MasterDatas.GetParam("ranking_for_update_review", 0), MasterDatas.GetParam("count_for_update_review", 0))
            : (MasterDatas.GetParam("ranking_for_first_review", 0), MasterDatas.GetParam("count_for_first_review", 0));
        // With a good place of 3, rank 3 raises the count and rank 4 leaves it.
        if (rank <= (int)goodPlace)
            player.CountForReview++;
        if (player.CountForReview >= (int)needed)
            player.IsFirstReviewCompleted = CommonService.CanShowReviewPopup = true;
    }

    /// <summary>Pays all that a result gives and saves it in one commit, before anything of it is shown.</summary>
    private Task SettleAsync(CopiedBattleResultEntity result, List<int> carriedSkins, CancellationToken token)
    {
        if (ThisMatch.IsBoss)
        {
            PayFlight(result);
        }
        else
        {
            ApplyBattleResult(result);
            ApplyBattleChallenge(result);
            GrantGifts(result, carriedSkins);
        }

        // The season's score is added as its post begins, and has to outlast a post that is lost.
        var post = PostResultAsync(result, token);
        PlayerDatas.SaveAllDataAsync().Forget();
        // Emptied only now, because the wolf missions above count these votes.
        Multiplayer.LocalPlayer.SetSourceVotedPlayerIds("");
        // On a fast line this task is already complete, and ScorePost holds the running post; on a
        // slow one it ends with the post.
        return post;
    }

    /// <summary>The skins found in boxes that the player keeps: those of the special boxes always do.</summary>
    private static List<int> CarriedSkins(Func<int, bool> isAlsoKept)
    {
        // Boss stages carry no skins out, nor does an infected match unless it is gati.
        if (ThisMatch.IsBoss || (ThisMatch.IsInfected && !ThisMatch.IsGati))
            return [];

        int[] alwaysKept =
            [(int)MasterDatas.GetParam("skin_id_from_tobrik_treasure", 0), (int)MasterDatas.GetParam("skin_id_from_tobrik2_treasure", 0)];
        // The caller's rule is asked only for skins outside the special two, and not at all
        // without a character.
        return [.. ThisMatch.Me?.SkinIdFromTreasureList.Where(id => alwaysKept.Contains(id) || isAlsoKept(id)) ?? []];
    }

    private static void PayModePoints(CopiedBattleResultEntity entity)
    {
        // Modes not listed here earn no points of their own.
        switch (ThisMatch.Mode)
        {
            case VorgelGameMode.Wolf:
                WolfService.AddPassProgresses(ThisMatch.Me?.WP() ?? 0);
                break;
            case VorgelGameMode.Race:
                ThisMatch.RaceStanding.Score += (int)entity.CalcScore();
                break;
            case VorgelGameMode.RaceGP:
                // The stake multiplies the points: 3 tickets and 20 points add 60.
                ThisMatch.GrandPrixStanding.Score += (int)(RaceGPService.BetTickets * entity.GrandPrixPoints());
                break;
            case VorgelGameMode.RaceGPYosen:
                // A lost RaceGPYosen pays tickets too, by its own amount.
                PlayerDatas.ApplyReward(
                    (int)RewardType.RaceGPTicket, entity.IsWin ? RaceGPService.TicketWinReward : RaceGPService.TicketLoseReward);
                break;
        }
    }

    private static void TrainPet()
    {
        if (PlayerDatas.PlayerEntity.CurPetId > 0 && !DebugService.IsPetDuplicateLvUp)
            PlayerDatas.GetOrAdd<PlayerPetEntity>(PlayerDatas.PlayerEntity.CurPetId).Exp += (int)MasterDatas.GetParam("pet_win_exp", 0);
    }

    private static void PayGatherTokens(CopiedBattleResultEntity entity)
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is not { } gather)
            return;

        var rate = MasterDatas.List<GatherBonusEntity>().Where(bonus => bonus.group_id == gather.bonus_group_id).GetRate();
        var tokens = GatherService.TmpGatherTokenCount + ThisMatch.Mode.CalcResultGatherBonus(entity);
        // The rate comes on top of the whole: 0.25 on 10 tokens makes 12.5, cut to 12, and a rate
        // of 0 still pays all 10.
        PlayerDatas.ApplyReward((int)RewardType.GatherToken, (int)((rate + 1) * tokens));
    }
}
