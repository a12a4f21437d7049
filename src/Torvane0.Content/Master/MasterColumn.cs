using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>What a column's cells must look like. All but the first two reach the client as text.</summary>
public enum ColumnType
{
    Int,
    Real,
    Text,
    Date,
    Time,

    /// <summary>Numbers, written with spaces or commas between them.</summary>
    List,

    /// <summary>A text that no other row of the table has.</summary>
    Key,
}

/// <summary>A column as one file declares it: type, then optionally &gt;table.column or @asset/path{format}, then =default.</summary>
public sealed partial record MasterColumn(Cell At, ColumnType Type, string? Reference, string? AssetPattern, string Default)
{
    public const string DateFormat = "yyyy-M-d H:mm:ss";
    public const string TimeFormat = "H:mm:ss";

    public string Name => At.Text;

    /// <summary>Rule columns steer the build and are not shipped.</summary>
    public bool IsRule => Name.StartsWith('@');

    public ColumnType StoredType => Type is ColumnType.Int or ColumnType.Real ? Type : ColumnType.Text;

    internal string SqlType => StoredType switch
    {
        ColumnType.Int => Name == "id" ? "INTEGER PRIMARY KEY NOT NULL" : "INTEGER NOT NULL",
        ColumnType.Real => "REAL NOT NULL",
        _ => "TEXT NOT NULL",
    };

    /// <summary>The value in rows that give none.</summary>
    internal string Blank => StoredType == ColumnType.Text ? "" : "0";

    internal static MasterColumn Parse(Cell name, Cell type)
    {
        if (name.Text is RowExpander.EveryColumn or RowExpander.EachColumn)
            return new MasterColumn(name, ColumnType.Text, null, null, type.Text.StartsWith('=') ? type.Text[1..] : "");
        if (!Identifier().IsMatch(name.Text))
            throw new SourceException(name.Line, name.Column, $"'{name.Text}' is not a column name");

        var match = Declaration().Match(type.Text);
        if (!match.Success || (name.Text == "id" && match.Groups["type"].Value != "int"))
            throw new SourceException(type.Line, type.Column, $"'{type.Text}' is not a type for {name.Text}; see docs/content.md");

        string? Part(string group) => match.Groups[group].Success ? match.Groups[group].Value : null;
        var kind = Enum.Parse<ColumnType>(Part("type")!, ignoreCase: true);
        return new MasterColumn(name, kind, Part("reference"), Part("asset"), Part("default") ?? "");
    }

    /// <summary>The cell as it is shipped. A wrong one is reported and left blank, since it would fail the client's whole load.</summary>
    internal Cell Normalize(Cell cell)
    {
        var text = Type == ColumnType.List
            ? string.Join(',', cell.Text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
            : cell.Text.Replace(@"\n", "\n");
        if (text.Length == 0 && Type != ColumnType.Key)
            return cell with { Text = Blank };
        if (Expectation(text) is not { } expected)
            return cell with { Text = text };

        cell.Error($"{Name}: '{cell.Text}' is not {expected}");
        return cell with { Text = Blank };
    }

    private string? Expectation(string text) => Type switch
    {
        ColumnType.Int when !long.TryParse(text, out _) => "an integer",
        ColumnType.Real when !IsNumber(text) => "a number",
        ColumnType.Date when !Parses(text, DateFormat) => $"a date of the form {DateFormat}",
        ColumnType.Time when !Parses(text, TimeFormat) => $"a time of the form {TimeFormat}",
        ColumnType.List when !text.Split(',').All(IsNumber) => "a list of numbers",
        ColumnType.Key when text.Length == 0 => "a key",
        _ => null,
    };

    internal static bool Parses(string text, string format) => DateTime.TryParseExact(text, format, null, default, out _);

    private static bool IsNumber(string text) => !text.Contains(',') && double.TryParse(text, out var number) && double.IsFinite(number);

    [GeneratedRegex("^[A-Za-z_][A-Za-z0-9_]*$")]
    private static partial Regex Identifier();

    [GeneratedRegex(@"^(?<type>int|real|text|date|time|list|key)(>(?<reference>[\w.]+)|@(?<asset>[^=]+))?(=(?<default>.*))?$")]
    private static partial Regex Declaration();
}
