/*
 * Holds the master tables against the schema that the options supply. Run finds the schema of each
 * table by name; a table without one goes to ReportUnknown, and the others to Check, which
 * compares the declared columns and passes enumerations on to CheckValues. Misspelt names get a
 * suggestion from Spelling.
 */
namespace Torvane0.Content;

/// <summary>Compares tables, columns, types and enumeration values with the row classes. In the game most of these fail silently.</summary>
internal sealed class SchemaCheck : ContentCheck
{
    /// <summary>
    /// Limits only the message; the check itself uses the full set of values.
    /// </summary>
    private const int ValuesShown = 12;

    public override void Run(CheckContext context)
    {
        var schemas = context.Options.Schema.ToDictionary(schema => schema.Name);
        // Without a schema each table would be reported as unknown, so the check is left out.
        if (schemas.Count == 0)
            return;

        foreach (var table in context.Editions.SelectMany(edition => edition.Tables))
        {
            if (schemas.TryGetValue(table.Name, out var schema))
                Check(table, schema);
            else
                ReportUnknown(table, schemas.Keys);
        }
    }

    private static void ReportUnknown(MasterTable table, IEnumerable<string> known)
    {
        // A table may be declared in several sources; each gets one error at its start, however
        // many columns it declares.
        foreach (var source in table.Declarations.Select(column => column.At.Source).Distinct())
            source.Error(1, 1, $"the game reads no table {table.Name}{Spelling.Hint(table.Name, known)}");
    }

    private static void Check(MasterTable table, TableSchema schema)
    {
        var names = schema.Columns.Select(column => column.Name);
        foreach (var column in table.Declarations)
        {
            // One error at most is given per declaration: name first, then type, then values.
            // Whole numbers may be stored where the game reads Real, but no other difference of
            // type is accepted.
            var read = schema.Columns.FirstOrDefault(candidate => candidate.Name == column.Name);
            if (read is null)
                column.At.Error($"{table.Name} has no column {column.Name}{Spelling.Hint(column.Name, names)}");
            else if (column.StoredType != read.Type && (column.StoredType, read.Type) != (ColumnType.Int, ColumnType.Real))
                column.At.Error($"the game reads {column.Name} as {read.Type.ToString().ToLowerInvariant()}");
            else if (read.Values is { } values)
                CheckValues(table, column.Name, values);
        }
    }

    private static void CheckValues(MasterTable table, string column, IReadOnlyCollection<string> values)
    {
        // An empty text can be an allowed value, but it would be invisible in the list of choices,
        // so it is left out there.
        var named = values.Where(value => value != "").Distinct().ToList();
        var choices = string.Join(' ', named.Take(ValuesShown)) + (named.Count > ValuesShown ? " ..." : "");
        foreach (var row in table.Rows.Where(row => !values.Contains(row[column])))
            row.At(column).Error($"{column}: '{row[column]}' is not one of {choices}");
    }
}
