/*
 * Pays the treasure of a beaten boss and then hands over to the callback that leaves the room. One
 * entry point asks first and then draws a skin or an item; the other grants a configured boss skin
 * at once. The grant helpers pay through RewardService before they open a popup, so the popup only
 * reports what has been paid. Both routes end in LeaveAfter, where a null popup means there is
 * nothing to close and the callback runs immediately.
 */
namespace Torvane0.Database.Service;

// The treasure that a beaten boss leaves. Closing its popup leaves the room.
partial class RewardApplyService
{
    public static void ApplyRewardExStage(Action? onTapLeaveRoom)
    {
        var text = MasterDatas.GetWord("pop_desc_ex_treasure");
        if (IngameService.CurOfflineMapType == OfflineMapType.ExNormal
            && SpecialEventService.IsNow(SpecialEventType.ExExStage)
            && !IngameService.CurMapEntity.IsQuellin())
            text += $"\n{MasterDatas.GetWord("pop_desc_ex_treasure_additional")}";
        PopupCommon.Show(PopupCoin.DefaultTitle, text, GlobalWord.Cancel, "開ける", () => OpenExTreasure(onTapLeaveRoom));
    }

    public static void ApplyRewardExExStage(Action? onTapLeaveRoom)
    {
        AnaLogType.win_exex.LogEvent();
        LeaveAfter(GrantBossSkin((int)MasterDatas.GetParam("skin_id_exex_boss", 0)), onTapLeaveRoom);
    }

    private static void OpenExTreasure(Action? onTapLeaveRoom)
    {
        var reward = MasterDatas.GetBossReward(!ApplicationExtension.IsPrd && DebugService.IsBossRewardRareOnly);
        // TakeQuellinSkin uses up a one-time flag, so it is called only when the draw is a skin;
        // if it yields null, the drawn id stands.
        var popup = reward.RewardType == RewardType.Skin
            ? GrantBossSkin(TakeQuellinSkin() ?? reward.RewardValue)
            : GrantBossItem(reward.RewardType, reward.RewardValue);
        LeaveAfter(popup, onTapLeaveRoom);
        MasterDatas.PlayItemGetSeIfEnableAsync(TreasureType.Skin).Forget();
    }

    /// <summary>The first skin won on a Quellin map is always Quellin's own.</summary>
    private static int? TakeQuellinSkin()
    {
        if (!IngameService.CurMapEntity.IsQuellin() || PlayerDatas.PlayerEntity.HasQuellinFromExStage)
            return null;
        PlayerDatas.PlayerEntity.HasQuellinFromExStage = true;
        return (int)MasterDatas.GetParam("quellin_ex_skin_id", 456);
    }

    /// <summary>A skin of which the player has enough copies gives way to another boss skin; null when there is none.</summary>
    private static PopupCoin? GrantBossSkin(int skinId)
    {
        var isReplaced = SkinService.CanSkinChange(skinId);
        if (isReplaced)
        {
            // The pattern needs at least one candidate. An empty list returns before anything is
            // paid.
            if (MasterDatas.SkinList.FindAll(skin => skin.IsBossReward && MasterDatas.IsUnlock(skin)) is not [_, ..] others)
                return null;
            skinId = others[Rng.Range(0, others.Count)].id;
        }

        RewardService.Pay(settle: null, (RewardType.Skin, skinId));
        var popup = BasePopup.Open<PopupCoin>();
        // The same question as before the payment. False then and true now means that this very
        // copy completed the count, so the player is told about it; a replacement skin gets the
        // plain popup.
        if (!isReplaced && SkinService.CanSkinChange(skinId))
        {
            PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId);
            popup?.InitWithAdditionalDesc(RewardType.Skin, skinId, MasterDatas.GetWord("add_desc_boss_reward_skin"));
        }
        else
        {
            popup?.Init(RewardType.Skin, skinId);
        }

        return popup;
    }

    /// <summary>
    /// The entry that Pay returns replaces the drawn type and value, so the popup describes that
    /// entry.
    /// </summary>
    private static PopupCoin? GrantBossItem(RewardType type, int value)
    {
        (type, value) = RewardService.Pay(settle: null, (type, value))[0];
        var popup = BasePopup.Open<PopupCoin>();
        if (type == RewardType.Ball && BlueBallService.IsLvMax)
            popup?.InitWithForceDesc(type, value, MasterDatas.GetWord("desc_boss_reward_blue_ball"));
        else
            popup?.Init(type, value);
        return popup;
    }

    private static void LeaveAfter(PopupCoin? popup, Action? onTapLeaveRoom)
    {
        if (popup is null)
            onTapLeaveRoom?.Invoke();
        else
            popup.OkEvent += onTapLeaveRoom;
    }
}
