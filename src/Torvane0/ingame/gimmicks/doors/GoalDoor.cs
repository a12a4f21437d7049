/*
 * Runs a goal door in one of two ways, chosen in Init by its type. An ExBoss door stays closed and
 * takes a long tap; the others hide their bar and poll the tower's completion, which sets IsOpen,
 * swaps the two pictures and replaces the door's cells with the dummy array. DoorTile has the
 * field generate the door and lists it in GoalDoors.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A tower floor's exit, which opens by itself once the floor is done; on a boss stage, the way to a harder one.</summary>
[Prefab(PrefabsType.gimmick_door_boss, BuiltIn = true)]
public sealed partial class GoalDoor : StageGimmick
{
    private const int CheckFrames = 60;

    private SpriteRenderer _spriteClose = null!;
    private SpriteRenderer _spriteOpen = null!;
    private GridCell[] _closedGrids = [];

    public DoorType DoorType { get; private set; }
    public bool IsOpen { get; private set; }
    public Action? OnOpenJustOnce { get; set; }

    public override GridCell[] CurGrids => IsOpen ? _dummyGridArray : _closedGrids;

    /// <summary>
    /// Counted from the left edge of the first cell, 1 is the seam between a Fortress door's two
    /// cells, and 0.5 the middle of a single one.
    /// </summary>
    protected override float CenterX => DoorType == DoorType.Fortress ? 1 : 0.5f;

    public void Init(DoorType type, GridCell cell)
    {
        (DoorType, CurGrid) = (type, cell);
        _closedGrids = type == DoorType.Fortress ? [cell, cell.GetNextGrid(Direction.Right)] : [cell];
        if (type == DoorType.ExBoss)
            InitOnExBoss();
        else
            InitObserveOpen();

        _spriteClose.Sprite = GimmickArt.Load($"gimmick_door_{type.Key()}_closed");
        _spriteOpen.Sprite = GimmickArt.Load($"gimmick_door_{type.Key()}_open");
        RefreshFor3D(Mode3DService.Instance is { IsNow: true });
    }

    public override bool IsExists(GridCell target) => DoorType is not (DoorType.Ruin or DoorType.Temple) && base.IsExists(target);

    // Behind whoever walks through.
    public override int RefreshSortOrder(int sortingOrder) => base.RefreshSortOrder(sortingOrder - 1);

    protected override Node Layout() => new("", _spriteClose = GimmickArt.Upright(), _spriteOpen = GimmickArt.Upright().Hidden());

    private void InitObserveOpen()
    {
        IsShowProgress = false;
        Observable.TimerFrame(1, CheckFrames).Subscribe(_ => RefreshOpen()).AddTo(this);
    }

    private void RefreshOpen()
    {
        // Read afresh at each check, so the door shuts again if the work no longer counts as done.
        // Without a selected tower it stays closed.
        IsOpen = TowerService.SelectedTower?.GameModeType.HasCompletedGimmicks() ?? false;
        _spriteClose.SetActive(!IsOpen);
        _spriteOpen.SetActive(IsOpen);
        if (IsOpen && OnOpenJustOnce is { } onOpen)
        {
            // Cleared before the call, so the next check doesn't run it again and the callback may
            // set a new one.
            OnOpenJustOnce = null;
            onOpen();
        }
    }
}
