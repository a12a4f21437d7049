/*
 * Builds a tinted white tile when a colour is first asked for, and reuses it from then on.
 */
namespace Torvane0.Ingame;

/// <summary>Tiles of one plain colour.</summary>
public static class TileExtension
{
    private static readonly Dictionary<Color, Tile> ByColor = [];

    public static Tile Create(Color color) =>
        ByColor.TryGetValue(color, out var tile) ? tile : ByColor[color] = new Tile(Sprite.White) { Color = color };
}
