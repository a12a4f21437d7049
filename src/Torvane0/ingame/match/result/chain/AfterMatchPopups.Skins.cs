/*
 * Holds the steps that show skins won in a match: boss gifts, skins carried home from treasure,
 * and changes of look that a skin has unlocked. The two static methods work through callbacks, and
 * the private steps wrap them in Briefly or UntilAnswered to make them awaitable. When there is no
 * skin to show, the callback runs at once so the chain moves on.
 */
namespace Torvane0.Ingame.Result;

partial class AfterMatchPopups
{
    public static void ShowPopIfGotIngameRewardSkin(BossSkinGift gift, Action onCompletedAnimCb)
    {
        var skinId = gift.SkinId;
        if (skinId < 1)
        {
            onCompletedAnimCb();
            return;
        }

        Open<PopupCoin>(onCompletedAnimCb, popup =>
        {
            // True when the popup for a fully changed skin was shown or the skin has no changed
            // form. The extra description then appears, unless the gift is a replacement.
            var isLast = PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId, null) || !SkinService.GetSkin(skinId).HasChangedSkin;
            if (isLast && !gift.IsReplacement)
                popup.InitWithAdditionalDesc(RewardType.Skin, skinId, MasterDatas.GetWord("add_desc_boss_reward_skin"));
            else
                popup.Init(RewardType.Skin, skinId, false);
            popup.OkEvent += onCompletedAnimCb;
        });
    }

    /// <summary>Shows skins that the player has kept, each when the popup of the one before has closed.</summary>
    public static void ShowTreasureSkinReward(List<int> skinIdList, string message, Action onAfterCb)
    {
        // Matches a list with at least one id and splits off the first. The recursion ends on the
        // empty rest, which is where onAfterCb runs.
        if (skinIdList is not [var skinId, .. var rest])
        {
            onAfterCb();
            return;
        }

        Open<PopupMaskReward>(onAfterCb, popup =>
        {
            popup.Init(message, SkinService.GetSkin(skinId), null);
            // Both buttons do the same. The next skin opens from the Hide callback, so two of
            // these popups do not overlap.
            popup.OkEvent = popup.NoEvent = () => popup.Hide(() => ShowTreasureSkinReward(rest, message, onAfterCb));
            if (DebugService.AutoPilot.IsNow)
                popup.AfterEvent += popup.OkEvent;
        });
        // Runs straight after the skin popup is opened, without waiting for it to close.
        OfferNewLooks(skinId);
    }

    private static void OfferNewLooks(int skinId)
    {
        PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId, null);
        PopupGachaSkinMax.ShowSkinEvolvePopIfEnable(skinId, null, null);
    }

    private Task ShowPopIfGotInfectionRewardSkin() => Briefly(
        WaitUntilType.ShowPopIfGotInfectionRewardSkin, done => ShowPopIfGotIngameRewardSkin(entity.InfectionSkin, done));

    private Task ShowPopIfGotTreasureSkin() => Briefly(
        WaitUntilType.ShowPopIfGotTreasureSkin, done => ShowTreasureSkinReward(skinIdFromTreasureList, "限定スキンの持ち帰りに成功！", done));

    private Task ShowPopIfBlueKeySkinChanges() => UntilAnswered(
        done => PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(ThisMatch.Field?.BlueKeySkinId ?? 0, done));

    private async Task ShowPopIfGotTowerExBossRewardSkin()
    {
        if (ThisMatch.MapType != OfflineMapType.TowerEx || !entity.IsWin)
            return;

        // Logged for each won extra boss stage, even when it gave no skin.
        AnaLogType.ClearTowerEx.LogEvent(TowerService.CurrentFloor);
        await Briefly(
            WaitUntilType.ShowPopIfGotTowerExBossRewardSkin, done => ShowPopIfGotIngameRewardSkin(entity.TowerExSkin, done));
    }
}
