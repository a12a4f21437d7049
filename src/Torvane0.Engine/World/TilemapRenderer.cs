/*
 * Queues a textured quad for each cell in view that has a sprite, and uses one area test both to
 * cull the whole layer and to choose the cells to walk.
 */
namespace Torvane0.Engine;

/// <summary>Draws the cells in view of the <see cref="Engine.Tilemap"/> on its node, upper rows first.</summary>
public sealed class TilemapRenderer : Renderer
{
    private Tilemap? _tilemap;

    public Tilemap Tilemap => _tilemap ??= Node.GetOrAddComponent<Tilemap>();

    private Rect Bounds => new(Tilemap.Origin, Tilemap.Size);

    public override void Draw(DrawList list)
    {
        var area = list.View is { } view ? AreaSeenFrom(view) : Bounds;
        // The half cell added in AreaSeenFrom makes rounding act as a ceiling: with no overhang, a
        // view edge at 3.2 becomes 3.7 and rounds to 4, so column 3 is still drawn.
        var (first, end) = (Vector2Int.Floor(area.Min), Vector2Int.Floor(Vector2.Round(area.Max)));
        var map = Tilemap;
        for (int y = end.Y - 1; y >= first.Y; y--)
        {
            for (int x = first.X; x < end.X; x++)
            {
                var cell = new Vector2Int(x, y);
                if (map.GetTile(cell) is not { CurrentSprite: { } sprite } tile)
                    continue;
                var rect = new Rect(sprite.Bounds.Min + new Vector2(x + 0.5f, y + 0.5f), sprite.Size);
                list.Quad(sprite.Texture, rect, sprite.SeamlessUv, map.Color * tile.Color * map.GetColor(cell), tile.Shading);
            }
        }
    }

    protected internal override bool IsSeenFrom(CameraView view) => !AreaSeenFrom(view).IsEmpty;

    /// <summary>
    /// Widened because a cell outside the view can hold a picture that reaches into it.
    /// </summary>
    private Rect AreaSeenFrom(CameraView view) =>
        Ground.VisibleArea(view, Node.LocalToWorld) is { } visible
            ? Bounds.Intersect(visible.Inflate(Tilemap.Overhang + 0.5f))
            : Bounds;
}
