/*
 * Turns what a map was laid out with into live gimmicks. Take collects the markers of one type and
 * destroys them, Place builds a gimmick on a marker's cell and enters it in the list given, and
 * the Init methods join the two and carry over ids and states. Rail tiles and prison doors are not
 * replaced but stay in the map. InitGimmicks runs its steps in a fixed order; treasures, rails and
 * laser statues are not among them and need calls of their own.
 */
namespace Torvane0.Ingame;

// Markers become live gimmicks.
partial class GridController
{
    public void InitTreasures(Action<TreasureBox>? onAdded)
    {
        foreach (var cell in TakeCells<TreasureBox, TreasureTile>())
        {
            var box = Place(PrefabsType.gimmick_treasure, cell, Treasures);
            // When two objects share a cell, the first keeps the entry in ObjectsDic, though both
            // boxes are in Treasures.
            ObjectsDic.TryAdd(cell.Position, box);
            onAdded?.Invoke(box);
        }
    }

    public void InitRails(Action<Trolley>? onComplete)
    {
        _railEnds = GetComponentsInChildren<RailTile>().FindAll(rail => rail.IsEndPoint);
        // An end whose trolley is still alive is passed over, so a repeated call only fills the
        // gaps.
        foreach (var end in _railEnds.Where(end => !end.StationTrolley.IsAlive))
        {
            var trolley = end.StationTrolley = Place<Trolley>(PrefabsType.gimmick_trolley, end.CurGrid);
            // Each end gets a trolley, but only the one at a first station starts out active.
            trolley.SetActive(end.IsFirstStation);
            onComplete?.Invoke(trolley);
        }
    }

    public void AddHideBox(HideBoxTile t) => AddHideBox(t.CurGrid, t.Index, t.IsHorror);

    public void AddHideBox(GridCell g, int index = 0, bool isHorror = false)
    {
        var locker = Place(PrefabsType.gimmick_locker, g, HideBoxes);
        (locker.IsHorror, locker.Index) = (isHorror, index);
        ObjectsDic.TryAdd(g.Position, locker);
    }

    public void AddFloorSwitch(TileFloorSwitch tileFloorSwitch)
    {
        var plate = Place(PrefabsType.gimmick_floor_switch, tileFloorSwitch.CurGrid, FloorSwitches);
        (plate.Id, plate.IsHidden) = (tileFloorSwitch.DoorId, tileFloorSwitch.IsHidden);
    }

    public void AddPushable(GridCell g) => Place(PrefabsType.gimmick_statue, g, Pushables);

    public void RefreshFloorSwitches()
    {
        foreach (var plate in FloorSwitches)
            plate.RefreshIsOn();
    }

    /// <summary>
    /// Gate panels must come before goal gates, because InitGoalGates looks up its panel in
    /// GatePanels by id.
    /// </summary>
    private void InitGimmicks()
    {
        InitVirusBoxes();
        InitBigFlags();
        InitPushables();
        InitTNT();
        InitSpinStatue();
        InitPrisonDoors();
        InitHideBoxes();
        InitValves();
        InitSwitchConsoles();
        InitGatePanels();
        InitGoalGates();
    }

    private void InitVirusBoxes()
    {
        // In other modes the markers are still destroyed, but no box takes their place.
        foreach (var marker in Take<VirusBoxTile>(onlyIf: VorgelGameMode.Gati.IsNow()))
        {
            var box = Place(PrefabsType.gimmick_virus_box, marker.CurGrid, VirusBoxes);
            box.State = marker.IsDefault ? VirusBoxState.Appeard : VirusBoxState.Hidden;
            ObjectsDic.TryAdd(marker.CurGrid.Position, box);
        }
    }

    private void InitPushables() => TakeCells<PushableObject, PushableTile>().ForEach(AddPushable);

    private void InitTNT() => Take<TNTTile>(onlyIf: IsLonely).ForEach(marker => Place(PrefabsType.gimmick_tnt, marker.CurGrid, TNTs));

