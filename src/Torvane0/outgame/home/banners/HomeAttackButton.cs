namespace Torvane0.Outgame;

/// <summary>The way into attack mode, with a badge for a waiting idle reward and another that the master rows can put on it.</summary>
public sealed class HomeAttackButton : HomePoller
{
    private Image _idleRewardBadge = null!;
    private ImageRefresher _campaignBadge = null!;

    protected override Node Layout() => TileButton("Icons/Mode/Attack", "アタック")
        .Holding(
            _idleRewardBadge = Badge().At(Anchor.TopRight, 8, 8),
            _campaignBadge = Node.Create<ImageRefresher>().Sized(96, 40).At(Anchor.Top, 0, 24))
        .With(new OutgameTransitionButton(OutgameScreenType.AttackHome));

    protected override void Poll()
    {
        SetActive(MasterDatas.IsUnlock("can_attack"));
        _idleRewardBadge.SetActive(PlayerDatas.List<PlayerAttackEntity>() is [var attack, ..]
            && MWUtil.Time.GetNow() - attack.LastIdleRewardGotAt >= MasterDatas.GetParam("home_attack_badge_time", MWUtil.Time.OneDaySeconds));

        var campaign = MasterDatas.GetUnlock("attack_button_badge");
        _campaignBadge.SetActive(campaign is not null);
        if (campaign is null)
            return;
        var imageIndex = int.TryParse(campaign.Param.Split(',')[0], out var first) ? first : 1;
        _campaignBadge.RefreshAddressablesAsync(Node, $"Textures/Home/HomeAttackButtonBadge/{imageIndex:000}").Forget();
    }
}
