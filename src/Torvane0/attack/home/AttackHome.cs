namespace Torvane0.Outgame;

/// <summary>What happens on arriving at the attack home: its music, the visit's mission and the coins earned while away.</summary>
public sealed class AttackHome : Component
{
    private const int ShortestAbsenceSeconds = 3600;

    public static async Task ApplyIdleRewardAsync(CancellationToken cancellationToken)
    {
        if (AttackDataService.I.PlayerAttack.Value is not { } attack
            || (DebugService.Attack.CanShowMaskTutorial && attack.TutorialStep < AttackTutorialStep.TapEnhance_11_End)
            || AttackFlagService.I.Data.Value.CurrentDungeonId > AttackDungeonEntity.MainId)
            return;

        // A reward from the future was got while the clock was ahead.
        var now = MWUtil.Time.GetNow();
        if (attack.LastIdleRewardGotAt < 1 || attack.LastIdleRewardGotAt > now)
        {
            RestartIdleClock(attack, now);
            await PlayerDatas.SaveAsync<PlayerAttackEntity>(cancellationToken);
            return;
        }

        var away = now - attack.LastIdleRewardGotAt;
        if (AttackDataService.GetCurrentWave() is null || away < ShortestAbsenceSeconds)
            return;

        // An absence too short to earn anything goes on counting.
        var reward = CalcIdleReward((int)Math.Min(away, MWUtil.Time.OneDaySeconds));
        if (reward.Coin < 1)
            return;

        var rate = await CanApplyIdleRewardBonusAsync(reward, cancellationToken) ? PopupAttackIdleReward.VideoRate : 1;

        // The clock restarts as the coins are paid, so that one save holds both, but from when they were reckoned: the popup may stand long.
        GlobalEventDispatcher.Invoke(
            DispatchEventType.ApplyRewardsAndShowResultIfEnable, RewardType.AttackCoin, reward.Coin * rate, null, null,
            () => SettleIdleReward(attack, now));
    }

    /// <summary>True when the player chose the video and watched it to the end.</summary>
    public static async Task<bool> CanApplyIdleRewardBonusAsync(IdleRewardData data, CancellationToken cancellationToken)
    {
        using var _ = AttackFlagService.I.StopCoinEffect();
        return await PopupAttackIdleReward.ShowAsync(data, cancellationToken)
            && await AnaLogType.EVW_Attack_IdleReward.ShowRewardVideoAdAsync(cancellationToken);
    }

    protected override void OnCreate()
    {
        ApplyIdleRewardAsync(Lifetime).Forget();
        GAM.I?.PlayBGMAsync("bgm_attack0", BgmType.Main, Lifetime).Forget();
        SkinService.RefreshSkinCountsAsync(Lifetime).Forget();
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackLogin, 1);
    }

    // Each interval away is worth one more level of the highest power.
    internal static IdleRewardData CalcIdleReward(int seconds)
    {
        var interval = (int)MasterDatas.GetParam("attack_idle_reward_interval", 20) * 60;
        var levels = interval > 0 ? seconds / interval : 0;
        var power = AttackDataService.GetMaxLvPowerType();
        var coin = power.CostOfNextLevels(levels);
        var leader = AttackPartyService.GetAttackBlueDto(AttackPartyService.CurrentPartyAttackBlueIds[0]);
        var bonus = coin * leader.LeaderSkillDatas.Datas.SkillValue(AttackLeaderSkillType.IdleRewardPlus) / 100;
        Log.Info($"放置報酬: coin:{coin + bonus} = {coin} + {bonus}, lv{power.Lv()}→{power.Lv() + levels}");
        return new(coin + bonus, TimeSpan.FromSeconds(seconds));
    }

    internal static void SettleIdleReward(PlayerAttackEntity attack, double reckonedAt)
    {
        RestartIdleClock(attack, reckonedAt);
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackGetIdleReward, 1);
        AttackMissionService.I.PlayerAttackMissionEntity.OnNext(PlayerDatas.GetNextAttackMission());
    }

    private static void RestartIdleClock(PlayerAttackEntity attack, double now)
    {
        attack.LastIdleRewardGotAt = (long)now;
        AttackDataService.I.PlayerAttack.OnNext(attack);
    }
}
