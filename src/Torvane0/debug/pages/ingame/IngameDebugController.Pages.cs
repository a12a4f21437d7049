/*
 * Fills the pages of the in-match debug menu. An item either calls a hook that the match's driver
 * has set on this controller, or changes a value in DebugService that game code can look up. Hooks
 * are handed over by value when a page method runs, so one assigned later does not reach items
 * that were already added. Some hooks serve two pages, so a change to one in the driver shows up
 * in both places.
 */
namespace Torvane0.Debugging;

partial class IngameDebugController
{
    /// <summary>
    /// Written to HumanSpeed by the speed toggle, whose off value is 0.
    /// </summary>
    private const float FastSpeed = 10;

    /// <summary>
    /// Lists the active maps; a tap starts the match scene anew on the chosen one. The top menu
    /// makes this page reachable offline only.
    /// </summary>
    private static void SetCategoryMapChange(MWDebugMenuList menu)
    {
        foreach (var map in MasterDatas.GetVs100ActiveMapList())
        {
            menu.AddItem($"{map.MapId}.{map.Title}", () =>
            {
                // The map id is set before the load, so the choice is already in place when the
                // scene starts.
                IngameService.SetMapId(map.MapId);
                SceneType.Ingame.Load();
            });
        }
    }

    private void SetCategoryPlayer(MWDebugMenuList menu)
    {
        menu.AddItem("[x]メニューを閉じる", CloseMenu);
        // The win item is left out in the "prd" environment. The check runs when the page is
        // filled, not at the tap.
        if (DebugService.Photon.Environment != "prd")
            menu.AddItem("勝利", OnTapWinCB);
        menu.AddItem("死亡", OnTapSuicideCB);
        menu.AddItem("全滅", OnTapSuicideAllCB);
        menu.AddItem("ヴォルゲ化", OnTapChangeToBlue);
        // Adding the delegate to itself gives one that calls the hook twice in a row, so one tap
        // causes two deaths. If the hook is null the sum is null too, just as for the single item
        // above.
        menu.AddItem("死亡*2(V蘇生受付時間ゼロ)", OnTapSuicideCB + OnTapSuicideCB);
        menu.AddItem("蘇生", OnTapReviveCB);
        menu.AddSwitch("無敵", () => DebugService.IsInvincible);
        menu.AddSwitch("壁抜", () => DebugService.IsWalkThrough);
        // Any speed above 0 counts as on, so a value typed into the speed field of the その他 page
        // also shows here as on. Switching on replaces that value with FastSpeed, and switching
        // off writes 0.
        menu.AddToggleItem("高速", DebugService.HumanSpeed > 0, isOn => DebugService.HumanSpeed = isOn ? FastSpeed : 0);
        menu.AddSwitch("自動運転", () => DebugService.IsAIWalk);
        menu.AddItem("所持ドデカ旗追加", OnTapBigFlagPlus);
        menu.AddSwitch("オーラ強制OFF", () => DebugService.IsSkipAura);
    }

    private void SetCategoryTreasure(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("宝箱確率", SetCategoryTreasureBox);
        menu.AddItem("宝箱300開封", Closing(OnTapGetTreasures));
        menu.AddItem("チェック300取得", Closing(OnTapGetCheckObjects));
        menu.AddSwitch("青鍵出現率超UP", () => DebugService.IsBlueKeyTooMuch);
        menu.AddItem("財宝ステージ宝箱開封数+5", OnTapAddTreasure);
    }

    private void SetCategoryTowerBoss(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("階層変更", SetCategoryTower);
        // Uses the same hook as the flag item of the race page, so the driver's handler has to
        // suit both modes.
        menu.AddItem("[遺跡]すべての財宝を調べる", Closing(OnTapCheckAll));
        menu.AddItem("バルブ/氷像貢献度最大", Closing(OnTapCompleteValves));
        menu.AddSwitch("拡散弾停止", () => DebugService.IsDisableTowerBossFlower);
        menu.AddSwitch("雷球停止", () => DebugService.IsDisableTowerBossBall);
        menu.AddSwitch("落雷停止", () => DebugService.IsDisableTowerBossThunder);
    }

    private void SetCategoryDravikFive(MWDebugMenuList menu)
    {
        menu.AddSwitch("ギミック操作加速", () => DebugService.MapGimmick.IsGimmickSpeedUp);
        // The same hook as on the tower page; valves and ice statues are completed by one handler
        // in both modes.
        menu.AddItem("バルブ/氷像貢献度最大", Closing(OnTapCompleteValves));
        menu.AddItem("ゲートパネル貢献度最大", Closing(OnTapCompleteGatePanels));
        menu.AddItem("救助人数+1", OnTapAddRescueCB);
        menu.AddSwitch("最終リザルト後にホームに戻さない", () => DebugService.DravikFive.IsSkipFinalResultToHome);
        menu.AddSwitch("蘇生待ちで他に誰も居なくても即終了しない", () => DebugService.IsSkipGameOverWhenNoOtherSurvivors);
        menu.AddSwitch("動画ボタン必ず出現", () => DebugService.DravikFive.IsAppearVideoButton);
        menu.AddSwitch("強制ドラヴィクV", () => DebugService.DravikFive.IsForceSuccess);
    }

    private void SetCategoryRace(MWDebugMenuList menu)
    {
        var race = DebugService.Race;
        menu.AddItem("フラッグ取得済", Closing(OnTapCheckAll));
        menu.AddSwitch("アイテム使用先表示", () => race.IsVisibleItemUse);
        // The treasure setup for races goes along as the switch's callback, because this flag
        // concerns which items appear.
        menu.AddSwitch("攻撃アイテムのみ出現", () => race.IsAttackItemOnly, TreasureService.InitializeOnRace);
        AddReadOut("進捗可視化", RaceVisibleParamType.Progress);
        AddReadOut("順位可視化", RaceVisibleParamType.RacePlace);

        // Both read-outs share one enum value, so at most one is active. Switching on RacePlace
        // while Progress is stored replaces it, and switching either off stores None.
        void AddReadOut(string title, RaceVisibleParamType type) => menu.AddToggleItem(
            title, race.VisibleParamType == type, isOn => race.VisibleParamType = isOn ? type : RaceVisibleParamType.None);
    }

    private void SetCategoryOthers(MWDebugMenuList menu)
    {
        menu.AddToggleItemInvisibleIngameDebugMenu();
        menu.AddItem("ヴォルゲ追加", OnTapAddBlueCB);
        menu.AddSwitch("ヴォルゲ移動可能", () => DebugService.CanUpdateDirectionByGrid);
        menu.AddSwitch("青霧拡大OFF", () => DebugService.IsForceStopBarrier);
        // The input starts at 0, not at the present progress of the fog, and the number entered
        // goes straight to the driver's hook.
        menu.AddInputItem("青霧進行度", 0, OnTapBarrierExpand);
        menu.AddField("人間移動速度倍率", () => DebugService.HumanSpeed);
        menu.AddSwitch("FPS表示", () => DebugService.CanShowFPS);
        // Unlike the hooks above, this one is looked up at the moment of the tap, so a handler set
        // after the page was filled still runs. Without a handler the tap does nothing.
        menu.AddItem("アナウンスログ削除", () => DebugService.Ingame.OnDeleteAnnounceLog?.Invoke());
        menu.AddField("RPCを送れなくなる確率", () => DebugService.Photon.RateCannotSendRPC);
        menu.AddField("OnPhotonSerializeView同期ロス頻度(n回目に成功)", () => DebugService.Photon.LossPerCountOnPhotonSerialize);
    }
}
