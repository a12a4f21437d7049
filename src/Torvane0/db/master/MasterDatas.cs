namespace Torvane0.Database;

/// <summary>Every master table, in memory for the whole process. Main thread only.</summary>
public static partial class MasterDatas
{
    private const int GateTimeoutSeconds = 300;

    private static readonly BaseDao BaseDaoPrivate = new();

    public static Dictionary<Type, BaseMasterEntities> MasterDic { get; } = [];
    public static Dictionary<int, SkinEntity> SkinDictionary { get; set; } = [];

    /// <summary>The readiness gate: master data and the services built on it may be used.</summary>
    public static bool IsInited { get; set; }

    /// <summary>Set by a tool that works on the master rows already stored.</summary>
    public static bool IsSkipFetchMasterDatas { get; set; }

    /// <summary>The store's own list of a table's rows; a throw-away empty list while the table is not loaded.</summary>
    public static List<T> List<T>() where T : MWEntityMaster =>
        MasterDic.TryGetValue(typeof(T), out var table) ? ((BaseMasterEntities<T>)table).Datas : [];

    /// <summary>The one accessor that all master tables share, pointed at a table.</summary>
    public static BaseDao GetBaseDao(string tableName)
    {
        BaseDaoPrivate.TableName = tableName;
        return BaseDaoPrivate;
    }

    /// <summary>Replaces the whole store with what the database holds. The load cannot be cancelled.</summary>
    public static async Task InitAsync(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch();
        MasterDic.Clear();
        using (new DatabaseScope())
        {
            foreach (var table in MasterTables.Entries)
                table.Load();
        }

        RebuildCaches();
    }

    public static void AddOne<T>(Dictionary<Type, BaseMasterEntities> dic, Func<T, bool>? onValidate = null) where T : MWEntityMaster =>
        dic.Add(typeof(T), DBDataLoader.Load(onValidate));

    /// <summary>Runs an action as soon as the gate is open, unless its owner is destroyed first.</summary>
    public static void OnMasterInited(Component go, Action? onComplete)
    {
        if (IsInited)
            onComplete?.Invoke();
        else
            RunWhenInited(go, onComplete).Forget();
    }

    internal static void RebuildCaches()
    {
        ReloadWords();
        ReloadParams();
        SkinDictionary.Clear();
        foreach (var skin in List<SkinEntity>())
            SkinDictionary.TryAdd(skin.id, skin);
        SkinService.CreateReverseLookUpSkinIdDictionaryCache();
        GatiService.CreateGatiBlueDtoListCache(List<GatiBlueEntity>(), List<GatiBlueGroupEntity>());
    }

    private static async Task RunWhenInited(Component owner, Action? onComplete)
    {
        var deadline = Time.UnscaledNow + GateTimeoutSeconds;
        await Wait.Until(() => IsInited || Time.UnscaledNow >= deadline, owner.Lifetime);
        if (!IsInited)
            Log.Error($"{owner.GetType().Name} gave up waiting for master data after {GateTimeoutSeconds} seconds.");
        else if (owner.IsAlive)
            onComplete?.Invoke();
    }
}
