/*
 * Runs each table operation inside a DatabaseScope and turns SQLite errors into results. Run opens
 * the scope and catches the error, and Write adds a transaction around it. Scopes nest on one
 * connection, so the writes inside WriteTogether join its outer transaction. TableName must be set
 * before a call and must come from code, since most statements carry it as plain SQL text.
 */
namespace Torvane0.Database;

/// <summary>Access to one table by name. Failures are logged and reported through the result; writes answer 0 for success.</summary>
public abstract partial class AbstractDAO
{
    public const int Succeeded = 0;
    public const int Failed = 1;

    public enum ExistTableState
    {
        NotExistTable,
        ExistTable,
        ErrorPrepareSql,
        ErrorExecuteSql,
        ErrorResetSql,
        ErrorFinalizeSql,
        ErrorUnknown,
        ErrorNoDBFile,
        ErrorOnOpen,
    }

    public string TableName { get; set; } = "";

    /// <summary>
    /// The lookup's answer counts only on success; otherwise the failed stage picks the state, with
    /// ErrorOnOpen for stages not listed.
    /// </summary>
    public ExistTableState FetchExistTableState()
    {
        var exists = false;
        return Run("look up", scope => exists = Exists(scope.Connection)) switch
        {
            SqliteResultType.Success => exists ? ExistTableState.ExistTable : ExistTableState.NotExistTable,
            SqliteResultType.ErrorOnPrepare => ExistTableState.ErrorPrepareSql,
            SqliteResultType.ErrorOnExecute => ExistTableState.ErrorExecuteSql,
            SqliteResultType.ErrorNoDBFile => ExistTableState.ErrorNoDBFile,
            _ => ExistTableState.ErrorOnOpen,
        };
    }

    /// <summary>Creates the table, or adds the columns that an existing one lacks.</summary>
    public int CreateTable(IReadOnlyList<string> columnAttributeList, IReadOnlyList<string> columnNameList) => Write("create", connection =>
    {
        // Both branches run in Write's transaction, so a failure at the third new column also
        // undoes the first two. With empty lists and no table nothing is created, yet the result
        // is success.
        if (Exists(connection))
            FillLackedColumnsIfNeed(connection, columnAttributeList, columnNameList);
        else if (columnAttributeList.Count > 0 && columnNameList.Count > 0)
            connection.ExecuteSql($"CREATE TABLE {TableName} ( {Definitions(columnAttributeList, columnNameList)});");
    });

    /// <summary>Writes one row given as SQL. Both texts must come from code.</summary>
    public int InsertDataBySentence(string attributesText, string valuesText) =>
        Write("write", connection => connection.ExecuteSql($"REPLACE INTO {TableName} ( {attributesText} ) VALUES ( {valuesText} );"));

    /// <summary>The number of rows; null when it cannot be read.</summary>
    public long? CountAllData()
    {
        // Stays null if the read fails, while a missing table counts as 0.
        long? count = null;
        Run("count", scope => count = Exists(scope.Connection) ? scope.Connection.Count($"SELECT COUNT(id) from {TableName};") : 0);
        return count;
    }

    /// <summary>Runs several writes as one: when a step answers false, none of them happened.</summary>
    public bool WriteTogether(Func<bool> steps)
    {
        var written = false;
        var result = Run("write", scope =>
        {
            scope.TransactionStart();
            // Writes called in here report failure by their return value instead of throwing, so
            // the steps must check it and answer false. Leaving the scope without a commit then
            // rolls back even the writes that succeeded.
            written = steps();
            if (written)
                scope.TransactionCommit();
        });
        // The commit itself can fail after the steps answered true, so both are tested.
        return written && result.IsSuccess();
    }

    /// <summary>
    /// The comparison is case-sensitive, so TableName must be spelled as in the CREATE statement.
    /// </summary>
    protected bool Exists(SqliteConnection connection)
    {
        using var statement = connection.Prepare("SELECT 1 FROM sqlite_master WHERE type='table' AND name=?;");
        statement.Bind(1, TableName);
        return statement.Step();
    }

    /// <summary>
    /// The scope is disposed before the catch body runs, so an open transaction is already rolled
    /// back when the error is logged. Exceptions other than SqliteException reach the caller.
    /// </summary>
    protected SqliteResultType Run(string verb, Action<DatabaseScope> operation)
    {
        try
        {
            using var scope = new DatabaseScope();
            operation(scope);
            return SqliteResultType.Success;
        }
        catch (SqliteException e)
        {
            Log.Error($"Could not {verb} table {TableName}: {e.Message}");
            return e.Stage;
        }
    }

    /// <summary>
    /// An operation that throws skips the commit, and disposing the scope undoes its work.
    /// </summary>
    protected int Write(string verb, Action<SqliteConnection> operation)
    {
        var result = Run(verb, scope =>
        {
            scope.TransactionStart();
            operation(scope.Connection);
            scope.TransactionCommit();
        });
        return result.IsSuccess() ? Succeeded : Failed;
    }

    /// <summary>
    /// Names and attributes pair up by position, as in "id INTEGER PRIMARY KEY NOT NULL, name
    /// TEXT". A pair of two empty texts becomes a single space and is dropped.
    /// </summary>
    private static string Definitions(IReadOnlyList<string> attributes, IReadOnlyList<string> names) =>
        string.Join(", ", names.Zip(attributes, (name, attribute) => $"{name} {attribute}").Where(definition => definition != " "));

    /// <summary>Columns are matched by name, so a definition may grow anywhere.</summary>
    private void FillLackedColumnsIfNeed(SqliteConnection connection, IReadOnlyList<string> attributes, IReadOnlyList<string> names)
    {
        // LIMIT 0 fetches the column names without reading rows.
        var present = connection.Query($"SELECT * FROM {TableName} LIMIT 0").Columns;
        for (var i = 0; i < names.Count; i++)
        {
            // SQLite ignores case in column names, so adding "ID" beside "id" would fail as a
            // duplicate.
            if (present.Contains(names[i], StringComparer.OrdinalIgnoreCase))
                continue;

            // SQLite refuses to add a NOT NULL column without a default, as existing rows need a
            // value.
            var needsDefault = attributes[i].Contains("NOT NULL");
            connection.ExecuteSql($"ALTER TABLE {TableName} ADD COLUMN {names[i]} {attributes[i]}{(needsDefault ? " DEFAULT 0" : "")}");
        }
    }
}
