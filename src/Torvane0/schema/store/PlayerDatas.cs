namespace Torvane0.Database;

/// <summary>The player's own data. Features change the live lists and then save the tables they changed. Main thread only.</summary>
public static partial class PlayerDatas
{
    private static readonly OrderedDictionary<Type, PlayerDAO> _daoDic = [];
    private static PlayerEntity? _playerEntity;
    private static string _cachedPlayerId = "";

    public static PlayerEntity PlayerEntity => _playerEntity is { IsInited: true } ? _playerEntity : _playerEntity = GetOne<PlayerEntity>();
    public static PlayerHashEntity HashEntity => GetOne<PlayerHashEntity>();
    public static PlayerDataMigrationEntity DataMigrationEntity => GetOne<PlayerDataMigrationEntity>();
    public static PlayerAnalyticsEntity AnalyticsEntity => GetOne<PlayerAnalyticsEntity>();
    public static PlayerGatiBattlePartyEntity GatiBattlePartyEntity => GetOne<PlayerGatiBattlePartyEntity>();

    public static string CachedPlayerId
    {
        get => string.IsNullOrEmpty(_cachedPlayerId) ? _cachedPlayerId = PlayerEntity.OldPlayerId : _cachedPlayerId;
        set => _cachedPlayerId = value;
    }

    /// <summary>The row classes of the loaded tables, in load order.</summary>
    public static List<Type> TypeList => [.. _daoDic.Keys];

    /// <summary>The live rows of a table; a throw-away empty list while the store is not loaded.</summary>
    public static List<T> List<T>() where T : CommonPlayerEntity => DaoOf<T>()?.Datas ?? [];

    /// <summary>A new dictionary of the rows by key; the first row of a key wins.</summary>
    public static Dictionary<string, T> Dictionary<T>() where T : CommonPlayerEntity =>
        List<T>().DistinctByUniqueId().ToDictionary(row => row.UniqueId);

    /// <summary>The row of a single-row table, made and appended when it is missing.</summary>
    public static T GetOne<T>() where T : CommonPlayerEntity, new()
    {
        var rows = List<T>();
        if (rows.Count > 0 && RowSchema.Of(typeof(T)).Keys.Length == 0)
            return rows[0];

        var row = rows.Get(0);
        AddIfEnable(row);
        return row;
    }

    /// <summary>Appends a row unless its key is taken. Nothing is saved.</summary>
    public static bool AddIfEnable<T>(T row) where T : CommonPlayerEntity
    {
        var rows = List<T>();
        if (rows.FindByKey(row.UniqueId) != null)
            return false;
        rows.Add(row);
        return true;
    }

    public static bool AddIfEnable(PlayerInfoNewsEntity row) => AddIndexed(InfoNewsService.PlayerDic, row);

    public static bool AddIfEnable(PlayerChallengeDetailEntity row) => AddIndexed(ChallengeService.PlayerDic, row);

    public static bool AddIfEnable(PlayerSkinShopDetailEntity row) => AddIndexed(SkinShopService.PlayerDic, row);

    /// <summary>Makes a list the table's rows. Nothing is saved.</summary>
    public static void Set<T>(List<T> list) where T : CommonPlayerEntity => DaoOf<T>()?.Datas = list;

    /// <summary>A copy of a table's rows.</summary>
    public static List<CommonPlayerEntity> Datas(Type type) => _daoDic[type].GetDatas();

    public static void Clear<T>() where T : CommonPlayerEntity => DaoOf<T>()?.Clear();

    public static void Clear(Type type) => _daoDic[type].Clear();

    /// <summary>Drops the stored table and keeps the loaded rows. With <see cref="Clear{T}"/> it resets a table.</summary>
    public static void DropTable<T>() where T : CommonPlayerEntity => DaoOf<T>()?.DropTable();

    public static void DropTable(Type type) => _daoDic[type].DropTable();

    /// <summary>Empties a table. Its stored rows go with the next save that includes it, in the same commit.</summary>
    public static void Remove<T>() where T : CommonPlayerEntity => DaoOf<T>()?.Remove();

    /// <summary>Forgets every table, so that nothing is saved any more. The database is not changed.</summary>
    public static void ClearAll()
    {
        _daoDic.Clear();
        HasInit = false;
    }

    private static PlayerDAO<T>? DaoOf<T>() where T : CommonPlayerEntity =>
        _daoDic.TryGetValue(typeof(T), out var dao) ? (PlayerDAO<T>)dao : null;

    /// <summary>Some services keep their rows by key, and must be told when a table has been replaced or emptied.</summary>
    public static void RebuildIndexes()
    {
        InfoNewsService.PlayerDic = Dictionary<PlayerInfoNewsEntity>();
        ChallengeService.PlayerDic = Dictionary<PlayerChallengeDetailEntity>();
        SkinShopService.PlayerDic = Dictionary<PlayerSkinShopDetailEntity>();
    }

    private static bool AddIndexed<T>(Dictionary<string, T> index, T row) where T : CommonPlayerEntity
    {
        index.TryAdd(row.UniqueId, row);
        return AddIfEnable(row);
    }
}
