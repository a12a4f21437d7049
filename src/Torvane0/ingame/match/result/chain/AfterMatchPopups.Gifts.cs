/*
 * Holds the steps of the chain that tell of gifts: the name reward, the late floor, the virus and
 * the app federation reward, plus the coin popup that boss stages show instead of the chain. Each
 * step returns early when it does not apply and otherwise completes when its popup reports back,
 * closes or, under Briefly, runs out of time. The boss method is static and reports through a
 * callback, because it runs without a chain object.
 */
namespace Torvane0.Ingame.Result;

partial class AfterMatchPopups
{
    /// <summary>Takes the place of the whole chain on the boss stages.</summary>
    public static void ShowPopIfGotExStageLoseBonus(CopiedBattleResultEntity entity, Action onAfterCb)
    {
        if (entity.FlightCoins < 1)
        {
            onAfterCb();
            return;
        }

        Open<PopupCoin>(onAfterCb, popup =>
        {
            popup.Description.Text = MasterDatas.GetWord("ex_stage_lose_bonus_pop_desc").Replace("{amount}", $"{entity.FlightCoins}");
            popup.InitCoin();
            popup.OkEvent += onAfterCb;
        });
    }

    private async Task ShowPopIfGotNameRewardAsync()
    {
        if (entity.NameReward is not { } reward)
            return;

        var popup = RewardApplyService.Tell(new(reward.RewardType, reward.RewardValue) { Title = reward.Title });
        // Waits for the popup itself to go, with no time limit; only the token cuts it short.
        await Wait.While(() => popup.IsAlive, token);
    }

    private async Task ShowPopIfGotLateFloorAsync()
    {
        var popup = entity.TellOfLateFloor?.Invoke();
        await Wait.While(() => popup.IsAlive, token);
    }

    private async Task ShowPopNotiIfGotVirus()
    {
        if (!entity.TookVirus)
            return;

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

        // Comes before the check for an earlier gift, so outside the editor each qualifying win
        // writes the shared value and logs again, even when no popup follows.
        if (!ApplicationExtension.IsEditor)
        {
            CommonNativePlugin.SetGroupUserDefaultString(AttUtil.GetGroupIdForAppFederation(), "torvane0_1", "1");
            AnaLogType.AppFederationGaveReward.LogEvent();
        }

        if (player.GaveAppFederationReward != 0)
            return;

        // Marked before the popup opens, so a popup left unanswered is not offered again after the
        // next win.
        player.GaveAppFederationReward = 1;
        PlayerDatas.SaveAllDataAsync().Forget();
        await Briefly(WaitUntilType.ShowPopIfGotAppFederationReward, done => Open<PopupAppFederation>(done, popup =>
        {
            popup.Init();
            popup.OkEvent += done;
        }));
    }
}
