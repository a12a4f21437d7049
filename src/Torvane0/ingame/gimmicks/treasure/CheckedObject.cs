/*
 * Places a searchable spot that looks like furniture, or serves as a check point in a race. Sides
 * can be locked one by one, and a searcher's facing is turned round to find the side it stands on.
 * Refresh brings the mode's extra picture up to date: an aura in a ruin tower, or a flag in a
 * race. Each is made on the first refresh that needs it and then reused.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A piece of furniture to search, or a race's check point. Unlike other markers it stays in the map.</summary>
public sealed class CheckedObject : TilePrefab
{
    private const int FurnitureKinds = 3;

    private readonly HashSet<Direction> _lockedSides = [];
    private SpriteRenderer _furniture = null!;
    private Node? _ruinAura;
    private GimmickRaceFlag? _raceFlag;

    public int CheckId
    {
        get;
        set => (field, Node.Name) = (value, $"check_{value}");
    }

    /// <summary>
    /// An id of 0, the default, or below means that the spot has not been set up.
    /// </summary>
    public bool IsInited => CheckId > 0;
    public bool DoesItContainsRuinKey { get; set; }

    /// <summary>Three cells wide, and a wall.</summary>
    public bool IsRaceCheckPoint { get; set; }

    public static bool IsWall(CheckedObject? spot) => spot is { IsAlive: true, IsRaceCheckPoint: true };

    /// <summary>Boards one side up, so that it cannot be searched from there.</summary>
    public void Lock(Direction side)
    {
        // Add returns false for a side that is already locked, so a repeated call does not stack a
        // second mark.
        if (side == Direction.None || !_lockedSides.Add(side))
            return;

        var offset = side.ToVector2() * 0.4f;
        var mark = GimmickArt.Piece("gimmick_check_lock", offset.X, offset.Y + 0.5f, lift: 1);
        // A mark that is shifted sideways is turned to run along the left or right edge.
        mark.Node.LocalAngle = offset.X == 0 ? 0 : 90;
        _furniture.Node.Add(mark);
    }

    public bool IsLocked(Direction dir) => _lockedSides.Contains(dir);

    /// <summary>
    /// A character that faces up stands on the lower side, so the lock to ask for is Down.
    /// </summary>
    public bool IsLockedLookFromChara(Direction dir) => IsLocked(dir.GetReverseDir());

    /// <summary>
    /// Only the row and the distance in X count: at X 5, a check point covers 4, 5 and 6, and
    /// furniture only 5.
    /// </summary>
    public bool IsExists(GridCell nextGrid) => nextGrid.Y == CurGrid.Y && Math.Abs(nextGrid.X - CurGrid.X) <= (IsRaceCheckPoint ? 1 : 0);

    public void Refresh()
    {
        if (GridController.Instance is not { IsAlive: true } field)
            return;

        RefreshOnRuin(field);
        RefreshOnRace(field);
    }

    public void RefreshFor3D(bool isOn)
    {
        _furniture.Node.LocalPosition = GimmickArt.Foot(isOn) - new Vector3(0.5f, 0.5f, 0);
        _furniture.Node.LocalRotation = LongTapObject.UprightRotation(isOn);
    }

    protected override Node Layout() => new("", _furniture = GimmickArt.Piece(null, 0, -0.5f));

    protected override void OnStart()
    {
        // The id picks the picture, so a spot looks the same on every client: id 7 gives picture
        // 1. In a race the furniture stays without a picture.
        if (!IngameService.CurrentGameMode.IsRace())
            _furniture.Sprite = GimmickArt.Load($"gimmick_furniture_{Math.Abs(CheckId) % FurnitureKinds}");

        var order = ThisMatch.Field?.CalcSortOrder(CurGrid.Y) ?? 0;
        foreach (var picture in GetComponentsInChildren<SpriteRenderer>())
            picture.SortingOrder = order + 1;
    }

    private void RefreshOnRuin(GridController field)
    {
        if (!IngameService.CurOfflineMapType.IsTower() || TowerService.SelectedTower?.GameModeType != TowerGameModeType.Ruin)
            return;

        // Drawn one step above the furniture, which OnStart puts at the row's order plus 1.
        if (_ruinAura is null && (_ruinAura = PrefabsType.ParticleGritterHuman.InstantiateThis(Node)) is { } aura)
            aura.GetComponentInChildren<ParticleSystem>()?.SortingOrder = field.CalcSortOrder(CurGrid.Y) + 2;

        // One human who has checked this spot is enough to hide the aura for the whole field.
        _ruinAura?.SetActive(!field.Humans.Exists(human => human.Checks.Contains(CheckId)));
    }

    private void RefreshOnRace(GridController field)
    {
        if (!IngameService.CurrentGameMode.IsRace() || field.MyChara is not { IsAlive: true } me)
            return;

        if (_raceFlag is null)
        {
            // The flag hangs on the field's node, not on this one, so it needs the cell handed
            // over to stand in the right place.
            _raceFlag = PrefabsType.gimmick_race_flag.InstantiateThis<GimmickRaceFlag>(field.Node);
            _raceFlag?.CurGrid = CurGrid;
        }

        _raceFlag?.Refresh(me.HasGoalKey);
    }
}
