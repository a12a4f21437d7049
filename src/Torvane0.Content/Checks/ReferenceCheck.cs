/*
 * Checks that what the rows point to exists, in each edition separately. Values yields the single
 * values of columns that declare a reference or an asset pattern, and Run looks them up among the
 * edition's rows or asks the context whether the path is supplied. Paths that follow from a whole
 * row instead of one column come from the schema's AssetsOf and are checked first, by
 * CheckDerivedAssets.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>Follows the references and asset paths that columns declare, and the paths that the game derives from rows.</summary>
internal sealed partial class ReferenceCheck : ContentCheck
{
    public override void Run(CheckContext context)
    {
        foreach (var edition in context.Editions)
        {
            CheckDerivedAssets(edition, context);
            // Caches the values of a reference once it is first needed. It must be new for each
            // edition, since the same table can hold other rows there.
            var targets = new Dictionary<string, HashSet<string>>();
            foreach (var (row, column, value) in Values(edition))
            {
                if (column.Reference is { } reference && !Targets(reference).Contains(value))
                    row.At(column.Name).Error($"{column.Name}: there is no {reference} {value}");
                if (column.AssetPattern is { } pattern && PathOf(pattern, value) is var path && !context.Supplies(path))
                    row.At(column.Name).Error($"{column.Name}: nobody supplies {path}");
            }

            HashSet<string> Targets(string reference) =>
                targets.TryGetValue(reference, out var known) ? known : targets[reference] = ValuesAt(reference, edition);
        }
    }

    private static void CheckDerivedAssets(MasterEdition edition, CheckContext context)
    {
        foreach (var table in context.Options.Schema.Where(table => table.AssetsOf != null))
        {
            foreach (var row in edition.Rows(table.Name))
            {
                // Only the first missing path of a row is reported.
                if (table.AssetsOf!(row).FirstOrDefault(path => !context.Supplies(path)) is { } missing)
                    row.At("id").Error($"nobody supplies {missing}");
            }
        }
    }

    /// <summary>
    /// List columns are split at commas and each part is checked. Empty and "0" mean no reference
    /// and are left out.
    /// </summary>
    private static IEnumerable<(MasterRow Row, MasterColumn Column, string Value)> Values(MasterEdition edition) =>
        from table in edition.Tables
        from row in table.Rows
        from column in row.Columns
        where column.Reference != null || column.AssetPattern != null
        from value in column.Type == ColumnType.List ? row[column.Name].Split(',') : [row[column.Name]]
        where value is not ("" or "0")
        select (row, column, value);

    /// <summary>
    /// A reference is "table.column", or just "table" for its id column. Values are compared as
    /// text, so "07" does not match "7".
    /// </summary>
    private static HashSet<string> ValuesAt(string reference, MasterEdition edition)
    {
        var parts = reference.Split('.');
        return [.. edition.Rows(parts[0]).Select(row => row[parts.Length > 1 ? parts[1] : "id"])];
    }

    /// <summary>
    /// The zeros in the braces give the least width: with 7, {000} becomes 007 and {} becomes 7,
    /// while 1234 stays whole in {000}.
    /// </summary>
    private static string PathOf(string pattern, string value) =>
        Placeholder().Replace(pattern, match => value.PadLeft(match.Groups[1].Length, '0'));

    [GeneratedRegex(@"\{(0*)\}")]
    private static partial Regex Placeholder();
}
