namespace Torvane0.Ingame.Result;

partial class AfterMatchPopups
{
    private const int UnpaidBossRows = 10;

    /// <summary>A lost boss stage pays a coin for each row fled. It takes the place of the whole chain on those stages.</summary>
    public static void ShowPopIfGotExStageLoseBonus(ResultType typeResult, Action onAfterCb)
    {
        var amount = -(ThisMatch.Me?.CurGrid.Y ?? 0) - UnpaidBossRows;
        if (typeResult != ResultType.GameOverEx || !MasterDatas.IsUnlock("ex_stage_lose_bonus") || amount < 1)
        {
            onAfterCb();
            return;
        }

        PlayerDatas.PlayerEntity.Coin += amount;
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        Open<PopupCoin>(onAfterCb, popup =>
        {
            popup.Description.Text = MasterDatas.GetWord("ex_stage_lose_bonus_pop_desc").Replace("{amount}", $"{amount}");
            popup.InitCoin();
            popup.OkEvent += onAfterCb;
        });
    }

    private static async Task ShowPopIfGotNameRewardAsync()
    {
        if (MasterDatas.GetNameReward(PlayerDatas.PlayerEntity.PlayerName) is not { id: > 0 } reward)
            return;

        await RewardApplyService.ApplyAndShowResultIfEnable(reward.RewardType, [reward.RewardValue]);
        RewardService.SaveData();
        PlayerDatas.GetOrAdd<PlayerNameRewardEntity>(reward.id).IsReceived = true;
        PlayerDatas.SaveAsync<PlayerNameRewardEntity>().Forget();
    }

    private static async Task ShowPopNotiIfGotVirus()
    {
        if (ThisMatch.Mode.WithChangeBlue() || ThisMatch.Tally(TaskChallenge.GetVirus) < 1)
            return;

        PlayerDatas.PlayerEntity.IsInfection = true;
        await Briefly(WaitUntilType.ShowPopNotiIfGotVirus, done => Open<PopupInfection2>(done, popup =>
        {
            popup.Init();
            popup.NoEvent += done;
        }));
    }

    private async Task ShowPopIfGotAppFederationReward()
    {
        var player = PlayerDatas.PlayerEntity;
        var isEarned = entity is { IsWin: true, IsInfectionUser: false }
            && !ThisMatch.IsTower
            && MasterDatas.GetBoolParam("is_enable_app_federation")
            && player.AppFederationWinCount >= MasterDatas.GetParam("app_federation_win_count", 0);
        if (!isEarned)
            return;

        if (!ApplicationExtension.IsEditor)
        {
            CommonNativePlugin.SetGroupUserDefaultString(AttUtil.GetGroupIdForAppFederation(), "torvane0_1", "1");
            AnaLogType.AppFederationGaveReward.LogEvent();
        }

        if (player.GaveAppFederationReward != 0)
            return;

        player.GaveAppFederationReward = 1;
        PlayerDatas.SaveAllDataAsync().Forget();
        await Briefly(WaitUntilType.ShowPopIfGotAppFederationReward, done => Open<PopupAppFederation>(done, popup =>
        {
            popup.Init();
            popup.OkEvent += done;
        }));
    }
}
