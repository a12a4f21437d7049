/*
 * Turns rows held as text into typed SQLite values and stores them through one prepared statement.
 * InsertData checks the column count and opens the transaction through Write, then
 * ParameterBinding runs the statement once per row. Data comes in by column, so the text of a cell
 * is found at [column][row]. A row whose key is already in the table replaces the old one.
 */
namespace Torvane0.Database;

partial class AbstractDAO
{
    public const string IntegerPrimaryKeyNotNull = "INTEGER PRIMARY KEY NOT NULL";
    public const string IntegerNotNull0 = "INTEGER NOT NULL";
    public const string IntegerNotNull1 = "INT";
    public const string Autoincrement = "AUTOINCREMENT";
    public const string TextNotNull0 = "TEXT NOT NULL";
    public const string TextNotNull1 = "TEXT";
    public const string RealNotNull = "REAL NOT NULL";
    public const string True = "True";
    public const string False = "False";

    /// <summary>Writes all rows or none. <paramref name="fieldDataList"/> holds one list of texts per column.</summary>
    public int InsertData(
        IReadOnlyList<string> columnAttributeList, IReadOnlyList<string> columnNameList, IReadOnlyList<IReadOnlyList<string>> fieldDataList)
    {
        // This also guards the read of the first column that sets the row count. Columns without
        // rows pass, and the call succeeds with nothing written.
        if (fieldDataList.Count != columnNameList.Count || fieldDataList.Count == 0)
            return Failed;

        return Write("write", connection =>
        {
            var names = string.Join(',', columnNameList);
            var parameters = string.Join(',', Enumerable.Repeat('?', columnNameList.Count));
            using var statement = connection.Prepare($"REPLACE INTO {TableName} ({names}) VALUES ({parameters});");
            ParameterBinding(statement, columnAttributeList, fieldDataList);
        });
    }

    /// <summary>How a column's texts are bound; null for a definition that is not recognised, whose column stores NULL.</summary>
    private static EAttributeType? KindOf(string attribute) => attribute switch
    {
        IntegerPrimaryKeyNotNull or IntegerNotNull0 or IntegerNotNull1 => EAttributeType.Integer,
        TextNotNull0 or TextNotNull1 => EAttributeType.Text,
        RealNotNull => EAttributeType.Real,
        _ => attribute.Contains(Autoincrement) ? EAttributeType.Integer : null,
    };

    /// <summary>
    /// Whole numbers are tried before doubles because a double would round large ids. "True" gives
    /// 1, "1e3" gives 1000 by way of the double, and unreadable text gives 0.
    /// </summary>
    private static long ParseInteger(string text) => text switch
    {
        True => 1,
        False => 0,
        _ when long.TryParse(text, out var whole) => whole,
        _ => double.TryParse(text, out var number) ? (long)number : 0,
    };

    /// <summary>
    /// The first column's length sets the number of rows, so no other column may be shorter.
    /// </summary>
    private void ParameterBinding(SqliteStatement statement, IReadOnlyList<string> attributes, IReadOnlyList<IReadOnlyList<string>> columns)
    {
        var kinds = attributes.Select(KindOf).ToArray();
        for (var row = 0; row < columns[0].Count; row++)
        {
            // SQLite numbers parameters from 1, hence column + 1 in each bind.
            for (var column = 0; column < kinds.Length; column++)
            {
                var text = columns[column][row];
                if (kinds[column] == EAttributeType.Integer)
                    statement.Bind(column + 1, ParseInteger(text));
                else if (kinds[column] == EAttributeType.Text)
                    statement.Bind(column + 1, text);
                else if (kinds[column] == EAttributeType.Real && double.TryParse(text, out var number))
                    statement.Bind(column + 1, number);
                else if (kinds[column] == EAttributeType.Real)
                    OnException(column, attributes[column], row, text);
            }

            // The step stores the row; without the reset SQLite would refuse the next row's binds.
            statement.Step();
            statement.Reset();
        }
    }

    /// <summary>
    /// The id shown is the row's position in the input counted from 1, not its id column.
    /// </summary>
    private void OnException(int column, string attribute, int row, string source) =>
        DebugService.ShowDebugPop("マスタエラー", $"{TableName}\nid={row + 1}\ntype={column}.{attribute}\n value={source}");
}
