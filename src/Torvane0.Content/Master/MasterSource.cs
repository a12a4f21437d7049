/*
 * Reads each accepted CSV sheet once at construction, then builds the tables of a variant and a
 * day on demand. Expand keeps the base sheets and those of the variant's overlay, and groups them
 * by table name. Base and overlay rows go to MasterTable as two separate sequences, which lets it
 * put the overlay's rows in place of the base ones.
 */
namespace Torvane0.Content;

/// <summary>The files under content/master, from which the tables of any variant and day are made.</summary>
internal sealed class MasterSource
{
    private readonly List<CsvSheet> _sheets = [];

    public MasterSource(SourceTree sources)
    {
        foreach (var source in sources.Files.Where(Accepts))
            SourceException.Guard(source, () => _sheets.Add(CsvSheet.Read(source)));
    }

    public static bool Accepts(SourceFile source) => source.Is("master", ".csv");

    public IReadOnlyList<MasterTable> Expand(MasterVariant variant, DateOnly today, string resourceVersion = "1")
    {
        var sheets = _sheets.Where(sheet => sheet.Overlay == null || sheet.Overlay == variant.Overlay).ToList();
        var constants = new Dictionary<string, string>
        {
            ["{room_size}"] = variant.RoomSize.ToString(),
            ["{app_version}"] = App.Version,
            ["{resource_version}"] = resourceVersion,
        };

        var expander = new RowExpander(sheets, today, constants);
        return
        [
            .. from sheet in sheets
               group sheet by sheet.Table into table
               orderby table.Key
               let rows = table.Where(sheet => sheet.Overlay == null).SelectMany(expander.Expand)
               let overlay = table.Where(sheet => sheet.Overlay != null).SelectMany(expander.Expand)
               select new MasterTable(table.Key, [.. table], rows, overlay),
        ];
    }
}
