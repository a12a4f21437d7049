namespace Torvane0.Database;

/// <summary>Every master table, in memory for the whole process.</summary>
public static partial class MasterDatas
{
    public static Dictionary<Type, BaseMasterEntities> MasterDic { get; } = [];

    /// <summary>The readiness gate: master data and the services built on it may be used.</summary>
    public static bool IsInited { get; set; }

    /// <summary>The store's own list of a table's rows; a throw-away empty list while the table is not loaded.</summary>
    public static List<T> List<T>() where T : MWEntityMaster =>
        MasterDic.TryGetValue(typeof(T), out var table) ? ((BaseMasterEntities<T>)table).Datas : [];

    // TODO(db): the lookups below
    public static string GetWord(string key, string defaultValue = "") => defaultValue;
    public static float GetParam(string key, float defaultValue = 0) => defaultValue;
    public static bool GetBoolParam(string key, bool defaultParam = false) => defaultParam;
    public static bool IsUnlock(CommonUnlockEntity? entity) => entity != null;
    public static bool IsUnlock(CommonUnlockEntity entity, DateTime now) => true;
    public static bool IsUnlock(string title) => false;
}
