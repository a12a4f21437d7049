namespace Torvane0.Content;

/// <summary>One row as it is shipped, with the columns of the file that it came from.</summary>
public sealed class MasterRow(IReadOnlyList<MasterColumn> columns, Dictionary<string, Cell> cells, Cell start)
{
    public IReadOnlyList<MasterColumn> Columns => columns;

    /// <summary>0 until the build has numbered a row that leaves its id open.</summary>
    public long Id { get; internal set; } = cells.TryGetValue("id", out var id) ? long.Parse(id.Text) : 0;

    /// <summary>Whether the row's file gives its id.</summary>
    public bool HasOwnId => cells.ContainsKey("id");

    /// <summary>What an overlay's row is matched by: the key cells and the term's start, else the id.</summary>
    internal string? Identity => columns.Any(column => column.Type == ColumnType.Key)
        ? string.Join(' ', columns.Where(column => column.Type == ColumnType.Key).Select(key => this[key.Name]).Append(this["start_date"]))
        : HasOwnId ? Id.ToString() : null;

    /// <summary>Empty when the row's file has no such column.</summary>
    public string this[string column] => column == "id" ? Id.ToString() : cells.GetValueOrDefault(column)?.Text ?? "";

    /// <summary>Where a column's value was written; the start of the row when it was not.</summary>
    public Cell At(string column) => cells.GetValueOrDefault(column) ?? start;

    public double Number(string column) => double.TryParse(this[column], out var number) ? number : 0;

    /// <summary>Null when the cell holds no date.</summary>
    public DateTime? Date(string column) =>
        DateTime.TryParseExact(this[column], MasterColumn.DateFormat, null, default, out var date) ? date : null;

    internal bool SaysTheSameAs(MasterRow other) =>
        columns.Concat(other.Columns).All(column => column.Name == "id" && !HasOwnId || this[column.Name] == other[column.Name]);
}
