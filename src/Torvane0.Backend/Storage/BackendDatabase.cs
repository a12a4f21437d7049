/*
 * Runs the callers' SQL on one SQLite connection that they all share. Query opens the file if
 * needed, then prepares, binds and steps the statement to its end under the lock; Change and
 * Verify build on it. Check turns SQLite's error codes into a DatabaseException. After Close, the
 * next statement opens the file again.
 */
using SQLitePCL;

namespace Torvane0.Backend;

/// <summary>The SQLite file of scores and transfer codes, opened at first use. A statement is on disk when its call returns.</summary>
internal sealed class BackendDatabase(string path)
{
    private const int BusyTimeoutMilliseconds = 5000;

    /// <summary>
    /// This runs at every open, so it must be harmless on a filled file. IF NOT EXISTS leaves an
    /// existing table as it is, so a column added here does not reach old files. Both tables keep
    /// their implicit rowid, by which ScoreBoard and TransferCodes find the oldest rows to prune.
    /// </summary>
    private const string Schema = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = FULL;
        CREATE TABLE IF NOT EXISTS entry (
            event INTEGER NOT NULL,
            player TEXT NOT NULL,
            name TEXT NOT NULL,
            team INTEGER NOT NULL,
            token TEXT NOT NULL,
            score INTEGER,
            turn INTEGER,
            PRIMARY KEY (event, player));
        CREATE INDEX IF NOT EXISTS entry_by_rank ON entry (event, score DESC, turn);
        CREATE INDEX IF NOT EXISTS entry_unscored ON entry (score) WHERE score IS NULL;
        CREATE TABLE IF NOT EXISTS transfer (
            code_hash TEXT PRIMARY KEY,
            user TEXT NOT NULL,
            expires INTEGER NOT NULL,
            spent INTEGER NOT NULL DEFAULT 0);
        """;

    /// <summary>
    /// Guards the connection and everything done on it. The lock can be taken again by the thread
    /// that holds it, which Change relies on when it calls Query.
    /// </summary>
    private readonly Lock _lock = new();
    private sqlite3? _connection;

    /// <summary>Runs one statement, with ?1, ?2... bound to the arguments, and tells whether it changed a row.</summary>
    public bool Change(string sql, params ReadOnlySpan<object> arguments)
    {
        // SQLite reports the changes of the connection's latest write, so the lock must span both
        // calls, or another thread's count could be read. An INSERT OR IGNORE that is ignored
        // counts 0 and gives false.
        lock (_lock)
        {
            Query(sql, _ => 0, arguments);
            return raw.sqlite3_changes(_connection) > 0;
        }
    }

    public List<T> Query<T>(string sql, Func<Row, T> read, params ReadOnlySpan<object> arguments)
    {
        lock (_lock)
        {
            // If Open throws, the field stays null and the next call tries again.
            _connection ??= Open();
            Check(raw.sqlite3_prepare_v2(_connection, sql, out var statement));
            using (statement)
            {
                Bind(statement, arguments);
                var rows = new List<T>();
                // A Row shows only the row that the statement stands on, so the callback must copy
                // out what it needs before the next step.
                while (Check(raw.sqlite3_step(statement)) == raw.SQLITE_ROW)
                {
                    rows.Add(read(new Row(statement)));
                }

                return rows;
            }
        }
    }

    /// <exception cref="BackendException">The file is damaged or cannot be opened.</exception>
    public void Verify()
    {
        try
        {
            // The check answers with a single "ok" or with rows naming problems. The first problem
            // is thrown as corruption, so that IsDamage selects the advice about a backup.
            Query("PRAGMA quick_check", row => row.Text(0) == "ok" ? true : throw new DatabaseException(raw.SQLITE_CORRUPT, row.Text(0)));
        }
        catch (DatabaseException error)
        {
            string advice = error.IsDamage ? "Restore it from a backup." : "Is the disk full, or the folder not yours to write?";
            throw new BackendException($"Cannot use {path}: {error.Message}. {advice}", error);
        }
    }

    public void Close()
    {
        lock (_lock)
        {
            _connection?.Dispose();
            _connection = null;
        }
    }

    private sqlite3 Open()
    {
        Batteries_V2.Init();
        // An empty file is a valid database; making it here keeps the tokens private, as SQLite's side files inherit its mode.
        if (!File.Exists(path))
        {
            PrivateFile.ReadOrCreate(path, () => []);
        }

        // A failed open can still hand back a connection, so the result is checked inside the try,
        // where the connection is disposed.
        int result = raw.sqlite3_open(path, out var connection);
        try
        {
            Check(result);
            Check(raw.sqlite3_busy_timeout(connection, BusyTimeoutMilliseconds));
            Check(raw.sqlite3_exec(connection, Schema));
            return connection;
        }
        catch (DatabaseException)
        {
            connection.Dispose();
            throw;
        }
    }

    private static void Bind(sqlite3_stmt statement, ReadOnlySpan<object> arguments)
    {
        for (int i = 0; i < arguments.Length; i++)
        {
            // SQLite numbers parameters from 1. Whatever is not a string is bound as an integer: a
            // fraction would be rounded, and a null stored as 0 rather than NULL.
            Check(arguments[i] is string text
                ? raw.sqlite3_bind_text(statement, i + 1, text)
                : raw.sqlite3_bind_int64(statement, i + 1, Convert.ToInt64(arguments[i])));
        }
    }

    private static int Check(int result) => result is raw.SQLITE_OK or raw.SQLITE_ROW or raw.SQLITE_DONE
        ? result
        : throw new DatabaseException(result, raw.sqlite3_errstr(result).utf8_to_string());

    /// <summary>The current row of a query. NULL reads as 0.</summary>
    public readonly struct Row(sqlite3_stmt statement)
    {
        public long Number(int column) => raw.sqlite3_column_int64(statement, column);

        public double Real(int column) => raw.sqlite3_column_double(statement, column);

        public string Text(int column) => raw.sqlite3_column_text(statement, column).utf8_to_string();
    }
}
