/*
 * Keeps the cells of a beam that runs from the statue to the first wall. OnSwitched writes a
 * turned direction to Data when the lever's id matches, and that write changes only the statue's
 * picture. The beam follows when RefreshWalls is called, so a call is needed after the direction
 * or the walls change: it measures the beam, stores its cells in _wallGrids and draws it.
 */
namespace Torvane0.Ingame.Gimmick;

public readonly record struct LaserStatueData(int Id, Direction Direction);

/// <summary>Bars the way with a beam up to the first wall. Its lever turns it clockwise.</summary>
[Prefab(PrefabsType.gimmick_laser_statue, BuiltIn = true)]
public sealed class LaserStatue : StageGimmick
{
    private const int MaxBeamLength = 200;

    private static readonly Clip Flicker = new Clip("Flicker", 0.16f).ScaleY("", 1, 0.75f, 1).Looping();

    private static readonly Emitter Sparks = new()
    {
        Loops = true,
        Rate = 36,
        Lifetime = (0.15f, 0.35f),
        Speed = (0.8f, 2.2f),
        Size = (0.12f, 0.3f),
        Colors = [Theme.Rose, Theme.Cream],
    };

    private SpriteRenderer _statue = null!;
    private SpriteRenderer _beam = null!;
    private ParticleSystem _block = null!;
    private GridCell[] _wallGrids = [];

    public ReactiveProperty<LaserStatueData> Data { get; } = new();

    /// <summary>The beam's cells, the wall that stops it included, and then the statue's own.</summary>
    public override GridCell[] CurGrids => _wallGrids;

    /// <summary>
    /// Only the statue's own cell counts here, although CurGrids holds the beam too.
    /// </summary>
    public override bool IsExists(GridCell target) => target.IsSameGrid(CurGrid);

    public void RefreshWalls()
    {
        var direction = Data.Value.Direction;
        var length = MeasureBeam(direction);
        // Equal length and direction mean the same cells, so nothing is rebuilt. The array starts
        // empty and length + 1 is at least 1, so the first call gets past this check.
        if (_wallGrids.Length == length + 1 && (length == 0 || _wallGrids[0].Direction == direction))
            return;

        // A length of 3 puts the beam at indexes 0 to 2 and the statue at 3; RefreshSortOrder
        // relies on the statue being last.
        _wallGrids = new GridCell[length + 1];
        _wallGrids[length] = CurGrid;
        for (var i = 0; i < length; i++)
            _wallGrids[i] = (i == 0 ? CurGrid : _wallGrids[i - 1]).GetNextGrid(direction);
        DrawBeam(direction.ToVector2(), length);
    }

    // The beam shows even while the statue is out of sight.
    public override int RefreshSortOrder(int sortingOrder, bool isForce)
    {
        var isTowardsViewer = Data.Value.Direction == Direction.Down;
        _beam.SortingOrder = sortingOrder + (isTowardsViewer ? 1 : -1);
        // The last entry but one is the beam's end. Facing down, the spark sorts by that cell's
        // row; otherwise, or with no beam, by the statue's order.
        _block.SortingOrder = 1 + (isTowardsViewer && _wallGrids is [.., var end, _] ? Field?.CalcSortOrder(end.Y) ?? 0 : sortingOrder);
        return base.RefreshSortOrder(sortingOrder, isForce);
    }

    protected override Node Layout() => new("",
        _statue = GimmickArt.Upright("gimmick_laser_statue_Down"),
        _beam = GimmickArt.Flat("gimmick_laser_beam").Hidden().With(new Animator(Flicker)),
        _block = new Node("Spark").Hidden().AddComponent(new ParticleSystem { Emitter = Sparks }));

    protected override void OnCreate()
    {
        base.OnCreate();
        _spriteRenderers = [_statue];
        IsShowProgress = false;
    }

    protected override void OnStart()
    {
        GlobalEventDispatcher.Subscribe(DispatchEventType.ChangeSwitchLaser, OnSwitched).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void OnSwitched(object?[] args)
    {
        if (args is [int id] && id == Data.Value.Id)
            Data.Value = new(id, Data.Value.Direction.GetClockWiseDir());
    }

    private void Refresh(LaserStatueData data) =>
        _statue.Sprite = data.Direction == Direction.None ? null : GimmickArt.Load($"gimmick_laser_statue_{data.Direction}");

    private int MeasureBeam(Direction direction)
    {
        if (direction == Direction.None || Field is not { } field)
            return 0;

        // Starts at 1 because the stopping wall's cell is counted: a wall next to the statue gives
        // 1, one a cell further gives 2, and none at all gives MaxBeamLength.
        var length = 1;
        for (var cell = CurGrid.GetNextGrid(direction); length < MaxBeamLength && !field.IsExistsWall(cell); length++)
            cell = cell.GetNextGrid(direction);
        return length;
    }

    private void DrawBeam(Vector2 step, int length)
    {
        _beam.SetActive(length > 0);
        _beam.Node.LocalAngle = MathF.Atan2(step.Y, step.X) * Maths.RadiansToDegrees;
        _beam.Node.LocalScale = new(length, 1, 1);
        _block.SetActive(length > 0);
        // Measured from the middle of the statue's cell: a step of (1, 0) and a length of 3 put
        // the spark at (3.5, 0.5).
        _block.Node.AnchoredPosition = new Vector2(0.5f) + step * length;
    }
}
