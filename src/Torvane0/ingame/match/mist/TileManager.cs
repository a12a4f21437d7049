namespace Torvane0.Ingame;

/// <summary>The tiles of the mist and the venom, each loaded once a match.</summary>
public static class TileManager
{
    private static readonly Dictionary<int, Tile?> _tileDic = [];

    public static Tile? GetTileRandom(VenomType venomType)
    {
        var ids = venomType.TileIds();
        var id = ids[Rng.Range(0, ids.Length)];
        if (!_tileDic.TryGetValue(id, out var tile))
        {
            var sprite = MWResourceLoad.Load<Sprite>($"TileSet/MapTips_{venomType.TileSheetId():00}_{id}");
            _tileDic[id] = tile = sprite is null ? null : new Tile(sprite);
        }

        return tile;
    }

    public static void Destroy() => _tileDic.Clear();
}
