using SQLitePCL;

namespace Torvane0.Database;

/// <summary>A prepared statement. Parameters count from 1 and result columns from 0.</summary>
public sealed class SqliteStatement : IDisposable
{
    private readonly SqliteConnection _connection;
    private readonly sqlite3_stmt _statement;

    internal SqliteStatement(SqliteConnection connection, sqlite3_stmt statement)
    {
        _connection = connection;
        _statement = statement;
    }

    public int ColumnCount => raw.sqlite3_column_count(_statement);

    public void Bind(int parameter, long value) => Check(raw.sqlite3_bind_int64(_statement, parameter, value));

    public void Bind(int parameter, double value) => Check(raw.sqlite3_bind_double(_statement, parameter, value));

    public void Bind(int parameter, string value) => Check(raw.sqlite3_bind_text(_statement, parameter, value));

    /// <summary>True when a row is ready and false when the statement is done.</summary>
    public bool Step()
    {
        var code = raw.sqlite3_step(_statement);
        if (code is not (raw.SQLITE_ROW or raw.SQLITE_DONE))
            throw _connection.Failure(SqliteResultType.ErrorOnExecute, code);
        return code == raw.SQLITE_ROW;
    }

    /// <summary>Makes the statement ready for the next row's values.</summary>
    public void Reset()
    {
        Check(raw.sqlite3_reset(_statement));
        Check(raw.sqlite3_clear_bindings(_statement));
    }

    public string GetColumnName(int column) => raw.sqlite3_column_name(_statement, column).utf8_to_string();

    /// <summary>Reads every row. A read that fails midway throws rather than passing for a shorter table.</summary>
    public DataTable CreateDataTable()
    {
        var names = new string[ColumnCount];
        for (var column = 0; column < names.Length; column++)
            names[column] = GetColumnName(column);

        var table = new DataTable(names);
        while (Step())
        {
            var values = new object?[names.Length];
            for (var column = 0; column < values.Length; column++)
                values[column] = ReadCell(column);
            table.AddRow(values);
        }

        return table;
    }

    public object? ReadCell(int column) => raw.sqlite3_column_type(_statement, column) switch
    {
        raw.SQLITE_INTEGER => Narrowest(raw.sqlite3_column_int64(_statement, column)),
        raw.SQLITE_FLOAT => raw.sqlite3_column_double(_statement, column),
        raw.SQLITE_TEXT => raw.sqlite3_column_text(_statement, column).utf8_to_string(),
        raw.SQLITE_BLOB => raw.sqlite3_column_blob(_statement, column).ToArray(),
        _ => null,
    };

    public void Dispose() => _statement.Dispose();

    private static object Narrowest(long value) => value is >= int.MinValue and <= int.MaxValue ? (object)(int)value : value;

    private void Check(int code)
    {
        if (code != raw.SQLITE_OK)
            throw _connection.Failure(SqliteResultType.ErrorOnExecute, code);
    }
}
