/*
 * Asks the player for a review and for the ATT permission, and pays the reward tied to the latter.
 * The ATT steps read the current status: an authorized player goes straight to the reward check,
 * others may get the prompt first. Both ways end in the chain's callback.
 */
using Torvane0.ATT.Runtime;

namespace Torvane0.Outgame;

partial class HomeScreen
{
    private static void ShowReviewPopupIfNeeded(Action onCloseCb)
    {
        // The flag and the count are reset before the prompt opens, so the next arrival does not
        // ask again unless the flag is set anew.
        if (!Player.EnableReview || !CommonService.CanShowReviewPopup)
        {
            onCloseCb();
            return;
        }

        (Player.EnableReview, Player.CountForReview) = (false, 0);
        PopupCommon.ShowReview(onCloseCb);
    }

    private void ShowAttPopupIfNeeded(Action onCloseCb)
    {
        if (!AttService.IsAttTarget())
        {
            onCloseCb();
            return;
        }

        var status = AttManager.I.GetAttStatus();
        AnalyticsService.SendAttDimention(status);
        if (status == AttStatus.AUTHORIZED)
            ShowPopIfGotAttReward(onCloseCb);
        else if (MWUtil.Time.GetRemainTime(MasterDatas.GetParam("att_interval_popup", 300), Player.LastAttPopupShowedAt) < 0
            && (int)MasterDatas.GetParam("is_enable_att_ui_limited") == 1)
            ShowAttPopup(onCloseCb);
        else
            onCloseCb();
    }

    private void ShowAttPopupForResume(Action onCloseCb)
    {
        // Reads the status afresh after the step before it, and does not look at the interval.
        if (AttService.IsAttTarget() && AttManager.I.GetAttStatus() == AttStatus.OTHER)
            ShowAttPopup(onCloseCb);
        else
            onCloseCb();
    }

    private void ShowAttPopup(Action onCloseCb)
    {
        AttManager.I.SetMasterData(AttService.CreateAttMasterData());
        // Subscribed before the popup is shown, so its result cannot be missed. Take(1) keeps it
        // to one callback, and AddTo ends the subscription with the screen.
        AttManager.I.AttPopupAsObservable.Take(1).Subscribe(result =>
        {
            AnalyticsService.SendAttDimention(result.attStatus);
            Player.LastAttPopupShowedAt = Now;
            if (result.isAuthorizationTriggered)
                ShowPopIfGotAttReward(onCloseCb);
            else
                onCloseCb();
        }).AddTo(this);
        AttManager.I.ShowAttPopup();
    }

    private void ShowPopIfGotAttReward(Action onCloseCb)
    {
        var id = (int)MasterDatas.GetParam("att_reward_id");
        var (type, value) = ((RewardType)MasterDatas.GetParam("att_reward_type"), (int)MasterDatas.GetParam("att_reward_value"));
        // Id 0 means no reward. With 3 as the last id received, 3 pays nothing and 4 pays again.
        if (id == 0 || id == Player.GotAttRewardId || type is not (RewardType.Coin or RewardType.Skin))
        {
            onCloseCb();
            return;
        }

        RewardService.Pay(() => Player.GotAttRewardId = id, (type, value));
        RefreshUI();
        ShowRewardStep(type, value, MasterDatas.GetWord("att_reward_popup_title"), onCloseCb);
    }
}
