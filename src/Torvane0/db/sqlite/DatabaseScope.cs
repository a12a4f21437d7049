namespace Torvane0.Database;

/// <summary>
/// One operation on the game's database. The file is opened at first use and closed when the outermost scope ends, so a load of
/// hundreds of tables parses the schema once. A scope stays on the main thread and never spans a wait: between operations the
/// database is one closed file, which account transfer copies and replaces.
/// </summary>
public sealed class DatabaseScope : IDisposable
{
    private static DatabaseScope? _current;

    private readonly DatabaseScope? _outer = _current;
    private readonly List<Action> _afterCommit = [];
    private SqliteConnection? _connection;
    private bool _inTransaction;

    public DatabaseScope() => _current = this;

    public SqliteConnection Connection =>
        _outer?.Connection ?? (_connection ??= new SqliteConnection(AbstractDAODefine.DatabasePath, EasySaveUtility.GetDBKey()));

    /// <summary>Runs an action once all that has been written so far is on disk; never, if it is rolled back.</summary>
    public static void AfterCommit(Action action)
    {
        for (var scope = _current; scope != null; scope = scope._outer)
        {
            if (!scope._inTransaction)
                continue;
            scope._afterCommit.Add(action);
            return;
        }

        action();
    }

    /// <summary>Starts a transaction, which may lie inside another. Ending the scope without a commit rolls it back.</summary>
    public void TransactionStart()
    {
        Connection.ExecuteSql("SAVEPOINT operation;");
        _inTransaction = true;
    }

    public void TransactionCommit()
    {
        Connection.ExecuteSql("RELEASE operation;");
        _inTransaction = false;
        _afterCommit.ForEach(AfterCommit);
        _afterCommit.Clear();
    }

    public void Dispose()
    {
        // After a full disk or an I/O error the database has already rolled back by itself, and this fails harmlessly.
        if (_inTransaction)
            Connection.TryExecuteSql("ROLLBACK TO operation; RELEASE operation;");
        _connection?.Dispose();
        _current = _outer;
    }
}
