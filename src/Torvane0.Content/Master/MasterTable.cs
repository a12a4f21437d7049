/*
 * Merges the rows of all sheets of one table into a single list with unique ids. The constructor
 * gathers the columns, reports those whose types differ, drops repeats within the base and within
 * the overlay, lets the overlay replace base rows, and numbers what is left. That order matters,
 * because a match between base and overlay is a replacement and not a repeat.
 */
namespace Torvane0.Content;

/// <summary>A table gathered from every file of its name, in id order.</summary>
public sealed class MasterTable
{
    internal MasterTable(string name, IReadOnlyList<CsvSheet> sheets, IEnumerable<MasterRow> rows, IEnumerable<MasterRow> overlay)
    {
        Name = name;
        Declarations = [.. sheets.SelectMany(sheet => sheet.Columns).Where(column => !column.IsRule)];
        // The first declaration of a name wins and sets the type that later ones are checked
        // against. The id is left out, so its declarations are not compared.
        Columns = [.. Declarations.Where(column => column.Name != "id").DistinctBy(column => column.Name)];
        ReportDisagreements();
        Rows = Number(Override(WithoutRepeats(rows), WithoutRepeats(overlay)));
    }

    public string Name { get; }

    /// <summary>Every column of every file.</summary>
    public IReadOnlyList<MasterColumn> Declarations { get; }

    /// <summary>The shipped columns that follow the id.</summary>
    public IReadOnlyList<MasterColumn> Columns { get; }

    public IReadOnlyList<MasterRow> Rows { get; }

    private void ReportDisagreements()
    {
        foreach (var column in Declarations)
        {
            if (Columns.FirstOrDefault(first => first.Name == column.Name) is { } first && first.StoredType != column.StoredType)
                column.At.Error($"{column.Name} is {first.Type.ToString().ToLowerInvariant()} in content/{first.At.Source.Path}");
        }
    }

    /// <summary>Two features may both give a row that they need, as long as they agree on it.</summary>
    private static List<MasterRow> WithoutRepeats(IEnumerable<MasterRow> rows)
    {
        var seen = new Dictionary<string, MasterRow>();
        var kept = new List<MasterRow>();
        foreach (var row in rows)
        {
            // A row without an identity cannot be a repeat and is kept.
            if (row.Identity is not { } identity || seen.TryAdd(identity, row))
                kept.Add(row);
            else if (!row.SaysTheSameAs(seen[identity]))
                ReportRepeat(row, seen[identity], identity.Trim());
        }

        return kept;
    }

    private static List<MasterRow> Override(List<MasterRow> rows, List<MasterRow> overlay)
    {
        var replaced = overlay.Select(row => row.Identity).OfType<string>().ToHashSet();
        // Overlay rows go last, so those without an id are numbered after the base rows.
        return [.. rows.Where(row => row.Identity == null || !replaced.Contains(row.Identity)), .. overlay];
    }

    private static List<MasterRow> Number(List<MasterRow> rows)
    {
        var byId = new SortedDictionary<long, MasterRow>();
        foreach (var row in rows.Where(row => row.HasOwnId))
        {
            if (!byId.TryAdd(row.Id, row))
                ReportRepeat(row, byId[row.Id], $"id {row.Id}");
        }

        // Rows without an id continue from the highest one given, in list order: after 3 and 7
        // come 8 and 9. With none given, LastOrDefault yields 0 and numbering starts at 1.
        var lastId = byId.Keys.LastOrDefault();
        foreach (var row in rows.Where(row => !row.HasOwnId))
            byId[row.Id = ++lastId] = row;
        return [.. byId.Values];
    }

    private static void ReportRepeat(MasterRow row, MasterRow first, string what) =>
        row.At("id").Error($"{what} is already given at content/{first.At("id").Source.Path}:{first.At("id").Line}");
}
