using System.Text.Json;

namespace Torvane0.Database;

/// <summary>
/// One table of a master file, ready to be written. In the file it is an array of objects whose members count by position only:
/// the column names, the column definitions, then the rows.
/// </summary>
/// <param name="FieldDataList">One list of texts per column.</param>
/// <param name="Fault">Why the table must not be written; null when it is sound.</param>
public sealed record MasterSheet(
    string TableName, List<string> ColumnNameList, List<string> ColumnAttributeList, List<List<string>> FieldDataList, string? Fault = null)
{
    private const int HeaderRows = 2;

    /// <summary>The tables of a master text, without those given as an empty array. Safe on a worker thread.</summary>
    /// <exception cref="InvalidDataException">The text is no master file.</exception>
    public static List<MasterSheet> ReadAll(string text)
    {
        using var document = Parse(text);
        return
        [
            .. TablesOf(document).EnumerateObject()
                .Where(table => table.Value.ValueKind != JsonValueKind.Array || table.Value.GetArrayLength() > 0)
                .Select(table => Read(table.Name, table.Value)),
        ];
    }

    internal static JsonDocument Parse(string text)
    {
        try
        {
            return JsonDocument.Parse(text);
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"The master file is not JSON: {e.Message}", e);
        }
    }

    internal static JsonElement TablesOf(JsonDocument document) =>
        document.RootElement.ValueKind == JsonValueKind.Object
        && document.RootElement.TryGetProperty("gameMaster", out var tables)
        && tables.ValueKind == JsonValueKind.Object
            ? tables
            : throw new InvalidDataException("The master file has no \"gameMaster\" object.");

    private static MasterSheet Read(string tableName, JsonElement rows)
    {
        try
        {
            Require(rows.ValueKind == JsonValueKind.Array && rows.GetArrayLength() >= HeaderRows, "it lacks its header rows");
            var names = CreateColumnNameList(rows);
            var attributes = CreateColumnAttributeList(rows);
            RequireSafe(tableName, names, attributes);
            return new MasterSheet(tableName, names, attributes, CreateFieldDataList(rows, names.Count));
        }
        catch (InvalidDataException e)
        {
            return new MasterSheet(tableName, [], [], [], e.Message);
        }
    }

    /// <summary>These texts are joined into SQL on the database that also holds the save.</summary>
    private static void RequireSafe(string tableName, List<string> names, List<string> attributes)
    {
        Require(IsMadeOf(tableName, '_'), "its name is not allowed");
        Require(!PlayerTables.Contains(tableName), "it is a player table");
        Require(names.Count > 0 && names.Count == attributes.Count, "its column names and definitions do not match");
        Require(names.TrueForAll(name => IsMadeOf(name, '_')), "a column name is not allowed");
        Require(attributes.TrueForAll(attribute => IsMadeOf(attribute, ' ')), "a column definition is not allowed");
    }

    private static bool IsMadeOf(string text, char separator) =>
        text.Length > 0 && text.All(character => char.IsAsciiLetterOrDigit(character) || character == separator);

    private static List<string> CreateColumnNameList(JsonElement rows) => CellsOf(rows[0]);

    private static List<string> CreateColumnAttributeList(JsonElement rows) => CellsOf(rows[1]);

    private static List<List<string>> CreateFieldDataList(JsonElement rows, int columnCount)
    {
        var columns = Enumerable.Range(0, columnCount).Select(_ => new List<string>(rows.GetArrayLength())).ToList();
        foreach (var row in rows.EnumerateArray().Skip(HeaderRows))
        {
            var cells = CellsOf(row);
            if (cells.Count != columnCount)
                throw new InvalidDataException($"row {columns[0].Count + 1} has {cells.Count} cells for {columnCount} columns");
            for (var i = 0; i < columnCount; i++)
                columns[i].Add(cells[i]);
        }

        return columns;
    }

    private static List<string> CellsOf(JsonElement row)
    {
        Require(row.ValueKind == JsonValueKind.Object, "a row is not an object");
        var cells = new List<string>(row.GetPropertyCount());
        foreach (var cell in row.EnumerateObject())
            cells.Add(TextOf(cell.Value));
        return cells;
    }

    private static string TextOf(JsonElement cell) => cell.ValueKind switch
    {
        JsonValueKind.String => cell.GetString()!,
        JsonValueKind.Number => cell.GetRawText(),
        JsonValueKind.True => AbstractDAO.True,
        JsonValueKind.False => AbstractDAO.False,
        _ => throw new InvalidDataException("a cell is not a text, a number or a boolean"),
    };

    private static void Require(bool condition, string fault)
    {
        if (!condition)
            throw new InvalidDataException(fault);
    }
}
