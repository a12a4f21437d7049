/*
 * Holds column names and rows, with one name-to-position map that its rows share.
 */
namespace Torvane0.Database;

/// <summary>The fully read result of a query.</summary>
public sealed class DataTable
{
    private readonly Dictionary<string, int> _ordinals = [];

    public DataTable(params IReadOnlyList<string> columns)
    {
        Columns = columns;
        // When a query returns a column name twice, the later position wins.
        for (var i = 0; i < columns.Count; i++)
            _ordinals[columns[i]] = i;
    }

    public IReadOnlyList<string> Columns { get; }
    public List<DataRow> Rows { get; } = [];

    public DataRow this[int row] => Rows[row];

    public void AddRow(object?[] values)
    {
        if (values.Length != Columns.Count)
            throw new IndexOutOfRangeException("The number of values in the row must match the number of column");
        // The row keeps this array without copying it, so the caller must pass a new one each
        // time.
        Rows.Add(new DataRow(_ordinals, values));
    }
}
