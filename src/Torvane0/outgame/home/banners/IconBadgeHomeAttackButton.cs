namespace Torvane0.Outgame;

/// <summary>Shows once attack mode's idle reward has been left waiting for long.</summary>
public sealed class IconBadgeHomeAttackButton : HomePoller
{
    private static float WaitSeconds => MasterDatas.GetParam("home_attack_badge_time", MWUtil.Time.OneDaySeconds);

    protected override Node Layout() => Badge();

    protected override void Poll() => SetActive(MasterDatas.IsUnlock("can_attack")
        && PlayerDatas.List<PlayerAttackEntity>() is [{ LastIdleRewardGotAt: > 0 } attack, ..]
        && MWUtil.Time.GetNow() - attack.LastIdleRewardGotAt >= WaitSeconds);
}
