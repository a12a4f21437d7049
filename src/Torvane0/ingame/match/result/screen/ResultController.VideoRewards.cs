/*
 * Pays out what the result screen promised for a rewarded video. OnSuccessVideo runs once the
 * video, or the ticket or pass that replaces it, has succeeded: it picks one handler by match mode
 * and outcome, runs it, then saves the player data. Handlers that multiply a reward add only rate
 * minus one times the base, since the base is already paid; others give the rate itself as a flat
 * amount. A lost run, tower or boss gets a retry popup instead. The paying handlers read
 * _videoRate, so InitVideoBonus must have run first.
 */
namespace Torvane0.Ingame.Result;

partial class ResultController
{
    /// <summary>Grants the pet's extra experience for a watched video, and ends when its bar has run up.</summary>
    public Task RefreshPetLv()
    {
        // The cast drops any fraction of the rate less one, and Max keeps a missing or low setting
        // from taking experience away. With 30 experience per win and a rate of 3, the bonus is 30
        // * 2 = 60.
        var bonus = Math.Max(0, (int)MasterDatas.GetParam("pet_win_exp", 0) * (int)(MasterDatas.GetParam("pet_video_exp_bonus", 0) - 1));
        var pet = PlayerDatas.GetOrAdd<PlayerPetEntity>(PlayerDatas.PlayerEntity.CurPetId);
        pet.Exp += bonus;
        PlayerDatas.SaveAsync<PlayerPetEntity>().Forget();

        var bar = BarOf(ResultSliderMode.Pet);
        // The experience was raised above, so the bar's starting point is found by taking the
        // bonus off again.
        bar?.Init(pet.Exp - bonus, pet.Exp);
        // Without a card or a pet bar there is nothing to animate, and the caller gets a task that
        // is already complete.
        return bar?.RefreshLvRoutine() ?? Task.CompletedTask;
    }

    /// <summary>
    /// The arms are tried from the top, so their order is part of the rule. A run is settled before
    /// anything else, and a lost tower or boss is caught before the arms that pay. A won tower
    /// matches none of the special arms and ends in OnSuccessVideoOthers.
    /// </summary>
    public void OnSuccessVideo(CopiedBattleResultEntity entity)
    {
        Action<CopiedBattleResultEntity> grant = ThisMatch.Mode switch
        {
            _ when ThisMatch.IsRun => entity.IsWin ? OnSuccessVideoRunWin : OnSuccessVideoRunLose,
            _ when ThisMatch.IsTower && !entity.IsWin => OnSuccessVideoRetryTower,
            _ when ThisMatch.IsBoss && !entity.IsWin => OnSuccessVideoRetryExBoss,
            _ when ThisMatch.IsWeekday => OnSuccessVideoWeekday,
            VorgelGameMode.DravikFive => OnSuccessVideoDravikFive,
            VorgelGameMode.Race => OnSuccessVideoRace,
            VorgelGameMode.RaceGP => OnSuccessVideoRaceGP,
            VorgelGameMode.RaceGPYosen => OnSuccessVideoRaceGPYosen,
            VorgelGameMode.Wolf => OnSuccessVideoWolf,
            _ => OnSuccessVideoOthers,
        };
        // For a retry this only opens the popup, so the save below starts without waiting for the
        // player to press OK.
        grant(entity);

        // The save that follows the result's popups is usually long past by now.
        PlayerDatas.SaveAllDataAsync().Forget();
    }

    /// <summary>
    /// Null while no card exists, as on a boss stage, or when the card has no bar of that mode;
    /// callers must allow for both.
    /// </summary>
    private ResultSliderController? BarOf(ResultSliderMode mode) => _panel?.Bars.Find(bar => bar.Mode == mode);

    private static string Raised(double from, double to, string unit) => $"{from}→{$"{to}".Yellow()} {unit}獲得";

    private static void OfferRetry(Action onOk) => PopupCommon.Show("", "リトライします", "", GlobalWord.OK, onOk);

    private void OnSuccessVideoRunWin(CopiedBattleResultEntity entity)
    {
        // The run's coins are already paid, so 50 coins at a rate of 3 add another 100.
        PlayerDatas.ApplyReward((int)RewardType.RunCoin, RunGameService.TotalCoin() * (_videoRate - 1));
        RunGameService.VideoBonusRate = _videoRate;
    }

    /// <summary>
    /// Nothing is reset until the player presses OK. The map id is logged before Init starts the
    /// run state afresh.
    /// </summary>
    private static void OnSuccessVideoRunLose(CopiedBattleResultEntity entity) => OfferRetry(() =>
    {
        if (RunGameService.MapData.Data is { } map)
            AnaLogType.EVW_Run_Rertry.LogEvent(map.map_id);
        RunGameService.Init();
        SceneType.Run.Load(isContinued: true);
    });

