/*
 * Adds up the players' progress on valves and gate panels, picks the blue key box that appears,
 * and sets out chests and doors on boss stages. Progress is stored per player in IngamePlayerInfo
 * and summed when asked for. InitBlueKeyTreasureBoxAsync has to gather the boxes before
 * RefreshBlueKeyTreasures can show one, and both go by the index held in BlueKeyService.
 * InitBossTreasures finds a single row and spreads its chests, and sometimes a door, along it.
 */
namespace Torvane0.Ingame;

// What players work towards together, and what they are rewarded with.
partial class GridController
{
    private const int BossBoxProgress = 25;
    private const int BossBoxRowsBelowView = 5;

    private JudgeVirusState _judgeVirusState;

    private enum JudgeVirusState { None, OK, NG }

    public int CalcValveProgress(int valveId) => SumOverPlayers(valveId, static info => info.ValveDic);

    public int CalcGatePanelProgress(int gatePanelId) => SumOverPlayers(gatePanelId, static info => info.GatePanelDic);

    /// <summary>
    /// TrueForAll is true for an empty list, so a map without valves passes as soon as the
    /// countdown is over.
    /// </summary>
    public bool IsCompletedValves() => IngameService.HasCompletedCountDown && Valves.TrueForAll(static valve => valve.IsCompleted);

    private async Task InitBlueKeyTreasureBoxAsync(CancellationToken ct)
    {
        _blueKeyTreasures = GetComponentsInChildren<BlueKeyTreasureBox>(includeInactive: true);
        if (_blueKeyTreasures.DistinctBy(box => box.Id).Count() < _blueKeyTreasures.Count)
            DebugService.ShowDebugPop("マップ作成エラー", "青カギの宝箱のID重複をしています");

        Draw();
        foreach (var box in _blueKeyTreasures)
        {
            box.CurGrid = new GridCell(box.AnchoredPosition);
            box.Init(IngameService.CurMapEntity);
            box.SetActive(false);
        }

        // Outside this event the boxes stay hidden, as the loop above left them.
        if (!SpecialEventService.IsNow(SpecialEventType.KeyFes))
            return;

        // A guest may be here before the master has drawn, and become master himself.
        while (!BlueKeyService.IsDrawn)
        {
            await Wait.NextFrame(ct);
            if (Multiplayer.IsMasterClient && !BlueKeyService.IsDrawn)
                Draw();
        }

        // The drawn number is compared with box ids, not with places in the list. Two boxes
        // sharing an id would both appear, which is why duplicates are reported above.
        foreach (var box in _blueKeyTreasures)
            box.SetActive(box.Id == BlueKeyService.IndexTreasureBlueKey);

        void Draw() => BlueKeyService.IndexTreasureBlueKey = Rng.Range(0, _blueKeyTreasures.Count);
    }

    /// <summary>Shows only the box that was drawn.</summary>
    public void RefreshBlueKeyTreasures(Action<TreasureReward>? onGetTreasureCB)
    {
        foreach (var box in _blueKeyTreasures)
        {
            box.SetActive(box.Id == BlueKeyService.IndexTreasureBlueKey);
            box.OnGetTreasureCB = onGetTreasureCB;
        }
    }

    /// <summary>Lays the rewards of a boss stage across the view.</summary>
    public void InitBossTreasures()
    {
        if (!IsExBossMap)
            return;

        var centre = _tilemapGround.WorldToCell(Camera.Main?.ScreenToWorld(Vector3.Zero) ?? default);
        var row = FindBossTreasureRow(centre);
        GridCell At(int offset) => new(centre.X + offset, row);

        if (IngameService.CurOfflineMapType == OfflineMapType.ExEx)
        {
            AddExExTreasure(At(0));
            return;
        }

        var hasDoor = SpecialEventService.IsNow(SpecialEventType.ExExStage) && IngameService.CurMapEntity.IsNormal();
        if (hasDoor)
            GoalDoors.Add(GenerateDoor(At(-3), DoorType.ExBoss));
        // Neighbours stand two cells apart and the set is centred either way. With the centre at X
        // 10, the door is at 7 and the chests at 9, 11 and 13; without a door the chests are at 8,
        // 10 and 12.
        foreach (var offset in hasDoor ? [-1, 1, 3] : (int[])[-2, 0, 2])
            AddExTreasure(At(offset));
    }

    public void AddExTreasure(GridCell target) =>
        Place(PrefabsType.gimmick_treasure_gold, target, Treasures).ProgressMaxValue = BossBoxProgress;

    public void AddExExTreasure(GridCell target) =>
        Place(PrefabsType.gimmick_treasure_exex, target, Treasures).ProgressMaxValue = BossBoxProgress;

    /// <summary>The caller adds it to <see cref="GoalDoors"/>. In a fortress, opening it lets a monster out.</summary>
    public GoalDoor GenerateDoor(GridCell target, DoorType type)
    {
        var door = Place<GoalDoor>(PrefabsType.gimmick_door_boss, target);
        door.Init(type, target);
        // The monster is chosen when the door opens, from the size of Blues at that moment.
        // AddNextBlue makes it on the master only, and RaiseJoinPlayer brings it in through the
        // event dispatcher.
        if (TowerService.SelectedTower?.GameModeType == TowerGameModeType.Fortress)
            door.OnOpenJustOnce = () => AddNextBlue(RaiseJoinPlayer);
        return door;
    }

    /// <summary>Decided once for the match.</summary>
    public bool CanGetVirus()
    {
        // None means not yet asked. The first call fixes the answer, and a missing MyChara counts
        // as not official, so asking before the character exists settles it that way.
        if (_judgeVirusState == JudgeVirusState.None)
            _judgeVirusState = MasterDatas.CanGetVirus(MyChara is { IsOfficial: true }) ? JudgeVirusState.OK : JudgeVirusState.NG;
        return _judgeVirusState == JudgeVirusState.OK;
    }

    /// <summary>
    /// Each player holds only their own share, so counters of 300 and 450 under one id give 750.
    /// The selector lets valves and gate panels use the same loop.
    /// </summary>
    private static int SumOverPlayers(int id, Func<IngamePlayerInfo, Dictionary<int, int>> counters)
    {
        var sum = 0;
        foreach (var info in IngameCharaService.PlayerInfos)
            sum += counters(info).GetValueIfEnable(id);
        return sum;
    }

    // Just above the lowest free cell: there is room to walk up to the boxes, and none falls on whoever stands on the goal.
    private int FindBossTreasureRow(Vector2Int centre)
    {
        // Climbs from five rows below the centre, testing the cell under each row, two columns to
        // the left. With the centre at Y 20, row 15 tests Y 14; if that is wall and Y 15 is free,
        // the result is 16. Other columns are not tested.
        for (var row = centre.Y - BossBoxRowsBelowView; row < _mapOrigin.Y + _mapSize.Y; row++)
        {
            if (!IsExistsWall(new GridCell(centre.X - 2, row - 1)))
                return row;
        }

        // Nothing free up to the top of the map: the player's own row is used, or the centre row
        // without a player.
        return MyChara?.CurGrid.Y ?? centre.Y;
    }
}
