/*
 * Turns a completed tap into a slide. OnCompleteCB calls RefreshDirectionOnPushed, which presses
 * floor plates, stores the player's direction as the statue's input and reports the push to the
 * player. OnUpdate lets a belt override that input before it advances the move, and arrival clears
 * both the input and the cached cells.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A statue that slides one cell when pushed. It rides belts, passes through beams and presses doors' floor plates.</summary>
[Prefab(PrefabsType.gimmick_statue, BuiltIn = true)]
public class PushableObject : MoveObject
{
    private static readonly WallObjectType[] PassedWalls = [WallObjectType.Laser];

    /// <summary>
    /// Null means stale. The cells are computed on the next read of CurGrids and kept until
    /// arrival, so Width must be set before the first read.
    /// </summary>
    private GridCell[]? _wallList;

    public float Width { get; set; } = 1;

    /// <summary>It cannot be pushed again until it has reached its cell.</summary>
    public bool IsLocked => !IsAtRest;

    public override GridCell[] CurGrids => _wallList ??= StageGimmick.CellsAcross(CurGrid, Width);

    public override WallObjectType[] IgnoreWallObjectTypes => PassedWalls;

    public override Vector3 LocalPositionFor3D(bool isOn) => GimmickArt.Foot(isOn);

    public void RefreshDirectionOnPushed(PlayerChara chara)
    {
        var direction = chara.CurGrid.Direction;
        var next = CurGrid.GetNextGrid(direction);
        // A wall ahead refuses the whole push, before a plate is pressed or the player is told.
        if (Field is not { } field || field.IsExistsWall(next, PassedWalls))
            return;

        PressPlate(field, next, chara);
        PressPlate(field, CurGrid, chara);
        RefreshInputtedDirection(direction);
        chara.PushObject(this, direction);
    }

    protected override Node Layout() => new("", GimmickArt.Upright());

    protected override void OnCreate()
    {
        base.OnCreate();
        ProgressMaxValue = StageGimmick.OneTap;
        OnCompleteCB = chara =>
        {
            RefreshDirectionOnPushed(chara);
            // Cleared even when the push was refused.
            chara.SlippedDirection = Direction.None;
        };
        OnArrivedAtTargetGridCB += _ =>
        {
            RefreshInputtedDirection(Direction.None);
            _wallList = null;
        };
        RefreshTexture(Lifetime).Forget();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Field?.GetBeltDirection(CurGrid) is { } belt and not Direction.None)
            RefreshInputtedDirection(belt);

        UpdateMove();
        RefreshInputtedDirection(ConvertToEnableDirection(_inputtedDirection));
        RefreshSortOrder();
    }

    protected virtual async Task RefreshTexture(CancellationToken cancellationToken)
    {
        // The picture is chosen only once the countdown has completed.
        await Wait.Until(() => IngameService.HasCompletedCountDown, cancellationToken);
        _spriteRenderers[0].Sprite = GimmickArt.LoadForDisplayMode("gimmick_statue");
    }

    private void PressPlate(GridController field, GridCell cell, PlayerChara chara)
    {
        if (field.PrisonDoors.Find(door => door.IsExistsFloors(cell)) is not { } pressed)
            return;

        // Visibility decides only the sound; the door is touched either way.
        if (IsVisible)
            GimmickArt.PlaySe("se_wall_btn");
        chara.TouchDoorToggle(pressed);
    }
}
