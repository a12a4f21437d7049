/*
 * Takes a won match from decision to screen. ShowResultWinAsync announces the win, counts it if
 * the match is online, and picks an infection or a survivor result; it completes that result and
 * awaits SettleAsync, which pays and saves. SentScore then starts the animation, whose end calls
 * the ShownResultLose that takes a result, and readies what follows the match. Anything the
 * payment or the missions read must therefore be in the result before SettleAsync.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const double RaceGoalPause = 1.5;
    /// <summary>
    /// Also the cap for a survivor's place, and the place a fallen tower climber gets.
    /// </summary>
    private const int LastPlace = 100;
    private const int FallbackPlace = 99;

    /// <summary>Decides the match as won: pays the player, posts the score and shows the result.</summary>
    public async Task ShowResultWinAsync(WinReason reason, CancellationToken cancellationToken = default)
    {
        // Without a canvas a win is not paid at all, whereas a loss is settled and only skips its
        // animation.
        if (!CanvasController.Instance.IsAlive || IsDecided)
            return;

        AnalyticsService.LogEvent($"Result_{ThisMatch.Mode}");
        IngameService.IsResultWin = true;
        Multiplayer.KeepAliveSeconds = Multiplayer.LongKeepAliveSeconds;
        _isBossStageFinished = true;
        // Comes before the pause, so that the race's finish time does not include those 1.5
        // seconds.
        AnnounceWin();
        if (ThisMatch.IsRace)
            await Wait.Seconds(RaceGoalPause, cancellationToken);
        if (!ThisMatch.IsOfflineOnly)
            CountOnlineWin();

        // The character cannot be null inside the rule, which runs only for skins taken from that
        // character's own list.
        var skinIds = CarriedSkins(_ => ThisMatch.Me!.PassiveStatus.HasStatus(PassiveStatusType.SkinOwner));
        var result = _isInfectionUser ? TakeInfectionResult() : TakeSurvivorResult();
        // The missions and the RaceGPYosen tickets go by this flag, so it must be set before the
        // settling.
        result.IsWin = true;
        result.Reason = reason;
        IngameCharaService.InjectBattleResults(result);
        if (ThisMatch.IsTower)
            ClearTowerFloor(result);
        result.Description = MasterDatas.GetWord("result_win_desc", "生存成功！　最後の1人だ！");
        if (ThisMatch.IsSurvival && MasterDatas.IsUnlock("can_attack"))
            PlayerDatas.GetOne<PlayerAttackEntity>().DravikCount++;
        // The final gets a callback that keeps this result; nothing is paid by this line itself.
        if (ThisMatch.IsFive)
            SetFiveFinal(() => PayFiveEscape(result));
        await SettleAsync(result, skinIds, cancellationToken);
        SentScore(result, skinIds);
    }

    public void SentScore(CopiedBattleResultEntity resultData, List<int> skinIdFromTreasureList)
    {
        // The canvas was checked before the awaits and may be gone since, so it is asked for
        // again.
        if (CanvasController.Instance.IfAlive() is { } canvas)
            canvas.ShowResultAnimWin(resultData, skinIdFromTreasureList, () => ShownResultLose(resultData));
        else
            ShownResultLose(resultData);
        GAM.I?.StopBGM();
        GAM.I?.StopSe();
        GAM.I?.PlayOneShotSeAsync("se_win").Forget();

        // Cleared for every kind of win; only FollowUpSurvivalWin below may ready a stage again.
        IngameService.CurExStageTypeReady = ExStageType.None;
        if (ThisMatch.IsBoss)
        {
            RemoveBoss();
            AnaLogType.ex_stage_win.LogEvent();
        }
        else if (ThisMatch.IsRace)
        {
            AnaLogType.Race_Goal_Count.LogEvent();
        }
        else if (!(ThisMatch.IsTower || ThisMatch.IsWeekday || (ThisMatch.IsWolf && ThisMatch.IsOnWolfSide)))
        {
            // Tower, weekday and wolf-side wins do not get here, so they neither count for a
            // review nor draw an extra stage.
            FollowUpSurvivalWin(resultData);
        }
    }

    /// <summary>The win screen and its popups have finished.</summary>
    public void ShownResultLose(CopiedBattleResultEntity resultData)
    {
        ThisMatch.Field?.InitBossTreasures();
        CanvasController.Instance.IfAlive()?.SetActiveSelectTreasureUI(true);
        ResultController.I?.SetActiveResultBgRaycastTarget(false);
        if (ThisMatch.IsFive)
            WatchForFiveFinalAsync(Lifetime).Forget();
    }

    private static void AnnounceWin()
    {
        var chara = ThisMatch.Me;
        if (ThisMatch.IsRace)
        {
            RaceService.RaceFinishTime = MWUtil.Time.GetUtcNowDateTime();
            chara?.RPCRaceGoal();
        }

        if (chara is { IsHumanTeam: true })
            PhotonManager.I.RaiseEvent(RaiseEventType.OnShownWinResult, Receivers.All);
        // Logs only the day's first clear, which works because ClearTowerFloor stamps LastCleardAt
        // later.
        if (ThisMatch.IsTower && TowerService.IsTowerDaily && !MWUtil.Time.IsToday(TowerService.GetCurrentPlayerTowerDaily().LastCleardAt))
            AnaLogType.Daily_Tower_Clear.LogEvent();
    }

    private void CountOnlineWin()
    {
        // An infection user's win leaves the streak alone, neither raised nor reset, but still
        // counts as a battle joined.
        if (!_isInfectionUser)
        {
            IngameResultService.SetCurrentConsecutiveWinsRewardId(ThisMatch.Mode.ToConsecutiveWinGameMode());
            IngameResultService.IncreaseCurrentConsecutiveWinsCount();
        }

        PlayerDatas.PlayerEntity.BattleJoinCount++;
        var isSurvivalWin = ThisMatch.IsSurvival && !_isInfectionUser;
        if (isSurvivalWin && MasterDatas.GetBoolParam("is_enable_app_federation"))
            PlayerDatas.PlayerEntity.AppFederationWinCount++;

        Advance(TaskChallenge.WinVs100, isSurvivalWin);
        Advance(TaskChallenge.AttackWinVs100, isSurvivalWin);
        // A tally of 0 lapses advances the mission by 1; one lapse, or having no character, adds
        // nothing.
        AdvanceIfUnspoilt(TaskChallenge.NoGimmick);
        AdvanceIfUnspoilt(TaskChallenge.NoMist);
        Advance(TaskChallenge.WinGati, ThisMatch.IsGati);
        // Asked only in gati, or a clean tally from another mode would count as a win there.
        if (ThisMatch.IsGati)
            AdvanceIfUnspoilt(TaskChallenge.NoDeadWinGati);
    }

    /// <summary>
    /// The number of survivors serves as the place: 0 is raised to 1, 150 is cut to 100, and no
    /// field gives 1.
    /// </summary>
    private static CopiedBattleResultEntity TakeSurvivorResult() =>
        IngameResultService.GetCopiedResult(Math.Clamp(ThisMatch.Field is { } field ? CountSurvivors(field) : 1, 1, LastPlace));

    private static CopiedBattleResultEntity TakeInfectionResult()
    {
        // Goes by kills, not by survivors. The virus missions advance here, ahead of the save in
        // SettleAsync.
        var result = IngameResultService.GetCopiedResultInfection(ThisMatch.KillCount);
        Advance(TaskChallenge.VirusWin, result.IsHighestResult);
        Advance(TaskChallenge.PlayVirus);
        AnaLogType.play_virus.LogEvent();
        return result;
    }

    private void FollowUpSurvivalWin(CopiedBattleResultEntity result)
    {
        IncreaseCountForReviewIfNeeded(result.id);
        // A treasure map decides the stage outright, and the draw happens only without one.
        IngameService.CurExStageTypeReady = ThisMatch.Me?.HasTreasureMap() == true ? ExStageType.Weekday : DrawExStage();
        // Outside five, the log gets place 1 whatever place the result holds.
        if (ThisMatch.IsFive)
            AnaLogType.EscapedDravikFive.LogEvent(IngameService.CurMapId);
        else
            AnalyticsService.SendMatchResultRankLogEvent(1);
    }

    private ExStageType DrawExStage()
    {
        if (!MasterDatas.IsUnlock("ex_stage") || !ThisMatch.IsSurvival || _isInfectionUser || MasterDatas.IsUnlockDotMode())
            return ExStageType.None;

        var percent = MasterDatas.GetParam("percent_ex_stage_ticket", 0) + PetService.GetCurPetSkillValue(SkillType.ex_stage_appear);
        // The chance must exceed the roll: 30 percent wins on a 29 and loses on a 30, and 0
        // percent cannot win.
        if (percent <= Rng.Range(0, 100))
            return ExStageType.None;
        return IngameService.CurMapEntity.IsQuellin() ? ExStageType.Quellin : ExStageType.Normal;
    }
}
