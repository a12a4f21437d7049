namespace Torvane0.Csv;

/// <summary>The monsters of a map, in the order of their rows.</summary>
public static class MapCsvService
{
    public static string[] GenerateCsvLines(MapEntity map) => ["マップ", $"{map.MapId}.{map.Title}, {Appearances(map)}"];

    public static string Appearances(MapEntity map) => string.Join('→', MasterDatas.List<BlueAppearEntity>()
        .Where(row => row.MapId == map.MapId).Select(row => $"({row.AppearOrder}){NameOf(row)}"));

    private static string? NameOf(BlueAppearEntity row) =>
        row.BlueName.Length > 0 ? row.BlueName : MasterDatas.List<BlueEntity>().FindById(row.BlueId)?.Name;
}
