/*
 * Puts offers to the player during the popup chain: current gachas, the wolf pass bonus and a
 * reward for watching an ad. Each step tests its conditions first and calls back at once if they
 * fail. Accepting a gacha leaves the chain where it is, while declining looks for the next one.
 * The ad offer has several endings, which come together in Finish.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    private static void ShowGachaAppealPopIfNeeded(Action onCloseCb)
    {
        if (NextGachaToAppeal() is not { } term || PopupGachaAppeal.ShowIfEnable(term) is not { } popup)
        {
            onCloseCb();
            return;
        }

        popup.CanShowGachaButton = true;
        popup.OkEvent += () => PopupGachaAppeal.GoToGacha(term);
        popup.ThirdEvent += () => PopupGachaAppeal.GoToGacha(term);
        // Repeats until no term is left to appeal or ShowIfEnable gives no popup.
        popup.NoEvent += () => ShowGachaAppealPopIfNeeded(onCloseCb);
    }

    /// <summary>
    /// Needs at least two matches played. Then the first current term wins that is not of the
    /// AttackNormal rule, is not marked as never to show and has a pick-up skin.
    /// </summary>
    private static GachaTermEntity? NextGachaToAppeal() => PlayerDatas.AnalyticsEntity.TotalMatchCount() <= 1
        ? null
        : GachaService.GetCurrentGachaTerms().FirstOrDefault(term => term.RuleType() != GachaRuleType.AttackNormal
            && !PlayerDatas.List<PlayerGachaAppealEntity>().Get(term.id).IsNeverShow && term.GetPickUpSkinIds().Length > 0);

    private static void ShowWPBonusPopIfNeeded(Action onCloseCb)
    {
        if (MasterDatas.IsUnlock("wolf") && MWUtil.Time.IsCompletedInterval("wp_bonus", MasterDatas.GetParam("interval_wp_bonus", 300))
            && PlayerDatas.AnalyticsEntity.TotalWolfMatchCount >= 1 && IsCloseToNextWolfPassLevel())
        {
            PopupSpecialChanceWolf.Create(onCloseCb);
        }
        else
        {
            onCloseCb();
        }
    }

    private static bool IsCloseToNextWolfPassLevel()
    {
        var level = BattlePassType.Wolf.GetCurrentPassDataDetail();
        // The cast keeps the fraction: 19 of 20 gives 0.95 and passes the default 0.9, where whole
        // numbers would give 0. A full level gives 1 and is refused, and a missing record counts
        // as 0.
        var ratio = (float)(BattlePassType.Wolf.GetPlayerDetailData(level.id)?.Progress ?? 0) / level.Goal;
        return ratio < 1 && ratio >= MasterDatas.GetParam("rate_appear_wp_bonus", 0.9f);
    }

    private void ShowSpecialChancePopupIfNeeded(Action onCloseCb)
    {
        if (!AdService.IsExistsRewardedStock() || SpecialChanceService.GetEnableCampaign() is not { } campaign)
        {
            onCloseCb();
            return;
        }

        SpecialChanceService.AddDisplayCount(campaign.id);
        SpecialChanceService.RefreshBeforeDisplayedAt(campaign.id);
        AnaLogType.on_pop_special_chance_show.LogEvent();
        PopupSpecialChance.Create(campaign, () => AdLoadingService.ShowCampaignAd(Grant, Fail), onCloseCb);

        void Grant()
        {
            // Finish is handed over as a callback, so the chain waits for the result display. The
            // received count goes along as the settle action.
            RewardApplyService.ApplyAndShowResultIfEnableWithoutConfirmPopup(
                campaign.Reward, [campaign.RewardValue], Finish, settle: () => SpecialChanceService.AddCountReceived(campaign.id)).Forget();
            if (campaign.Reward == RewardType.WolfProgress)
                AnaLogType.EVW_Wolf_SpecialChance.LogEvent();
        }

        void Fail()
        {
            AnaLogType.on_video_special_chance_error.LogEvent();
            Finish();
        }

        // Grant and Fail both end here. The screen is redrawn before the next step can open its
        // popup.
        void Finish()
        {
            RefreshUI();
            onCloseCb();
        }
    }
}
