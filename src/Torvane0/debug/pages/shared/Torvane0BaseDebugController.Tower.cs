/*
 * Builds the tower page, which edits tickets, cleared floors and reward flags and can start any
 * listed floor directly. Number inputs share Setting, which turns a write into an action that also
 * saves and notifies. The map pages lead through a confirmation to StartFloorAsync, which hands
 * its choice to the in-game scene through static service state.
 */
namespace Torvane0.Debugging;

partial class Torvane0BaseDebugController
{
    protected void SetCategoryTower(MWDebugMenuList menu)
    {
        var term = TowerService.GetCurrentTerm();
        menu.AddCategoryItem("財宝", SetCategoryTreasureTower);
        menu.AddCategoryItem("七曜", SetCategoryDailyTower);
        menu.AddCategoryItem("開始時間にする", page => ListStartTimes(page, MasterDatas.List<TowerTermEntity>()));
        // The item exists only while a tower is selected. The local copy keeps the input tied to
        // the tower named in its title, even if the selection changes later.
        if (TowerService.SelectedTower is { } selectedTower)
        {
            menu.AddInputItem($"踏破階層({selectedTower.Name})", TowerService.GetCleardTowerFloor(term.id, selectedTower),
                Setting<PlayerTowerDetailEntity>(floor => TowerService.ClearToFloor(selectedTower, floor)));
        }
        menu.AddCategoryItem("プレーヤーデータ確認", ListTowerProgress);
        // The type argument decides which table is saved, so it must match the row that the lambda
        // writes.
        menu.AddInputItem("所持チケット", TowerService.GetCurTowerTicket(), Setting<PlayerTowerTermEntity>(tickets =>
        {
            var row = TowerService.GetCurrntPlayerTerm();
            row.Ticket = tickets;
            PlayerDatas.AddIfEnable(row);
        }));
        menu.AddItem("報酬受取状況リセット", () =>
        {
            ChangeAll<PlayerTowerDetailEntity>(row => row.IsReceived = false);
            Notify("受取状況をリセットしました");
        });
        menu.AddItem("宝探しゲームリセット", () =>
        {
            Wipe<PlayerTreasureSearchEntity>();
            Notify("宝探しゲームをリセットしました");
        });
        menu.AddSwitch("スキップチュートリアル表示済", () => Player.HasShownSkipTutorial);
        // Writes the floor kept on the player record, which is separate from the
        // PlayerTowerDetailEntity rows.
        menu.AddInputItem(
            "PlayerEntity進捗更新(旧方式)", Player.MaxCleardTowerFloor, Setting<PlayerEntity>(floor => Player.MaxCleardTowerFloor = floor));
        foreach (var tower in TowerService.GetTowersInTerm(term))
            menu.AddCategoryItem($"マップ選択: {tower.Name}", page => ListFloors(page, tower));
        menu.AddSwitch("開始時説明ポップスキップ", () => DebugService.Ingame.CanSkipTowerInitialDescription);
    }

    /// <summary>An input's action that writes the number, saves the table and says so.</summary>
    protected Action<int> Setting<T>(Action<int> write) where T : CommonPlayerEntity => value =>
    {
        // The write must come before the save, or the old value would be stored. Entering 12
        // writes 12, saves the table of T and then shows the notice with 12.
        write(value);
        Save<T>();
        Notify($"{value}に設定しました");
    };

    private void ListTowerProgress(MWDebugMenuList menu)
    {
        menu.AddItem("全削除", () =>
        {
            Wipe<PlayerTowerTermEntity>();
            Wipe<PlayerTowerDetailEntity>();
            // Closing the menu keeps the list below from still showing rows that were just wiped.
            CloseMenu();
        });
        foreach (var row in PlayerDatas.List<PlayerTowerDetailEntity>())
            menu.AddItem($"[{row.TermId},{row.TowerId},{row.Floor}] clear:{row.IsCleard} receive:{row.IsReceived}");
    }

    private void ListFloors(MWDebugMenuList menu, TowerEntity tower)
    {
        foreach (var detail in TowerService.GetTowerDetails(tower))
        {
            // A floor gets one item per map, so three maps give three items. The Ex flag of the
            // map sets both the label and the offline map type.
            foreach (var mapId in detail.MapIds)
            {
                var isEx = MasterDatas.GetMap(mapId).IsTowerBossEx();
                var floor = $"{(isEx ? "(Ex)" : "")}{tower.Name}{detail.Floor}F";
                menu.AddItem($"{floor} - {mapId}", () =>
                    Confirm($"{floor}に挑戦します", () => StartFloorAsync(tower, detail.Floor, mapId, isEx).Forget()));
            }
        }
    }

    private async Task StartFloorAsync(TowerEntity tower, int floor, int mapId, bool isEx)
    {
        CloseMenu();
        // Starts the retry count afresh, so that a count from an earlier run does not carry over.
        TowerService.RetryCount = 0;
        IngameService.CurOfflineMapType = isEx ? OfflineMapType.TowerEx : OfflineMapType.TowerNormal;
        (TowerService.SelectedTower, TowerService.CurrentFloor, TowerService.CachedMapId) = (tower, floor, mapId);
        Multiplayer.LocalPlayer.SetIsInfection(false);
        IngameService.SetMapId(0);
        // Awaited so that the disconnect finishes before offline mode is switched on. The scene is
        // loaded last, when the tower, floor, map and mode are all in place.
        await PhotonNetworkExtension.DisconnectAsync();
        Multiplayer.IsOffline = true;
        SceneType.Ingame.Load();
    }
}
