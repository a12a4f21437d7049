/*
 * Runs the arrival steps of two campaigns that involve other apps, the install campaign and the
 * app federation. A notice step offers links, and a reward step checks its condition, pays and
 * then shows what was paid. Payment comes before the popup, so it does not depend on the popup
 * opening. Each step calls back at once when it has nothing to show, and otherwise leaves that to
 * the popup's events.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    private const int CampaignAppCount = 3;

    private static bool IsAppFederationOn => (int)MasterDatas.GetParam("is_enable_app_federation") == 1;

    private static void ShowInstallCampaignPopNotiIfNeeded(Action onCloseCb)
    {
        if (!SkinService.CanShowInstallCampaignPopNoti() || BasePopup.Open<PopupInstallCampaign01>() is not { } popup)
        {
            onCloseCb();
            return;
        }

        // Handlers run in the order they were added, so the save is started before the chain moves
        // on. The three store links below do not call back, so the chain waits for OK.
        popup.OkEvent += SavePlayer;
        popup.OkEvent += onCloseCb;
        popup.NoEvent = () => OpenStore("url_blue1", AnaLogType.EventTapBlue1Pop);
        popup.ThirdEvent = () => OpenStore("url_blue2", AnaLogType.EventTapBlue2Pop);
        popup.FourthEvent = () => OpenStore("url_blue3", AnaLogType.EventTapBlue3Pop);

        static void OpenStore(string word, AnaLogType log)
        {
            Device.OpenUrl(MasterDatas.GetWordByPlatForm(word));
            log.LogEvent();
        }
    }

    private static void ShowInstallCampaignPopResultIfNeeded(Action onCloseCb)
    {
        var skinId = (int)MasterDatas.GetParam("install_campaign_skin");
        // Range(1, 3) gives 1, 2 and 3, and one missing app is enough to stop here. No separate
        // mark is written for this reward, so the test for a new skin is what keeps it from being
        // paid on each arrival.
        if (!SkinService.IsNewSkin(skinId) || !Enumerable.Range(1, CampaignAppCount).All(IsInstalled))
        {
            onCloseCb();
            return;
        }

        RewardService.Pay(settle: null, (RewardType.Skin, skinId));
        OpenOrContinue<PopupInstallCampaign02>(onCloseCb)?.OkEvent += onCloseCb;

        static bool IsInstalled(int app) => CommonNativePlugin.IsInstalledApp(MasterDatas.GetWordByPlatForm($"other_scheme_url_{app}"));
    }

    private static void ShowAppFederationCampaignPopNotiIfNeeded(Action onCloseCb)
    {
        // The test comes first and has a side effect: when true, it stamps the display time. A
        // second call within the interval would answer false.
        if (!CanShowAppFederationCampaignPopNoti() || BasePopup.Open<PopupAppFederationCampaign>() is not { } popup)
        {
            onCloseCb();
            return;
        }

        popup.OkEvent += onCloseCb;
        popup.NoEvent = () => Device.OpenUrl(MasterDatas.GetWordByPlatForm("url_blue4"));
    }

    /// <summary>A true answer starts the interval.</summary>
    private static bool CanShowAppFederationCampaignPopNoti()
    {
        // One received reward ends the notice, whatever the interval says. Otherwise a remaining
        // time above 0 means that the last notice is too recent.
        if (!IsAppFederationOn || PlayerDatas.List<PlayerAppFederationRewardEntity>().Exists(reward => reward.IsReceived)
            || MWUtil.Time.GetRemainTime(
                MasterDatas.GetParam("interval_app_federation_campaign_pop"), Player.LastDisplayedAppFederationCampaignPopAt) > 0)
        {
            return false;
        }

        Player.LastDisplayedAppFederationCampaignPopAt = Now;
        SavePlayer();
        return true;
    }

    private static void ShowAppFederationRewardIfNeeded(Action onCloseCb, AppFederationRewardEntity reward)
    {
        // Pets and skins are the two kinds handled below. A row of another kind is passed over
        // unpaid.
        if (!IsAppFederationOn || !IsMetInCompanionApp(reward) || MasterDatas.IsAlreadyGotAppFederationReward(reward.id)
            || reward.RewardType is not (RewardType.Pet or RewardType.Skin))
        {
            onCloseCb();
            return;
        }

        // The received mark is handed to Pay together with the reward, and belongs to this row's
        // id, so each federation reward is tracked on its own.
        RewardService.Pay(
            () => PlayerDatas.GetOrAdd<PlayerAppFederationRewardEntity>(reward.id).IsReceived = true,
            (reward.RewardType, reward.RewardValue));
        if (reward.RewardType == RewardType.Pet)
            ShowFederationPet(reward, onCloseCb);
        else
            ShowRewardStep(reward.RewardType, reward.RewardValue, reward.Title, onCloseCb);
        AnalyticsService.SendAppFederationGotReward(reward.id);
    }

    private static bool IsMetInCompanionApp(AppFederationRewardEntity reward)
    {
        const string CompanionApp = "com.example.torvane.companion";
        // In the editor the condition counts as met and the native plugin is not asked.
        if (ApplicationExtension.IsEditor)
            return true;
        if (!CommonNativePlugin.IsInstalledAppByBundleId(CompanionApp))
            return false;
        AnaLogType.AppFederationTargetAppInstalled.LogEvent();
        // The companion app leaves its result in shared storage under the reward's key. Exactly
        // "1" counts as met, so a missing or different value does not.
        return CommonNativePlugin.GetGroupUserDefaultString(CompanionApp, CompanionApp + ".provider", reward.FederationKey) == "1";
    }

    private static void ShowFederationPet(AppFederationRewardEntity reward, Action onCloseCb)
    {
        var pet = MasterDatas.List<PetInfoEntity>().Get(reward.RewardValue);
        // OpenOrContinue has already called back when there is no popup, so nothing more is done
        // here.
        if (OpenOrContinue<PopupAppFederationPetList>(onCloseCb) is not { } popup)
            return;
        popup.Init(pet, false);
        popup.Title.Text = reward.Title;
        popup.NoEvent += onCloseCb;
        // The pet is already paid. OK also makes it the current pet, while the other button keeps
        // the present one, and both move the chain on.
        popup.OkEvent += () =>
        {
            Player.CurPetId = pet.id;
            SavePlayer();
            onCloseCb();
        };
    }
}
