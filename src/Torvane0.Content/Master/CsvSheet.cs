namespace Torvane0.Content;

/// <summary>One file of a table as it was written: its columns and its rows, repeating rules not yet expanded.</summary>
internal sealed record CsvSheet(SourceFile Source, IReadOnlyList<MasterColumn> Columns, IReadOnlyList<Cell[]> Rows)
{
    public string Table => Source.Name;

    /// <summary>"solo" or "rooms" for a file in such a folder, else null.</summary>
    public string? Overlay => ResourcePath.Name(Source.Folder) is var folder and (MasterVariant.SoloOverlay or MasterVariant.RoomsOverlay)
        ? folder
        : null;

    public static CsvSheet Read(SourceFile source)
    {
        var lines = CsvCells.Read(source).ToList();
        if (lines is not [var names, var types, ..] || names.Length != types.Length)
            throw new SourceException(1, 1, "a table starts with a row of names and an equally long row of types");

        var columns = names.Zip(types, MasterColumn.Parse).ToList();
        if (columns.GroupBy(column => column.Name).FirstOrDefault(group => group.Count() > 1)?.Last().At is { } repeated)
            throw new SourceException(repeated.Line, repeated.Column, $"the column {repeated.Text} is given twice");

        return new CsvSheet(source, columns, [.. lines.Skip(2).Select(row => FitRow(row, columns.Count))]);
    }

    public Cell? CellOf(Cell[] row, string column) => row.Where((_, index) => Columns[index].Name == column).FirstOrDefault();

    /// <summary>Empty cells at the end of a row may be left out.</summary>
    private static Cell[] FitRow(Cell[] row, int length)
    {
        if (row.Length > length)
            row[length].Error($"this row has {row.Length} cells for {length} columns; quote a text that holds a comma");
        return [.. row.Concat(Enumerable.Repeat(row[^1] with { Text = "" }, length)).Take(length)];
    }
}
