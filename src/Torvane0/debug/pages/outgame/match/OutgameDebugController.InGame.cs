/*
 * Fills the battle pages: general battle settings, matching, Photon networking and treasure boxes.
 * Nearly every entry just sets a DebugService value, which takes effect only where other code
 * reads it.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryInGame(MWDebugMenuList menu)
    {
        menu.AddToggleItemInvisibleIngameDebugMenu();
        menu.AddCategoryItem("Photon", SetCategoryNetwork);
        menu.AddCategoryItem("トレジャー", SetCategoryTreasure);
        menu.AddField("総人間プレイヤー人数(NPC含む)", () => DebugService.Ingame.TotalPlayerCount);
        menu.AddField("青霧のデフォルト進行度", () => DebugService.MapGimmick.DefaultBarrierLength);
        menu.AddField("自機の青霧耐久値", () => DebugService.MapGimmick.MyBarrierLifeTime);
        // Edited as a value, not switched on and off, in spite of its Is prefix.
        menu.AddField("NPCのスキン種類数", () => DebugService.IsVariateSizeNpcSkin);
        menu.AddSwitch("NPCの経路探索をやめる", () => DebugService.IsNpcStopSearchRoad);
        menu.AddSwitch("開始後数秒で自動 勝利", () => DebugService.Ingame.CanAutoWin);
        menu.AddSwitch("開始後数秒で自動 敗北", () => DebugService.Ingame.CanAutoLose);
    }

    /// <summary>
    /// Kept apart from SetCategoryInGame, which does not link to it.
    /// </summary>
    private static void SetCategoryMatching(MWDebugMenuList menu) =>
        menu.AddSwitch("マッチング画面を本番UIにする", () => DebugService.Matching.IsMatchRoomPrdUI);

    private static void SetCategoryNetwork(MWDebugMenuList menu)
    {
        // Loads another scene instead of changing a setting.
        menu.AddItem("Photon監視ツール", () => SceneType.PhotonCheck.Load());
        menu.AddField("PhotonChannel", () => DebugService.Photon.DummyChannel);
        menu.AddField("PhotonのSendRate書き換え", () => DebugService.PhotonSendRate);
        menu.AddSwitch("カスタムプロパティ同期OFF", () => DebugService.IsDisableCustomPropertySync);
        menu.AddSwitch("強制オフラインモード", () => DebugService.IsForceOfflineMode);
        menu.AddSwitch("マッチング時開始でなく切断", () => DebugService.IsForceDisconnect);
        // The toggle stands for a string: only "prd" shows as on, and switching off writes "dev"
        // whatever was there before. It has its own callback because a plain switch cannot map
        // those two texts.
        menu.AddToggleItem("(危険)Photon接続を本番へ", DebugService.Photon.Environment == "prd",
            isOn => DebugService.Photon.Environment = isOn ? "prd" : "dev");
        menu.AddSwitch("フレンドマッチで公開後も他人が入ってこない", () => DebugService.IsFriendOnlyMatch);
        menu.AddSwitch("強制ロビー参加スキップ", () => DebugService.Photon.IsForceSkipJoinLobby);
        menu.AddSwitch("マスタスイッチブロック", () => DebugService.Photon.IsSkipMasterSwitch);
        // Adds its entries to this same page, below the ones above, rather than opening another.
        SetCategoryPhoton(menu);
    }

    private void SetCategoryTreasure(MWDebugMenuList menu)
    {
        // The odds get a page of their own, while the switches below force an outcome outright.
        menu.AddCategoryItem("宝箱確率", SetCategoryTreasureBox);
        menu.AddSwitch("宝箱からスキンしか出ない", () => DebugService.IsForceGetTreasureSkin);
        menu.AddSwitch("宝箱トブリク化100%", () => DebugService.Treasure.IsForceTobrik);
        menu.AddSwitch("宝箱トブリク2化100%", () => DebugService.Treasure.IsForceTobrik2);
        menu.AddSwitch("宝箱プレゼント化100%", () => DebugService.Treasure.IsForcePresentBox);
        menu.AddSwitch("みんなウイルスドロップする", () => DebugService.IsForceGetVirus);
    }
}
