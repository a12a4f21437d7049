/*
 * Ends a run: it waits for the player's runner to reach the goal or die, works out the coins,
 * records a win and shows the panel. RunGameService carries the coin figures between these steps,
 * so both bonuses are set before Pay asks for the total. A loss goes the same way but skips Pay.
 * The wait is bound to the component's lifetime.
 */
namespace Torvane0.Run.Ingame;

/// <summary>Waits for the end of the run, pays a win and shows the result screen.</summary>
public sealed class RunResultController : Component
{
    /// <summary>
    /// These two are stored in HasCleardInt, where the higher number is the better result, so
    /// Math.Max can compare them.
    /// </summary>
    private const int Cleared = 1;
    private const int ClearedWithEveryCoin = 2;

    protected override Node Layout() => FullScreen();

    protected override void OnStart() => ShowResultAsync(Lifetime).Forget();

    private static CopiedBattleResultEntity ResultOf(bool isWin)
    {
        var result = IngameResultService.GetCopiedResult(1);
        result.IsWin = isWin;
        result = IngameCharaService.InjectBattleResults(result);
        result.Description = isWin ? "" : "失敗".Red();
        return result;
    }

    private static void Pay(RunEntity run, RunMapData stage)
    {
        var record = PlayerDatas.GetOrAdd<PlayerRunMapEntity>(run.id, stage.Index, (int)stage.Mode);
        // The record is asked before this win is written into it, so the bonus depends on earlier
        // runs.
        if (!record.HasCleard() && RunGameService.Coin >= RunGameService.MaxCoin)
            RunGameService.CompleteBonusCoin = RunGameService.GetCompleteBonus(stage.Data);
        record.BestScore = Math.Max(record.BestScore, RunGameService.Coin);
        // Uses the best score just raised above: with 30 coins to find, an earlier 30 followed by
        // a 12 still gives 2. Math.Max keeps a stored 2 from dropping to 1.
        record.HasCleardInt = record.BestScore >= RunGameService.MaxCoin ? ClearedWithEveryCoin : Math.Max(record.HasCleardInt, Cleared);
        PlayerDatas.ApplyReward((int)RewardType.RunCoin, RunGameService.TotalCoin());
        PlayerDatas.AddChallengeProgress(TaskChallenge.RunWin, stage.Data?.map_id ?? 0, 1);
        PlayerDatas.SaveAsync([typeof(PlayerRunEntity), typeof(PlayerRunMapEntity), typeof(PlayerChallengeDetailEntity)]).Forget();
        if (stage.Data is { } map)
            AnaLogType.run_clear.LogEvent(map.map_id);
    }

    private async Task ShowResultAsync(CancellationToken cancellationToken)
    {
        // A debug setting can make HasGoal or HasDead true from the launch, so the end of the
        // countdown is awaited as well.
        await Wait.Until(
            () => IngameService.HasCompletedCountDown && RunGameController.MyChara is { HasGoal: true } or { HasDead: true },
            cancellationToken);
        var runner = RunGameController.MyChara!;
        // Leaving here comes before the payment, so a run without a panel pays and records
        // nothing.
        if (runner.ResultType.GeneratePanel(Node) is not { } panel)
        {
            Log.Error($"panelResult is null: {runner.ResultType}");
            return;
        }

        // A calendar that has run out leaves no season and no bonus, but the screen must still lead out.
        var run = MasterDatas.FirstUnlocked<RunEntity>();
        var bonusRate = run?.Bonuses().Sum(RunBonus.OwnedRate) ?? 0;
        // The rate is a percentage summed over the season's bonuses: 20 on 30 coins adds 6.
        RunGameService.SkinBonusCoin = bonusRate * RunGameService.Coin / 100;
        if (runner.HasGoal && run is not null)
            Pay(run, RunGameService.MapData);

        var result = ResultOf(runner.HasGoal);
        result.WornSkin = runner.GetComponentInChildren<RunCharaSprite>()?.Data.Value.Skin!;
        panel.Init(result);
        panel.GetComponentInChildren<GatherBonusAppeal>()?.RefreshPercentage(bonusRate);
        panel.Show(result);
        PlayFanfare(runner.HasGoal);
    }

    /// <summary>
    /// A win silences the music and running sounds before its fanfare, while a loss plays over
    /// them.
    /// </summary>
    private void PlayFanfare(bool isWin)
    {
        if (isWin)
        {
            GAM.I?.StopBGM();
            GAM.I?.StopSe();
        }

        GAM.I?.PlaySeAsync(isWin ? "se_win" : "se_gameover", false, Lifetime).Forget();
    }
}
