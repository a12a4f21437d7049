namespace Torvane0.Ingame.Gimmick;

/// <summary>Typed lookups in the field's table of what stands on each cell.</summary>
public static class ObjectsDicExtension
{
    public static T? Get<T>(this Dictionary<Vector2Int, LongTapObject> dictionary, GridCell cell) where T : LongTapObject =>
        dictionary.GetValueOrDefault(cell.Position) as T;
}
