/*
 * Builds the door's pictures and keeps its consoles and floor plates drawn in step with the cells
 * they stand on. AddConsole and AddFloor record an offset with each picture, and Init turns the
 * same offsets into cells, so one added later would be drawn but not found by its cell. Layout
 * makes the frame, the bars and the clips that SetState plays by name.
 */
namespace Torvane0.Ingame.Gimmick;

partial class PrisonDoor
{
    /// <summary>
    /// The share of their height that open bars keep. Both clips use it, so closing starts from
    /// where opening ended.
    /// </summary>
    private const float SunkBars = 0.09f;

    private readonly List<(Vector2Int Offset, SpriteRenderer Picture)> _consoles = [];
    private readonly List<(Vector2Int Offset, SpriteRenderer Picture)> _floors = [];
    private SpriteRenderer _frame = null!;
    private SpriteRenderer _bars = null!;
    private Animator _animator = null!;

    /// <summary>Stands a console this many cells from the door. Call before <see cref="Init"/>.</summary>
    public void AddConsole(Vector2Int offset) => _consoles.Add((offset, Attach("console", offset, GimmickArt.Upright("gimmick_switch"))));

    /// <summary>Lays a plate that switches the door when a statue is pushed on or off it. Call before <see cref="Init"/>.</summary>
    public void AddFloor(Vector2Int offset) => _floors.Add((offset, Attach("floor", offset, GimmickArt.Flat("gimmick_floor_plate"))));

    public override void RefreshRendererActive()
    {
        base.RefreshRendererActive();
        if (Field is not { } field)
            return;

        // Each picture goes by its own cell, not the door's: a console 2 cells up from a door at Y
        // 5 is sorted and hidden as Y 7.
        foreach (var (offset, picture) in _consoles)
            Refresh(field, picture, CellOf(offset), isFlat: false);
        foreach (var (offset, picture) in _floors)
            Refresh(field, picture, CellOf(offset), isFlat: true);
    }

    // Behind whoever walks through.
    public override int RefreshSortOrder(int sortingOrder) => base.RefreshSortOrder(sortingOrder - 1);

    public override void RefreshFor3D(bool isOn)
    {
        base.RefreshFor3D(isOn);
        // Consoles are posed here because the base method walks _spriteRenderers, which holds just
        // the frame and the bars. Plates are left out, as they lie flat.
        foreach (var (_, picture) in _consoles)
            Pose(picture.Node, isOn);
    }

    protected override Node Layout()
    {
        _bars = GimmickArt.Piece("gimmick_prison_bars", lift: -1).Named("door_1");
        _frame = GimmickArt.Upright("gimmick_prison_frame").Named("door_0").Holding(_bars);
        _animator = new Animator(
            new Clip("door_open", 0.3f, Ease.InQuad).ScaleY(_bars, 1, SunkBars),
            new Clip("door_close", 0.2f, Ease.OutBack).ScaleY(_bars, SunkBars, 1));
        return new Node("", _frame).With(_animator);
    }

    private static void Refresh(GridController field, SpriteRenderer picture, GridCell cell, bool isFlat)
    {
        // A wall on the cell hides a plate but not a console.
        picture.Enabled = IsInScreen(cell.Position) && !field.IsUnderTheActiveRoof(cell) && !(isFlat && field.IsExistsWall(cell));
        picture.SortingOrder = field.CalcSortOrder(cell.Y) + (isFlat ? GimmickArt.Underfoot : 0);
    }

    private SpriteRenderer Attach(string name, Vector2Int offset, SpriteRenderer picture)
    {
        Node.Add(new Node(name, picture) { AnchoredPosition = offset });
        return picture;
    }
}
