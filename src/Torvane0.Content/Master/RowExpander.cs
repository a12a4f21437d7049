namespace Torvane0.Content;

/// <summary>Turns written rows into shipped ones, repeating those with an @every or @each rule and working out their {formulas}.</summary>
internal sealed class RowExpander
{
    public const string EveryColumn = "@every";
    public const string EachColumn = "@each";
    private const string NameMark = " as ";
    private const int MaxRepeats = 10_000;
    private const int MaxAncestors = 8;

    private readonly Dictionary<string, (CsvSheet Sheet, Cell[] Row)> _parents = [];
    private readonly IReadOnlyDictionary<string, string> _constants;
    private readonly DateOnly _today;

    public RowExpander(IEnumerable<CsvSheet> sheets, DateOnly today, IReadOnlyDictionary<string, string> constants)
    {
        (_today, _constants) = (today, constants);
        foreach (var (sheet, row) in sheets.SelectMany(sheet => sheet.Rows.Select(row => (sheet, row))))
        {
            if (Written(sheet, row, EveryColumn).Split(NameMark) is [_, var name] && !_parents.TryAdd(name, (sheet, row)))
                sheet.CellOf(row, EveryColumn)!.Error($"another repeating row is already called {name}");
        }
    }

    public IEnumerable<MasterRow> Expand(CsvSheet sheet)
    {
        var rows = new List<MasterRow>();
        foreach (var row in sheet.Rows)
        {
            var repeats = Written(sheet, row, EveryColumn) + Written(sheet, row, EachColumn) != "";
            SourceException.Guard(sheet.Source, () =>
                rows.AddRange(repeats ? Occurrences(sheet, row, 0).Select(scope => Fill(sheet, row, scope)) : [Fill(sheet, row, null)]));
        }

        return rows;
    }

    /// <summary>
    /// An empty cell falls back to the column's default, so a rule can hold for a whole sheet; a
    /// sheet without the column gives "".
    /// </summary>
    private static string Written(CsvSheet sheet, Cell[] row, string column) =>
        sheet.CellOf(row, column)?.Text is { Length: > 0 } text ? text : sheet.Columns.FirstOrDefault(c => c.Name == column)?.Default ?? "";

    /// <summary>
    /// Turns errors of parsing and arithmetic into a SourceException that points at the cell; other
    /// exceptions pass through.
    /// </summary>
    private static T Located<T>(Cell at, Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception error) when (error is FormatException or ArithmeticException or ArgumentException)
        {
            throw new SourceException(at.Line, at.Column, error.Message);
        }
    }

    private MasterRow Fill(CsvSheet sheet, Cell[] row, FormulaScope? scope)
    {
        var cells = new Dictionary<string, Cell>();
        foreach (var (column, cell) in sheet.Columns.Zip(row).Where(pair => !pair.First.IsRule))
        {
            var text = cell.Text.Length > 0 ? cell.Text : column.Default;
            if (text.Contains('{'))
            {
                // Constants are put in first, so that Formula.Fill does not meet their braces. In
                // a row that does not repeat, only constants are replaced.
                text = _constants.Aggregate(text, (current, constant) => current.Replace(constant.Key, constant.Value));
                text = scope == null ? text : Located(cell, () => Formula.Fill(text, scope));
            }

            cells[column.Name] = column.Normalize(cell with { Text = text });
        }

        return new MasterRow([.. sheet.Columns.Where(column => !column.IsRule)], cells, row[0]);
    }

    private List<FormulaScope> Occurrences(CsvSheet sheet, Cell[] row, int depth)
    {
        var every = Written(sheet, row, EveryColumn).Split(NameMark)[0];
        var each = Written(sheet, row, EachColumn);
        var terms = every == "" ? [FormulaScope.Empty] : Located(sheet.CellOf(row, EveryColumn)!, () => Terms(every, depth));
        return each == "" ? terms : Located(sheet.CellOf(row, EachColumn)!, () => terms.SelectMany(term => Steps(each, term)).ToList());
    }

    /// <summary>A period of the calendar, or the occurrences of the named row that this one follows.</summary>
    private List<FormulaScope> Terms(string rule, int depth)
    {
        if (!_parents.TryGetValue(rule, out var parent))
            return [.. Recurrence.Parse(rule).Around(_today).Select(FormulaScope.Of)];
        // Stops rows that follow each other in a circle. Depth starts at 0, so a chain may follow
        // nine named rows, and the tenth fails.
        if (depth > MaxAncestors)
            throw new FormatException($"{rule} follows itself");

        return
        [
            .. from scope in Occurrences(parent.Sheet, parent.Row, depth + 1)
               let id = Fill(parent.Sheet, parent.Row, scope).Id
               select scope.With("parent", id).With(rule, id).With("j", scope.Find("i") ?? 0L),
        ];
    }

    /// <summary>"days" for each day of the term, or a range such as "1..30".</summary>
    private static IEnumerable<FormulaScope> Steps(string rule, FormulaScope term)
    {
        // Here "i" counts from 1 while the date starts at the term's first day, so i = 3 falls two
        // days after the start.
        if (rule == "days" && term.Find("start") is DateTime start && term.Find("days") is long days)
            return Enumerable.Range(0, (int)days).Select(day => term.With("i", day + 1L).WithDay(start.AddDays(day)));

        // The rule may itself hold formulas, so it is filled from the term before it is split.
        // Both ends count, and 1..10000 is the longest range from 1 that passes.
        if (Formula.Fill(rule, term).Split("..") is [var from, var to]
            && int.TryParse(from, out var first) && int.TryParse(to, out var last)
            && last >= first && last - first < MaxRepeats)
            return Enumerable.Range(first, last - first + 1).Select(i => term.With("i", (long)i));
        throw new FormatException($"'{rule}' is neither a range such as 1..30 nor 'days' in a row with @every");
    }
}
