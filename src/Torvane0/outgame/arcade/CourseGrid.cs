namespace Torvane0.Outgame;

/// <summary>The text of a course seen from the side: settings, then rows of cells. Cell (0, 0) is the bottom left one.</summary>
public sealed class CourseGrid
{
    private const char Empty = '.';
    private const string Assignment = " = ";

    private readonly Dictionary<string, string> _settings = [];
    private readonly List<(int Line, string Cells)> _rows = [];

    /// <exception cref="MapException">A row is ragged, or has a symbol other than these.</exception>
    public CourseGrid(string text, string symbols)
    {
        foreach (var (index, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            if (line.Length == 0 || line.StartsWith("//", StringComparison.Ordinal))
                continue;
            if (line.Split(Assignment) is [var key, var value])
                _settings[key] = value;
            else
                AddRow(index + 1, line, Empty + symbols);
        }

        if (_rows.Count == 0)
            throw new MapException(1, 1, "there are no rows");
    }

    public int Width => _rows[0].Cells.Length;

    public int Height => _rows.Count;

    public char this[int x, int y] => x >= 0 && x < Width && y >= 0 && y < Height ? _rows[y].Cells[x] : Empty;

    public string? Setting(string key) => _settings.GetValueOrDefault(key);

    /// <summary>The cells that hold one of the symbols, column by column.</summary>
    public IEnumerable<Vector2Int> Cells(string symbols) =>
        from x in Enumerable.Range(0, Width)
        from y in Enumerable.Range(0, Height)
        where symbols.Contains(this[x, y])
        select new Vector2Int(x, y);

    /// <summary>Each unbroken stretch of the symbols along a row.</summary>
    public IEnumerable<Rect> Stretches(string symbols) =>
        from first in Cells(symbols)
        where !symbols.Contains(this[first.X - 1, first.Y])
        let length = Enumerable.Range(first.X, Width).TakeWhile(x => symbols.Contains(this[x, first.Y])).Count()
        select new Rect(first.X, first.Y, length, 1);

    public MapException ErrorAt(Vector2Int cell, string problem) => new(_rows[Math.Clamp(cell.Y, 0, Height - 1)].Line, cell.X + 1, problem);

    private void AddRow(int line, string cells, string symbols)
    {
        if (cells.AsSpan().IndexOfAnyExcept(symbols) is >= 0 and var column)
            throw new MapException(line, column + 1, $"'{cells[column]}' is not one of {symbols}");
        if (_rows.Count > 0 && cells.Length != Width)
            throw new MapException(line, cells.Length, $"this row has {cells.Length} cells and the first has {Width}");
        _rows.Insert(0, (line, cells));
    }
}
