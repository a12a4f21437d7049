/*
 * Loads four sets of border tiles from numbered sprites, picks one by the head counts of both
 * sides, and lays it round a flag. Init has to run before GetTileSet, or the sets hold only nulls.
 */
namespace Torvane0.Ingame;

/// <summary>The borders with which a big flag's area is drawn, a set for each side that may hold it.</summary>
[Prefab(PrefabsType.BigFlagTileBases)]
public sealed class BigFlagTileBases : Component
{
    private const int SheetWidth = 12;
    private const int SetWidth = 3;

    private Tiles _white;
    private Tiles _red;
    private Tiles _blue;
    private Tiles _draw;

    public void Init() => (_white, _red, _blue, _draw) = (LoadSet(0), LoadSet(1), LoadSet(2), LoadSet(3));

    /// <summary>
    /// The test for nobody comes first, as 0 against 0 would otherwise count as a draw. 2 against 2
    /// is a draw, 2 against 1 red.
    /// </summary>
    public Tiles GetTileSet(int flagmanRed, int flagmanBlue) =>
        flagmanRed <= 0 && flagmanBlue <= 0 ? _white
        : flagmanRed == flagmanBlue ? _draw
        : flagmanRed > flagmanBlue ? _red : _blue;

    private static Tiles LoadSet(int index)
    {
        // Set 2, column 1, row 2 gives 24 + 6 + 1 = 31.
        Tile? At(int column, int row) =>
            MWResourceLoad.Load<Sprite>($"TileSet/MapTips_68_{row * SheetWidth + index * SetWidth + column}") is { } sprite
                ? new Tile(sprite)
                : null;

        return new Tiles(At(0, 0), At(1, 0), At(2, 0), At(0, 1), At(2, 1), At(0, 2), At(1, 2), At(2, 2));
    }

    /// <summary>The eight pieces round a flag.</summary>
    public readonly record struct Tiles(
        Tile? TileUpLeft, Tile? TileUp, Tile? TileUpRight, Tile? TileLeft, Tile? TileRight,
        Tile? TileDownLeft, Tile? TileDown, Tile? TileDownRight)
    {
        public void LayRound(Vector2Int flag, Tilemap layer)
        {
            // Listed from the bottom row up, to match the offsets below; the null empties the
            // flag's own cell.
            Tile?[] tiles = [TileDownLeft, TileDown, TileDownRight, TileLeft, null, TileRight, TileUpLeft, TileUp, TileUpRight];
            for (var i = 0; i < tiles.Length; i++)
                layer.SetTile(flag + new Vector2Int(i % SetWidth - 1, i / SetWidth - 1), tiles[i]);
        }
    }
}