    private void InitSpinStatue()
    {
        foreach (var marker in Take<SpinStatueTile>(onlyIf: IsLonely))
            Place(PrefabsType.gimmick_spin_statue, marker.CurGrid, SpinStatues).SpinNum = marker.SpinNum;
    }

    private void InitPrisonDoors()
    {
        // The plates are registered before any door's Init runs.
        Take<TileFloorSwitch>().ForEach(AddFloorSwitch);
        PrisonDoors.AddRange(GetComponentsInChildren<PrisonDoor>(includeInactive: true));
        PrisonDoors.ForEach(door => door.Init());
    }

    private void InitHideBoxes()
    {
        // A locker laid directly in the map is replaced by a new one with index 0 and no horror;
        // only a HideBoxTile carries those two values over.
        Take<HideBox>().ForEach(laid => AddHideBox(laid.CurGrid));
        Take<HideBoxTile>().ForEach(AddHideBox);
    }

    private void InitValves() =>
        Take<ValveTile>().ForEach(marker => Place(PrefabsType.gimmick_valve, marker.CurGrid, Valves).Id = marker.Id);

    private void InitSwitchConsoles()
    {
        foreach (var marker in Take<SwitchConsoleTile>())
        {
            var console = Place(PrefabsType.SwitchConsole, marker.CurGrid, _switchConsoles);
            (console.Id, console.Type, console.IsOn) = (marker.Id, marker.Type, marker.IsOn);
        }
    }

    private void InitGatePanels()
    {
        foreach (var marker in Take<GatePanelTile>())
            Place(PrefabsType.gimmick_gate_panel, marker.CurGrid, GatePanels).Init(marker.Id);
    }

    private void InitGoalGates()
    {
        var template = IngameService.CurrentGameMode.IsRace() ? PrefabsType.gimmick_race_startgoal : PrefabsType.gimmick_goal_gate;
        foreach (var marker in Take<GoalGateTile>())
        {
            var gate = Place(template, marker.CurGrid, GoalGates);
            gate.IsFront = marker.IsFront;
            // The gate gets null when no panel has its id.
            gate.Init(GatePanels.Find(panel => panel.Id == marker.Id));
        }
    }

    private void InitLaserStatue()
    {
        foreach (var marker in Take<LaserStatueTile>(onlyIf: IsLonely))
            Place(PrefabsType.gimmick_laser_statue, marker.CurGrid, LaserStatues).Data.Value = new(marker.Id, marker.DefaultDirection);
    }

    /// <summary>Destroys every T on the map, and hands them over for their last frame unless they are not wanted.</summary>
    private List<T> Take<T>(bool onlyIf = true) where T : Component
    {
        // A destroyed node can still be found until it is really gone, so those on their way out
        // are skipped and no marker is handed over twice.
        var found = GetComponentsInChildren<T>(includeInactive: true).FindAll(item => !item.IsDestroying);
        found.ForEach(item => item.Node.Destroy());
        // The condition is tested after the destruction: false means that the markers vanish
        // without a replacement, not that they stay.
        return onlyIf ? found : [];
    }

    /// <summary>
    /// Both kinds are read into one list before anything is placed. A new gimmick is put under the
    /// same node as the laid ones, so a lazy search could take it for one of them.
    /// </summary>
    private List<GridCell> TakeCells<TLaid, TMarker>() where TLaid : BasePhotonObject where TMarker : TilePrefab =>
        [.. Take<TLaid>().Select(laid => laid.CurGrid), .. Take<TMarker>().Select(marker => marker.CurGrid)];

    /// <summary>
    /// Throws when the template yields no T, so a wrong template stops the set-up at once. The cell
    /// is set before the gimmick enters the registry, so a search there never meets one without its
    /// place.
    /// </summary>
    private T Place<T>(PrefabsType template, GridCell cell, List<T>? registry = null) where T : BasePhotonObject
    {
        var gimmick = template.InstantiateThis<T>(Node) ?? throw new InvalidOperationException($"{template} is no {typeof(T).Name}.");
        gimmick.CurGrid = cell;
        registry?.Add(gimmick);
        return gimmick;
    }
}
