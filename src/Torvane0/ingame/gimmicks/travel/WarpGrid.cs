/*
 * Marks a warp cell on the floor, with an arrow that is shown only when the warp is tied to one
 * facing, and picks where a walker comes out.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Sends whoever walks onto it to one of its targets.</summary>
public sealed class WarpGrid : MapEventGrid
{
    private SpriteRenderer Arrow { get; set; } = null!;

    public WarpGrid?[] WarpTargets { get; set; } = [null];

    /// <summary>The facing that it takes; none for any.</summary>
    public Direction Direction
    {
        get;
        set
        {
            field = value;
            Arrow.SetActive(value != Direction.None);
            Arrow.Node.LocalAngle = value switch { Direction.Down => 180, Direction.Left => 90, Direction.Right => -90, _ => 0 };
        }
    }

    /// <summary>
    /// Draws anew on each call. The result is null for an empty list, and also when the drawn entry
    /// is null, as with the default list.
    /// </summary>
    public WarpGrid? GetWarpTarget() => WarpTargets.Length == 0 ? null : WarpTargets[Rng.Range(0, WarpTargets.Length)];

    protected override Node Layout()
    {
        var swirl = GimmickArt.Flat("gimmick_warp").With(new Animator(new Clip("Swirl", 4).Angle("", 0, -360).Looping()));
        Arrow = GimmickArt.Flat("gimmick_warp_arrow").Named("bg").Hidden();
        (swirl.SortingOrder, Arrow.SortingOrder) = (GimmickArt.FloorOrder, GimmickArt.FloorOrder + 1);
        return new Node("", swirl, Arrow);
    }
}
