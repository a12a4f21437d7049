/*
 * Takes a lost match from its place to its screen. ShowResultLoseAsync works out the place,
 * fetches the result for it and awaits SettleAsync, which pays and saves, before the animation
 * starts; the animation's end calls ShownResultLose. The streak and join count change before that
 * save, so it takes them in.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    /// <param name="forcedRank">Below 1, the place follows from the number of survivors.</param>
    public void ShowResultLose(int forcedRank = 0) => ShowResultLoseAsync(forcedRank, Lifetime).Forget();

    /// <summary>Decides the match as lost: pays the player, posts the score and shows the result.</summary>
    public async Task ShowResultLoseAsync(int forcedRank, CancellationToken cancellationToken = default)
    {
        if (IsDecided)
            return;

        // A match without a field leaves the flag as it was, and one already set stays set.
        IngameService.IsResultLose |= ThisMatch.Field is not null;
        Multiplayer.KeepAliveSeconds = Multiplayer.LongKeepAliveSeconds;
        AnalyticsService.LogEvent($"Result_{ThisMatch.Mode}");
        if (ThisMatch.IsRace)
            RaceService.RaceFinishTime = MWUtil.Time.GetUtcNowDateTime();
        if ((ThisMatch.IsSurvival || ThisMatch.IsGati) && !ThisMatch.IsOfflineOnly && !ThisMatch.IsRun)
            CountOnlineLoss();

        // Nobody outlives a lone climber, whose fall must not pay as a first place.
        var ahead = ThisMatch.IsTower ? LastPlace - 1 : ThisMatch.Field is { } field ? CountSurvivors(field) : 0;
        // With 3 survivors the place is 4, and a tower fall gives 1 + 99 = 100. Without a field it
        // is 1.
        var place = forcedRank < 1 ? 1 + ahead : forcedRank;
        // 100 survivors would make place 101, beyond LastPlace, so the result of place 99 is
        // taken.
        var result = IngameCharaService.InjectBattleResults(IngameResultService.GetCopiedResult(place > LastPlace ? FallbackPlace : place));
        result.Description = "死亡".Red();
        if (ThisMatch.IsFive)
            SetFiveFinal(PayFiveDefeat);
        // A loser keeps the weekday's rare skin besides the special ones; a winner's rule goes by
        // the SkinOwner status instead.
        var skinIds = CarriedSkins(id => id == (int)MasterDatas.GetParam("weekday_rare_skin_id", 0));
        await SettleAsync(result, skinIds, cancellationToken);

        // The canvas can go while the settling is awaited; the closing step then runs at once.
        if (CanvasController.Instance.IfAlive() is { } canvas)
            canvas.ShowResultAnimLose(result, skinIds, ShownResultLose);
        else
            ShownResultLose();
        GAM.I?.PlayOneShotSeAsync("se_gameover").Forget();
        FollowUpLoss(result);
    }

    /// <summary>The loss screen and its popups have finished.</summary>
    public void ShownResultLose()
    {
        if (ThisMatch.IsBoss)
            ResultController.I?.InitBossFailUI();
        if (ThisMatch.IsFive)
            WatchForFiveFinalAsync(Lifetime).Forget();
    }

    private static void CountOnlineLoss()
    {
        // The reward id is set while the streak's count still stands, before the reset.
        IngameResultService.SetCurrentConsecutiveWinsRewardId(ThisMatch.Mode.ToConsecutiveWinGameMode());
        IngameResultService.ResetCurrentConsecutiveWinsCount();
        PlayerDatas.PlayerEntity.BattleJoinCount++;
    }

    private static void FollowUpLoss(CopiedBattleResultEntity result)
    {
        // Without a character the comparison with true fails, so no extra stage is readied.
        IngameService.CurExStageTypeReady = ThisMatch.Me?.HasTreasureMap() == true ? ExStageType.Weekday : ExStageType.None;
        IncreaseCountForReviewIfNeeded(result.id);
        AnalyticsService.SendMatchResultRankLogEvent(result.id);
        if (!ThisMatch.IsFive)
            return;

        AnaLogType.DeadDravikFive.LogEvent(IngameService.CurMapId);
        AnaLogType.FailedDravikFive.LogEvent(IngameService.CurMapId);
    }
}
