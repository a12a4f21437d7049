/*
 * Loads every player table into memory and keeps a copy of the hash in a key-value file beside the
 * database. Init clears the shared state, then LoadTables goes through PlayerTables.Entries inside
 * one transaction, registering each table and loading it. The first failure ends the loop before
 * the commit, and Init then empties the registry. Only a full success rebuilds the service indexes
 * and sets HasInit.
 */
namespace Torvane0.Database;

partial class PlayerDatas
{
    public const string InitErrorTitle = "データエラー";

    private const string HashTag = "h";
    private const string MarkTag = "m";

    /// <summary>True once every table is loaded. After a load that stopped, no table is registered and nothing can be saved.</summary>
    public static bool HasInit { get; private set; }

    /// <summary>Why the last <see cref="Init"/> stopped.</summary>
    public static SqliteResultType InitResult { get; private set; }

    public static string InitErrorText => $"DBのデータが不正です -{InitResult}";

    /// <summary>
    /// Calls Open on each read, so callers keep the result in a local: Set and Save must act on the
    /// same instance.
    /// </summary>
    private static KeyValueFile HashFile => KeyValueFile.Open(Path.Combine(ApplicationExtension.PersistentDataPath, "tmp"));

    /// <summary>Loads every table afresh. When one cannot be read, it stops and leaves the database file as it was.</summary>
    public static async Task Init()
    {
        await MainThread.Switch();
        HasInit = false;
        // Both caches outlive the tables, so they are dropped here; otherwise PlayerEntity could
        // go on returning the row of the previous load.
        _playerEntity = null;
        _cachedPlayerId = "";
        _daoDic.Clear();
        InitHashTags();

        InitResult = LoadTables();
        if (!InitResult.IsSuccess())
        {
            _daoDic.Clear();
            Log.Error(
                $"{InitErrorTitle}: {InitErrorText}. The save {AbstractDAODefine.DatabasePath} cannot be read and was left as it is. "
                + "Restore it from a backup, or move it away to begin a new one.");
            return;
        }

        // The indexes are built from the loaded lists, so this has to follow LoadTables.
        RebuildIndexes();
        HasInit = true;
    }

    /// <summary>Stores the hash record. Nothing checks it: a check would lock out transferred saves.</summary>
    public static void SaveHash(string newHash)
    {
        WriteHashTag(newHash);
        HashEntity.Hash = newHash;
        SaveAsync<PlayerHashEntity>().Forget();
    }

    /// <summary>Writes the copy of the hash that is kept beside the database.</summary>
    public static void WriteHashTag(string hash)
    {
        var file = HashFile;
        file.Set(HashTag, hash);
        file.Save();
    }

    private static void InitHashTags()
    {
        var file = HashFile;
        if (file.Has(HashTag) && file.Has(MarkTag))
            return;
        // A tag that is already there keeps its value; only a missing one gets the default.
        file.Set(HashTag, file.Get(HashTag, ""));
        file.Set(MarkTag, file.Get(MarkTag, 0));
        file.Save();
    }

    private static SqliteResultType LoadTables()
    {
        try
        {
            OldJournal.RollBack(AbstractDAODefine.DatabasePath);
            using var scope = new DatabaseScope();
            scope.TransactionStart();
            foreach (var (type, create) in PlayerTables.Entries)
            {
                var result = AddOne(type, create());
                if (!result.IsSuccess())
                    return result;
            }

            scope.TransactionCommit();
            return SqliteResultType.Success;
        }
        catch (Exception e) when (e is SqliteException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"Could not load the player's data: {e.Message}");
            // Only a SqliteException carries the stage at which it failed; the other kinds give
            // ErrorUnknown.
            return (e as SqliteException)?.Stage ?? SqliteResultType.ErrorUnknown;
        }
    }

    private static SqliteResultType AddOne(Type type, PlayerDAO dao)
    {
        // Registered before it is prepared, because SaveHash reaches the hash table through
        // _daoDic and would otherwise store nothing in the database.
        _daoDic.Add(type, dao);
        var prepared = type == typeof(PlayerHashEntity) ? InitHashTable(dao) : SqliteResultType.Success;
        return prepared.IsSuccess() ? dao.Load() : prepared;
    }

    private static SqliteResultType InitHashTable(PlayerDAO dao)
    {
        var state = dao.FetchExistTableState();
        if (state == AbstractDAO.ExistTableState.NotExistTable)
            SaveHash(PlayerHashEntity.InitialHash);

        // The state was read before SaveHash ran, so NotExistTable counts as success here and Load
        // then reads the new table.
        return state switch
        {
            AbstractDAO.ExistTableState.NotExistTable or AbstractDAO.ExistTableState.ExistTable => SqliteResultType.Success,
            AbstractDAO.ExistTableState.ErrorPrepareSql => SqliteResultType.ErrorOnPrepare,
            AbstractDAO.ExistTableState.ErrorExecuteSql => SqliteResultType.ErrorOnExecute,
            _ => SqliteResultType.ErrorUnknown,
        };
    }
}
