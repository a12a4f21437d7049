/*
 * Stands on one cell and offers the eight cells round it as the flag's area. Init takes the id and
 * the cell from a tile, and fixes the area from them. RefreshActive compares the map's chosen id
 * with its own; a flag that doesn't match gives up its cell at once and is hidden at the next
 * SetRendererActive.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>The flag that two teams crowd round. Only the active one of a map is drawn and blocks its cell.</summary>
[Prefab(PrefabsType.gimmick_big_flag, BuiltIn = true)]
public sealed class BigFlag : StageGimmick
{
    private static readonly Vector2Int[] Around =
        [new(0, 1), new(0, -1), new(-1, 0), new(1, 0), new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];

    private SpriteRenderer _flagSprite = null!;

    public int BigFlagId { get; private set; }
    /// <summary>
    /// False until RefreshActive is given this flag's id, so a new flag is neither drawn nor in the
    /// way.
    /// </summary>
    public bool IsActive { get; private set; }
    public GridCell[] ValidGridList { get; private set; } = [];

    public override GridCell[] CurGrids => IsActive ? base.CurGrids : _dummyGridArray;

    public void Init(BigFlagTile tile)
    {
        BigFlagId = tile.BigFlagId;
        CurGrid = tile.CurGrid;
        ValidGridList = [.. Around.Select(step => new GridCell(CurGrid.X + step.X, CurGrid.Y + step.Y, Direction.None))];
    }

    /// <summary>
    /// The flag's own cell is not in the list: for a flag at (5, 5), (6, 6) is inside, while (5, 5)
    /// and (7, 5) are not. IsActive plays no part.
    /// </summary>
    public bool IsInArea(GridCell g) => g.IsInGrids(ValidGridList);

    public void RefreshActive(int bigFlagId) => IsActive = bigFlagId == BigFlagId;

    public override bool SetRendererActive(bool isActive) => base.SetRendererActive(isActive && IsActive);

    /// <summary>
    /// A team without a picture of its own here keeps the present one.
    /// </summary>
    public void RefreshColor(ZurezovTeam team) => _flagSprite.Sprite = team switch
    {
        ZurezovTeam.None => GimmickArt.Load("gimmick_big_flag"),
        ZurezovTeam.Red => GimmickArt.Load("gimmick_big_flag_red"),
        ZurezovTeam.Blue => GimmickArt.Load("gimmick_big_flag_blue"),
        _ => _flagSprite.Sprite,
    };

    protected override Node Layout() => new("", _flagSprite = GimmickArt.Upright("gimmick_big_flag"));
}