    private static void OnSuccessVideoRetryTower(CopiedBattleResultEntity entity)
    {
        AnaLogType.EVW_Tower_Rertry.LogEvent(TowerService.SelectedTowerId, TowerService.CurrentFloor);
        // The retry is counted as soon as the video succeeds, not when OK is pressed.
        // RefreshRetryLimit compares this count with the limit.
        TowerService.RetryCount++;
        OfferRetry(() =>
        {
            var treasureTowerId = MasterDatas.FirstUnlocked<TreasureTowerEntity>()?.id ?? 0;
            if (TowerService.TowerType == TowerType.Treasure)
                AnaLogType.Treasure_Tower_Retry.LogEvent($"{treasureTowerId}-{TowerService.TreasureTowerMapIndex}");
            SceneType.Ingame.Load(isContinued: true);
        });
    }

    private static void OnSuccessVideoRetryExBoss(CopiedBattleResultEntity entity)
    {
        // Boss retries use the same counter as tower retries; only the limit differs, chosen by
        // the flag given to MaxRetryCount.
        TowerService.RetryCount++;
        OfferRetry(() => SceneType.Ingame.Load(isContinued: true));
    }

    private void OnSuccessVideoWeekday(CopiedBattleResultEntity entity)
    {
        RefreshBestWeekdayTreasureCount();
        var text = MultiplyCoins(entity);
        _panel?.RaiseTreasureBonus(text);
    }

    private void OnSuccessVideoDravikFive(CopiedBattleResultEntity entity)
    {
        _panel?.RaiseMoney($"{_videoRate}".Yellow() + " 個獲得");
        // Here the rate is a number of gems, not a multiplier: a rate of 3 adds 3 gems whatever
        // the result was.
        PlayerDatas.PlayerEntity.Gem += _videoRate;
        DravikFiveService.IsReceivedVideoReward = true;
        AnaLogType.EVW_DravikFive_Result.LogEvent();
    }

    private void OnSuccessVideoRace(CopiedBattleResultEntity entity)
    {
        var points = entity.CalcScore();
        _panel?.RaiseScore(Raised(points, points * _videoRate, "pt"));
        // The card shows the multiplied total while the standing gains only the difference. With
        // 40 points and a rate of 2, the card reads 40→80 and 40 is added.
        ThisMatch.RaceStanding.Score += (int)(points * (_videoRate - 1));
        AnaLogType.EVW_Race_Result.LogEvent();
    }

    private void OnSuccessVideoRaceGP(CopiedBattleResultEntity entity)
    {
        // Points are per ticket, so the stake is written beside them rather than multiplied in.
        // With 20 points, 3 tickets and a rate of 2, the card reads 20x3→40x3 and the standing
        // gains 1 * 20 * 3 = 60.
        var (points, tickets) = ((int)entity.GrandPrixPoints(), RaceGPService.BetTickets);
        var stake = tickets > 1 ? "x" + $"{tickets}".Yellow() : "";
        _panel?.RaiseScore($"{points}{stake}→{$"{points * _videoRate}".Yellow()}{stake} pt獲得");
        ThisMatch.GrandPrixStanding.Score += (_videoRate - 1) * points * tickets;
        AnaLogType.EVW_GPRace_Result.LogEvent();
    }

    private void OnSuccessVideoRaceGPYosen(CopiedBattleResultEntity entity)
    {
        // Tickets are added, not multiplied: a score of 2 at a rate of 3 reads 2→5, and 3 tickets
        // are granted.
        _panel?.RaiseScore(Raised(entity.CalcScore(), entity.CalcScore() + _videoRate, "枚"));
        PlayerDatas.ApplyReward((int)RewardType.RaceGPTicket, _videoRate);
        (entity.IsWin ? AnaLogType.EVW_PreRace_ResultWin : AnaLogType.EVW_PreRace_ResultLose).LogEvent();
    }

    private void OnSuccessVideoWolf(CopiedBattleResultEntity entity)
    {
        _balloon.Active = false;
        // Worked out before the rate is handed to the player object below. With no local player
        // the extra is 0.
        var extra = (ThisMatch.Me?.WP() ?? 0) * (_videoRate - 1);
        WolfService.AddPassProgresses(extra);
        ThisMatch.Me?.SetResultVideoRate(_videoRate);

        var bar = BarOf(ResultSliderMode.Wolf);
        bar?.Init(extra);
        bar?.RefreshLv();
        AnaLogType.EVW_Wolf_Result.LogEvent();
    }

    private void OnSuccessVideoOthers(CopiedBattleResultEntity entity)
    {
        if (ThisMatch.IsGati)
            AnaLogType.EVW_Gati_Result.LogEvent();
        _balloon.Active = false;
        var text = MultiplyCoins(entity);
        _panel?.RaiseMoney(text);

        // A boss stage has no card, and its win has paid none of these coins.
        if (isBossStage)
            _buttonReward.Label!.Text = $"青銭{(_videoRate - 1) * entity.Coin}枚獲得！";
    }

    /// <summary>Pays the extra coins and answers the text that tells of them.</summary>
    private string MultiplyCoins(CopiedBattleResultEntity entity)
    {
        // With 100 coins and a rate of 3 this adds 200, and the text reads 100→300.
        PlayerDatas.PlayerEntity.Coin += (_videoRate - 1) * entity.Coin;
        return Raised(entity.Coin, entity.Coin * _videoRate, "枚");
    }
}
