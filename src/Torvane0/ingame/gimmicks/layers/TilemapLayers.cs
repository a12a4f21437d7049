namespace Torvane0.Ingame.Gimmick;

/// <summary>Builds the child tile maps of gimmicks that are painted as a layer.</summary>
internal static class TilemapLayers
{
    public static Tilemap Drawn() => new Node("Tilemap").AddComponent(new TilemapRenderer { SortingOrder = GimmickArt.FloorOrder }).Tilemap;

    public static Tilemap Unseen() => new Node("Area").AddComponent<Tilemap>();
}
