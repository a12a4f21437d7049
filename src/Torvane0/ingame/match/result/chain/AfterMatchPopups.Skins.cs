namespace Torvane0.Ingame.Result;

partial class AfterMatchPopups
{
    /// <summary>Grants and shows a boss's skin, or another boss skin when the player can hold no more of it.</summary>
    public static void ShowPopIfGotIngameRewardSkin(int skinId, Action onCompletedAnimCb)
    {
        if (SkinService.HasOverflow(skinId))
        {
            ShowSubstituteSkin(skinId, onCompletedAnimCb);
            return;
        }

        SkinService.AddPlayerSkin(skinId).Save();
        ShowGrantedBossSkin(skinId, onCompletedAnimCb);
    }

    private static void ShowGrantedBossSkin(int skinId, Action onCompletedAnimCb)
    {
        Open<PopupCoin>(onCompletedAnimCb, popup =>
        {
            if (PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId, null) || !SkinService.GetSkin(skinId).HasChangedSkin)
                popup.InitWithAdditionalDesc(RewardType.Skin, skinId, MasterDatas.GetWord("add_desc_boss_reward_skin"));
            else
                popup.Init(RewardType.Skin, skinId, false);
            popup.OkEvent += onCompletedAnimCb;
        });
    }

    /// <summary>Grants and shows skins, each when the popup of the one before has closed.</summary>
    public static void ShowTreasureSkinReward(List<int> skinIdList, string message, Action onAfterCb)
    {
        if (skinIdList is not [var skinId, .. var rest])
        {
            onAfterCb();
            return;
        }

        Open<PopupMaskReward>(onAfterCb, popup =>
        {
            popup.Init(message, SkinService.GetSkin(skinId), null);
            popup.OkEvent = popup.NoEvent = () => popup.Hide(() => ShowTreasureSkinReward(rest, message, onAfterCb));
            if (DebugService.AutoPilot.IsNow)
                popup.AfterEvent += popup.OkEvent;
        });
        SkinService.AddPlayerSkin(skinId).Save();
        PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId, null);
        PopupGachaSkinMax.ShowSkinEvolvePopIfEnable(skinId, null, null);
    }

    private static void ShowSubstituteSkin(int fullSkinId, Action done)
    {
        if (MasterDatas.List<SkinEntity>().FindAll(skin => skin.IsBossReward && MasterDatas.IsUnlock(skin)).GetRandom() is not { } other)
        {
            done();
            return;
        }

        Open<PopupCoin>(done, popup =>
        {
            popup.Init(RewardType.Skin, other.id, false);
            popup.OkEvent += done;
        });
        if (PlayerDatas.ApplyReward((int)RewardType.Skin, other.id))
            RewardService.SaveData();
        PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(fullSkinId, null);
    }

    private static async Task ShowPopIfGotInfectionRewardSkin()
    {
        if (ThisMatch.Me is not { IsInfection: true } chara || chara.KillCount < InfectionService.GetGoal(chara.SkinId))
            return;

        var skinId = InfectionService.GetRewardSkinId(chara.SkinId);
        await Briefly(WaitUntilType.ShowPopIfGotInfectionRewardSkin, done => ShowPopIfGotIngameRewardSkin(skinId, done));
    }

    private Task ShowPopIfGotTreasureSkin() => Briefly(
        WaitUntilType.ShowPopIfGotTreasureSkin, done => ShowTreasureSkinReward(skinIdFromTreasureList, "限定スキンの持ち帰りに成功！", done));

    private async Task ShowPopIfGotTowerExBossRewardSkin()
    {
        if (ThisMatch.MapType != OfflineMapType.TowerEx || !entity.IsWin)
            return;

        var skinId = TowerService.GetNowTowerCurrentFloor().ExRewardSkinId;
        AnaLogType.ClearTowerEx.LogEvent(TowerService.CurrentFloor);
        Action<int, Action> show = entity.HasGrantedTowerExSkin ? ShowGrantedBossSkin : ShowSubstituteSkin;
        await Briefly(WaitUntilType.ShowPopIfGotTowerExBossRewardSkin, done => show(skinId, done));
    }
}
