using System.Text;
using SQLitePCL;

namespace Torvane0.Database;

/// <summary>An open, keyed database file. Failures throw <see cref="SqliteException"/>.</summary>
public sealed class SqliteConnection : IDisposable
{
    private const string CipherOfSaves = "PRAGMA cipher = 'sqlcipher'; PRAGMA legacy = 4;";

    private readonly sqlite3 _databasePtr;

    static SqliteConnection() => Batteries_V2.Init();

    /// <summary>Opens a file, creating it when it is missing. A wrong key only shows at the first statement.</summary>
    public SqliteConnection(string path, string key)
    {
        var code = raw.sqlite3_open(path, out _databasePtr);
        if (code == raw.SQLITE_OK && key.Length > 0)
            code = raw.sqlite3_exec(_databasePtr, CipherOfSaves);
        if (code == raw.SQLITE_OK && key.Length > 0)
            code = raw.sqlite3_key(_databasePtr, Encoding.UTF8.GetBytes(key));
        if (code == raw.SQLITE_OK)
            return;

        var failure = Failure(code == raw.SQLITE_CANTOPEN ? SqliteResultType.ErrorNoDBFile : SqliteResultType.ErrorOnOpen, code);
        Dispose();
        throw failure;
    }

    public SqliteStatement Prepare(string query)
    {
        var code = raw.sqlite3_prepare_v2(_databasePtr, query, out var statement);
        if (code == raw.SQLITE_OK)
            return new SqliteStatement(this, statement);

        var failure = Failure(SqliteResultType.ErrorOnPrepare, code);
        statement?.Dispose();
        throw failure;
    }

    public void ExecuteSql(string query)
    {
        using var statement = Prepare(query);
        statement.Step();
    }

    /// <summary>Runs a statement whose failure changes nothing for the caller.</summary>
    public bool TryExecuteSql(string query) => raw.sqlite3_exec(_databasePtr, query) == raw.SQLITE_OK;

    public DataTable Query(string query)
    {
        using var statement = Prepare(query);
        return statement.CreateDataTable();
    }

    /// <summary>The whole number in the first cell of a query's result.</summary>
    public long Count(string query)
    {
        using var statement = Prepare(query);
        return statement.Step() ? Cell.ToInteger(statement.ReadCell(0)) : 0;
    }

    /// <summary>Whether every page and row can be read.</summary>
    public bool IsSound() => Count("SELECT count(*) FROM pragma_quick_check WHERE quick_check <> 'ok';") == 0;

    public void Dispose() => _databasePtr.Dispose();

    internal SqliteException Failure(SqliteResultType stage, int code) =>
        new(stage, code, raw.sqlite3_errmsg(_databasePtr).utf8_to_string());
}
